import { OutboundLink } from '../../kit/links';
import { sites } from '../../lib/sites';
import { vaccineScheduleSources } from './scheduleSources';

/** Where the schedule comes from, and what its sources do not agree on. */
export function VaccineScheduleSourceNote() {
  return (
    <div class="dz-card dz-small">
      <p>
        مصدر الجدول: صفحة{' '}
        <OutboundLink href={vaccineScheduleSources.eha}>
          هيئة الرعاية الصحية المصرية (<bdi>{sites.eha.replace(/^https?:\/\//, '')}</bdi>، جهة حكومية)
        </OutboundLink>{' '}
        وجدول يونيسف مصر. الصفحة بتقول إن وزارة الصحة والسكان هي اللي بتطلق حملات التطعيم، لكنها ما بتسميش الجدول ده
        «الجدول الرسمي للوزارة»، فإحنا ما بنقولش كده. اتقرت ٥ ديسمبر ٢٠٢٦. تأكدي من الوحدة الصحية قبل كل ميعاد.
      </p>
      <p>الدرن (BCG): الجدول بيكتبه عند الولادة، وبعض المصادر (يونيسف مصر) بتكتبه خلال الشهر الأول.</p>
      <p>كبسولات فيتامين أ ضمن برنامج الوزارة، ومواعيدها بتختلف حسب المصدر. اسألي الوحدة الصحية.</p>
    </div>
  );
}
