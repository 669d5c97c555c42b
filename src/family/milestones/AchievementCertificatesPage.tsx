import { useEffect, useRef, useState } from 'preact/hooks';
import { babyMilestones } from '../../guides/data/babyMilestones';
import { ListField, type Options, TextField } from '../../kit/log/fields';
import { MascotSays } from '../../kit/Mascot';
import { PageTitle } from '../../kit/PageTitle';
import { UserText } from '../../kit/UserText';
import { localDateKey } from '../../lib/dates';
import { formatDate } from '../../lib/dateText';
import { type ChildRecord, isDoseGiven } from '../../records/childRecord';
import { routineVaccineDoses } from '../../records/data/vaccineSchedule';
import { CelebrationChildPicker, CelebrationDisclaimer, celebrate } from '../celebration';
import { useChosenChild } from '../keepsakes/useChosenChild';
import { shareCanvasPng } from '../picture';
import { useIsOpen } from '../useIsOpen';
import { drawAchievementCertificate } from './drawAchievementCertificate';

const firstMilestone = babyMilestones[0] ?? '';

/** First times, then the vaccinations that the child has had. */
const achievementsOf = (child: ChildRecord | undefined): Options => [
  ...babyMilestones.map((milestone) => [milestone, milestone] as const),
  ...routineVaccineDoses
    .filter(({ number }) => child && isDoseGiven(child, number))
    .map(({ vaccines }) => `تطعيم ${vaccines}`)
    // Two doses of the same vaccines are one achievement.
    .filter((words, at, all) => all.indexOf(words) === at)
    .map((words) => [words, `${words} (مسجل)`] as const),
];

interface Certificate {
  canvas: HTMLCanvasElement;
  picture: string;
  name: string;
  achievement: string;
}

function CertificatePicture({ certificate }: { certificate: Certificate }) {
  const { canvas, picture, name, achievement } = certificate;
  const [message, setMessage] = useState('');
  const image = useRef<HTMLImageElement>(null);
  // It stands below the form, where a phone does not show it yet.
  useEffect(() => image.current?.scrollIntoView({ block: 'center' }), []);
  return (
    <>
      <img
        ref={image}
        class="dz-picture"
        src={picture}
        alt={`شهادة إنجاز لـ ${name || 'طفلك'}: ${achievement}`}
        width={canvas.width}
        height={canvas.height}
        data-user=""
      />
      <p class="dz-status" role="status">
        {message}
      </p>
      <div class="dz-actions">
        <button
          type="button"
          class="dz-btn"
          onClick={() => shareCanvasPng(canvas, 'kirot-certificate.png', setMessage, 'شهادة إنجاز')}
        >
          شاركي / احفظي كصورة
        </button>
        <button type="button" class="dz-btn is-quiet" onClick={() => celebrate('يا سلام!')}>
          احتفلي تاني
        </button>
      </div>
    </>
  );
}

/** Certificates for a child's small victories, drawn on the device. */
export function AchievementCertificatesPage() {
  const [child, picker] = useChosenChild();
  const [typedName, setTypedName] = useState('');
  const chooseChild = (id: string) => {
    // A pet name that was typed for one child is not another's.
    if (picker.sel && id !== picker.sel) setTypedName('');
    picker.setSel(id);
  };
  const [chosen, choose] = useState(firstMilestone);
  const [own, setOwn] = useState('');
  const [certificate, setCertificate] = useState<Certificate>();
  const [failure, setFailure] = useState('');
  const [working, setWorking] = useState(false);
  const isOpen = useIsOpen();

  const name = typedName.trim() || child?.name.trim() || '';
  const options = achievementsOf(child);
  // The vaccination of one child is no achievement of another.
  const listed = options.some(([value]) => value === chosen) ? chosen : firstMilestone;
  const achievement = own.trim() || listed;

  const make = async () => {
    setWorking(true);
    setFailure('');
    try {
      const canvas = await drawAchievementCertificate(name, achievement, formatDate(localDateKey()));
      if (!isOpen()) return;
      setCertificate({ canvas, picture: canvas.toDataURL('image/png'), name, achievement });
      celebrate(<>مبروك {name && <UserText>{name}</UserText>}</>);
    } catch {
      setFailure('الصورة مش جاهزة.');
    }
    setWorking(false);
  };

  return (
    <>
      <PageTitle>شهادات إنجاز</PageTitle>
      <MascotSays
        say={<>كل إنجاز صغير لـ {name ? <UserText>{name}</UserText> : 'طفلك'} يستاهل احتفال كبير! يلا نعمل الشهادة.</>}
      />
      <p class="dz-wp">
        اعملي لطفلك شهادة على كل إنجاز صغير، وابعتيها للعيلة كصورة. الشهادة بتتعمل على جهازك ومفيش حاجة بتتبعت لحد غيرك.
      </p>
      <CelebrationChildPicker sel={picker.sel} setSel={chooseChild} />
      <section class="dz-sec">
        <TextField
          label="اسم الطفل"
          value={typedName}
          onChange={setTypedName}
          placeholder={child?.name || 'اكتبي الاسم'}
        />
        <ListField
          label="الإنجاز"
          value={listed}
          options={options}
          onChange={(milestone) => {
            choose(milestone);
            setOwn('');
          }}
        />
        <TextField
          label="أو اكتبي إنجاز بكلامك"
          value={own}
          onChange={setOwn}
          maxLength={60}
          placeholder="مثلا: أول مرة يقول بابا"
        />
        <div class="dz-actions">
          <button type="button" class="dz-btn" disabled={working} onClick={make}>
            اعملي الشهادة
          </button>
        </div>
        <p class="dz-status is-error" role="status">
          {failure}
        </p>
      </section>
      {certificate && <CertificatePicture key={certificate.picture} certificate={certificate} />}
      <CelebrationDisclaimer />
    </>
  );
}
