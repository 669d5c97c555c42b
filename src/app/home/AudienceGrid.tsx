import { CardLink } from './CardLink';

const audiences = [
  ['/hub/men', 'رجل', 'صحة الرجال'],
  ['/women', 'ست', 'صحة المرأة والحمل'],
  ['/children', 'طفل', 'تطعيمات ونمو ورعاية'],
  ['/elderly', 'كبير السن', 'متابعة وسقوط وأدوية'],
  ['/my-files', 'الأسرة', 'ملفات وتطعيمات وحمل'],
] as const;

/** Whom the guide is asked for, and the way to help when nothing may wait. */
export function AudienceGrid() {
  return (
    <nav aria-label="ابدأي من هنا">
      <h2 class="dz-wh">ابدأي من هنا: الصفحة دي لمين؟</h2>
      <div class="dz-duo">
        {audiences.map(([to, name, line]) => (
          <CardLink key={to} to={to} name={name} line={line} />
        ))}
        <CardLink to="/emergency" name="طوارئ" line="إسعاف ١٢٣ وإسعافات أولية" tone="is-danger" />
      </div>
    </nav>
  );
}
