import { Callout, SectionCard, SourceLine } from '../../kit/blocks';
import { deviceOnlyDataNote } from '../../kit/deviceOnly';
import { ChoiceRow, NumericField } from '../../kit/fields';
import { GuidePageFrame } from '../../kit/guide/GuideFrame';
import { LinkRow } from '../../kit/links';
import { toggled } from '../../kit/log/TickList';
import { useForMe } from './forMeProfile';
import { forMeConditionChips } from './forMeTables';
import { suggestionsFor } from './suggestions';

/** Which pages of the guide fit me? */
export function ForMePage() {
  const [profile, change] = useForMe();
  const { age, sex, preg, cond } = profile;
  return (
    <GuidePageFrame
      title="اللي يخصك"
      intro="اختاري بياناتك (أو خديها من ملفك) والصفحة تقترح عليكي الأقسام الأنسب. دي قايمة تنقل بين صفحات الموقع، مش تشخيص ومش توصية علاج."
    >
      <SectionCard title="بياناتك">
        <NumericField label="السن" value={age} maxLength={3} onChange={(next) => change({ age: next })} />
        <ChoiceRow
          label="النوع"
          value={sex}
          options={[
            ['m', 'رجل / ولد'],
            ['f', 'ست / بنت'],
          ]}
          onChange={(next) => change({ sex: next })}
        />
        {sex === 'f' && (
          <ChoiceRow
            label="الحمل"
            value={preg}
            options={[
              ['', 'مش حامل'],
              ['p', 'حامل'],
              ['b', 'مرضعة / بعد الولادة'],
            ]}
            onChange={(next) => change({ preg: next })}
          />
        )}
        <p>
          <b>عندك أو بتتابعي:</b>
        </p>
        <div class="dz-strip is-soft">
          {forMeConditionChips.map(([code, label]) => (
            <button
              key={code}
              type="button"
              class="dz-chip"
              aria-pressed={cond.includes(code)}
              onClick={() => change({ cond: toggled(cond, code) })}
            >
              {label}
            </button>
          ))}
        </div>
        <SourceLine>اتملّت من ملفك الصحي ومن تسجيلك لو موجودين، وتقدري تعدّليها. {deviceOnlyDataNote}</SourceLine>
      </SectionCard>
      <SectionCard title="الأنسب ليكي">
        {suggestionsFor(profile).map(({ to, t, why }) => (
          <LinkRow key={to} to={to} name={t} line={`ظهرت عشان: ${why}`} />
        ))}
      </SectionCard>
      <Callout tone="note" title="ملحوظة">
        الترشيح بيعتمد على اللي اخترتيه بس. مفيش فيه قرار طبي. للتشخيص أو العلاج كلّمي دكتورك.
      </Callout>
    </GuidePageFrame>
  );
}
