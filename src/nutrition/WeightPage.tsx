import { TopicPhoto } from '../catalogue/pictures/TopicPhoto';
import { AdultBmiCalculator } from '../guides/women/AdultBmiCalculator';
import { PageEndNote } from '../kit/blocks';
import type { Guide } from '../kit/guide/blocks';
import { GuidePage } from '../kit/guide/GuidePage';
import { MyNumbersCalculator } from '../records/forMe/MyNumbersCalculator';
import { scaleIconArt } from '../reference/pageIcons';

const classes = [
  ['نحافة', '<18.5', '#cfd8f6'],
  ['طبيعي', '18.5-24.9', '#d7efe0'],
  ['زيادة', '25-29.9', '#fdf0c8'],
  ['سمنة ١', '30-34.9', '#fbd9bf'],
  ['سمنة ٢', '35-39.9', '#f6bcbc'],
  ['سمنة ٣', '40+', '#e99a9a'],
] as const;

/** The classes side by side, low at the left as on a ruler, also where the page runs from right to left. */
const BmiBands = () => (
  <figure style={{ margin: '16px auto', maxInlineSize: '520px' }}>
    <svg
      viewBox="0 0 360 120"
      role="img"
      aria-label="شريط تصنيف BMI"
      text-anchor="middle"
      style={{ display: 'block', inlineSize: '100%', blockSize: 'auto', direction: 'ltr', fontWeight: 600 }}
    >
      <text x="180" y="22" fill="currentColor" font-size="15" style={{ direction: 'rtl' }}>
        BMI (كجم/م²) للكبار، تصنيف WHO
      </text>
      {classes.map(([word, range, fill], at) => (
        <g key={word}>
          <rect x={at * 60} y="42" width="60" height="40" fill={fill} stroke="#6b4fb8" />
          <text x={at * 60 + 30} y="67" fill="#20102a" font-size="15">
            {word}
          </text>
          <text x={at * 60 + 30} y="102" fill="currentColor" font-size="12.5" style={{ unicodeBidi: 'bidi-override' }}>
            {range}
          </text>
        </g>
      ))}
    </svg>
    <figcaption class="dz-cap">رسم توضيحي أصلي لتصنيف WHO، مش صورة حقيقية.</figcaption>
  </figure>
);

const tools = {
  photo: () => (
    <>
      <TopicPhoto topic="weight" />
      {scaleIconArt}
    </>
  ),
  numbers: MyNumbersCalculator,
  bmi: AdultBmiCalculator,
  bands: BmiBands,
  end: PageEndNote,
};

export const WeightPage = ({ data }: { data: Guide }) => <GuidePage data={data} tools={tools} />;
