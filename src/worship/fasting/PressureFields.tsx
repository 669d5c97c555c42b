import { NumericField } from '../../kit/fields';
import { typedLower, typedUpper } from '../../lib/typedNumber';

interface PressureFieldsProps {
  title: string;
  sys: string;
  dia: string;
  /** What the empty fields show. */
  examples?: readonly [sys: string, dia: string];
  onChange: (changes: { sys?: string; dia?: string }) => void;
}

/** The two numbers of a blood pressure. Somebody who types '120/80' has filled both. */
export const PressureFields = ({
  title,
  sys,
  dia,
  examples: [high, low] = ['', ''],
  onChange,
}: PressureFieldsProps) => (
  <>
    <p class="dz-wp">{title}</p>
    <div class="dz-pair">
      <NumericField
        label="الانقباضي"
        placeholder={high}
        value={sys}
        read={typedUpper}
        onChange={(text) => onChange({ sys: text })}
        onRest={(text) => onChange({ dia: text })}
      />
      <NumericField
        label="الانبساطي"
        placeholder={low}
        value={dia}
        read={typedLower}
        onChange={(text) => onChange({ dia: text })}
      />
    </div>
  </>
);
