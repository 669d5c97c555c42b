import { OpenAnew } from '../kit/OpenAnew';

/** In the place of a page whose code did not come. */
export function DidNotOpen() {
  return (
    <section class="dz-sec" role="alert">
      <h1>الصفحة دي ما فتحتش</h1>
      <p class="dz-wp">
        {navigator.onLine
          ? 'باقي التطبيق شغال. ممكن تجربي تاني، أو ترجعي وتفتحي صفحة غيرها.'
          : 'لسه ما نزلتش على الموبايل، ومفيش نت دلوقتي. صفحات الطوارئ شغالة. لو الموبايل مليان، فضي مساحة وافتحي التطبيق لما النت يرجع.'}
      </p>
      <OpenAnew />
    </section>
  );
}
