import { ChoiceRow } from '../../kit/fields';
import { setGender, useGender } from '../../services/text/gender';

export function GenderChoiceSection() {
  return (
    <section class="dz-sec">
      <h2>أنا</h2>
      <p class="dz-wp">التطبيق بيظبط كلامه على اختيارك. الاختيار على جهازك بس.</p>
      <ChoiceRow
        label="أنا"
        options={[
          ['f', 'أنثى'],
          ['m', 'ذكر'],
        ]}
        value={useGender()}
        onChange={setGender}
      />
    </section>
  );
}
