import { Callout, SectionCard, SourceLine } from '../../kit/blocks';
import { GuidePageFrame, GuideSourcesLine } from '../../kit/guide/GuideFrame';
import { EntryForm } from '../../kit/log/EntryForm';
import type { FieldTable } from '../../kit/log/fieldTable';
import { useTakeOut } from '../../kit/log/TakeBack';
import { UserText } from '../../kit/UserText';
import { phonesIn, telLink } from '../../lib/phones';
import { useStore } from '../../services/stores/store';
import { useEveryMinute } from '../../services/useEveryMinute';
import {
  addToCircle,
  type CirclePerson,
  callCircle,
  longestName,
  mostInCircle,
  noteCall,
  sinceLastCall,
} from './callCircle';
import './circle.css';

function Person({ person, remove }: { person: CirclePerson; remove: () => void }) {
  const { id, n, ph = '' } = person;
  const phones = phonesIn(ph);
  return (
    <li class="dz-card">
      <p class="dz-row">
        <b>
          <UserText>{n}</UserText>
        </b>
        <small>{sinceLastCall(person)}</small>
      </p>
      {/* biome-ignore lint/a11y/useSemanticElements: a fieldset cannot be laid out as a row everywhere */}
      <div class="dz-actions" role="group" aria-label={n}>
        {phones.map((phone) => (
          <a key={phone.tel} class="dz-btn" href={telLink(phone)} onClick={() => noteCall(id)}>
            اتصلي {phones.length > 1 && <code>{phone.tel}</code>}
          </a>
        ))}
        <button type="button" class="dz-btn is-quiet" onClick={() => noteCall(id)}>
          كلمتيه
        </button>
        <button type="button" class="dz-btn is-danger" onClick={remove}>
          شيلي
        </button>
      </div>
    </li>
  );
}

const fields = {
  n: { kind: 'text', label: 'الاسم', required: true, maxLength: longestName },
  ph: { kind: 'phone', label: 'الرقم (اختياري)' },
} as const satisfies FieldTable;

/** A few people to stay in touch with, and how long ago each was called. */
export function CallCirclePage() {
  useEveryMinute();
  const [people, update] = useStore(callCircle);
  // A finger slips, and the number would be gone.
  const { last: removed, takeOut, takeBack } = useTakeOut(update);
  const hasRoom = people.length < mostInCircle;
  return (
    <GuidePageFrame
      title="كلّم حد"
      intro="دايرة صغيرة من ٥ ناس تحبي تفضل على تواصل معاهم. الصفحة بتفكرك مين بقاله كتير من غير مكالمة."
    >
      <SectionCard title="دايرتي">
        {people.length === 0 && <p class="dz-empty">لسه فاضية. ضيفي أمك أو أخوكي أو صاحب قديم.</p>}
        <ul class="dz-circle">
          {people.map((person, place) => (
            <Person key={person.id} person={person} remove={() => takeOut(person, place)} />
          ))}
        </ul>
        <div role="status">
          {removed && hasRoom && (
            <p class="dz-row">
              <span>
                <UserText>{removed.n}</UserText> مش في الدايرة دلوقتي.
              </span>
              <button type="button" class="dz-btn is-quiet" onClick={takeBack}>
                رجوع عن الشيل
              </button>
            </p>
          )}
        </div>
        {hasRoom && (
          <EntryForm
            fields={fields}
            lit={false}
            save="ضيفي للدايرة"
            saved="بقى في الدايرة."
            onSave={({ n, ph }) => addToCircle(n, ph)}
          />
        )}
      </SectionCard>
      <Callout title="ليه؟">
        واحد تقريبا من كل ٦ في العالم بيحس بالوحدة (١٥.٨٪)، حسب منظمة الصحة العالمية. المراهقين أكتر (٢١٪)، والرجالة
        والستات زي بعض تقريبا.
      </Callout>
      <SourceLine>
        الأسماء والأرقام محفوظة على جهازك بس، ومش بتتبعت لأي حد. زر «اتصلي» بيفتح تطبيق الاتصال في موبايلك.
      </SourceLine>
      <GuideSourcesLine
        items={[
          [
            'https://www.who.int/news-room/questions-and-answers/item/social-connection',
            'منظمة الصحة العالمية: الترابط الاجتماعي (أسئلة وأجوبة)',
          ],
        ]}
      />
    </GuidePageFrame>
  );
}
