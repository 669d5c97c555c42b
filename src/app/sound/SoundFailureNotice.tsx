import type { SoundFailure } from '../../services/audio/player';
import './sound.css';

const texts: Record<SoundFailure, string> = {
  missing: 'الوصف الصوتي للصفحة دي لسه بيتسجل',
  offline: 'مفيش نت دلوقتي، والوصف الصوتي مش محمّل على الجهاز',
  unreachable: 'مش قادرين نحمّل الصوت دلوقتي، جربي تاني',
  unplayable: 'الملف الصوتي مش بيتشغل على الجهاز ده',
  refused: 'المتصفح منع تشغيل الصوت، دوسي على زرار الصوت تاني',
  withheld: 'الصوت مكتوم (موسيقى النوم شغالة)',
};

/** Why a page's description cannot be heard. */
export function SoundFailureNotice({ failure }: { failure: SoundFailure | undefined }) {
  if (!failure) return null;
  return (
    <p class="dz-toast is-brief" role="alert">
      {texts[failure]}
    </p>
  );
}
