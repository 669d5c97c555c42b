import type { Guide } from '../../kit/guide/blocks';
import { GuidePage } from '../../kit/guide/GuidePage';
import { DayField } from '../../kit/log/fields';
import { addDays } from '../../lib/dates';
import { isOver } from './pregnancyFile';
import { useLastPeriod } from './pregnancyLmp';

/** The first is a limit, the others are weeks to aim at. */
export const ancContactWeeks = [12, 20, 26, 30, 34, 36, 38, 40];

function Contacts() {
  const [lastPeriod, setLastPeriod] = useLastPeriod();
  const began = isOver(lastPeriod) ? '' : lastPeriod;
  return (
    <>
      <DayField
        label="تاريخ أول يوم في آخر دورة (اختياري، بيتحفظ على جهازك بس)"
        value={lastPeriod}
        onChange={setLastPeriod}
      />
      <div class="dz-scroll">
        <table class="dz-table">
          <tbody>
            {ancContactWeeks.map((week, at) => (
              <tr key={week}>
                <th scope="row" style={{ whiteSpace: 'nowrap' }}>
                  التواصل {at + 1}
                </th>
                <td>{at === 0 ? 'خلال أول ١٢ أسبوع' : `أسبوع ${week}`}</td>
                <td>
                  {began && (
                    <small>
                      تقريبا {at === 0 && 'قبل '}
                      <bdi>{addDays(began, week * 7)}</bdi>
                    </small>
                  )}
                </td>
              </tr>
            ))}
          </tbody>
        </table>
      </div>
      {began && <p class="dz-wp dz-small">التواريخ تقريبية بتتحسب من أول يوم آخر دورة، وبتتغير حسب تقدير دكتورك.</p>}
    </>
  );
}

const tools = { contacts: Contacts };

export const PregnancyFollowUpPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
