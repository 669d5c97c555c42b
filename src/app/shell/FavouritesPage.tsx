import { hubIconSvg } from '../../kit/hubIcon';
import { PageTitle } from '../../kit/PageTitle';
import { PictureBadge } from '../../kit/StaticSvg';
import { useStore } from '../../services/stores/store';
import { favouritesStore, without } from './favourites';

export function FavouritesPage() {
  const [favourites, update] = useStore(favouritesStore);
  return (
    <>
      <PageTitle>المفضلة</PageTitle>
      <p class="dz-wp">
        الصفحات اللي حفظتيها على الجهاز ده. بتتحفظ في المتصفح أو التطبيق بس، ومش بتتبعت لأي حد، ولو مسحتي بيانات التطبيق
        هتتمسح.
      </p>
      {favourites.length === 0 && (
        <div class="dz-empty">
          <PictureBadge picture={hubIconSvg('star')} />
          <p>لسه ما حفظتيش حاجة. افتحي أي صفحة واضغطي على النجمة اللي فوق.</p>
        </div>
      )}
      {favourites.length > 0 && (
        <ul class="dz-sec dz-rows">
          {favourites.map(({ to, label }) => (
            <li key={to} class="dz-row">
              <a href={`#${to}`}>{label || to}</a>
              <button
                type="button"
                class="dz-chip"
                aria-label={`شيلي ${label || to}`}
                onClick={() => update((list) => without(list, to))}
              >
                شيلي
              </button>
            </li>
          ))}
        </ul>
      )}
    </>
  );
}
