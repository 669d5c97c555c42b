import { narrationNameOf } from '../services/audio/narrationNames';
import { useRecording } from '../services/audio/recordings';
import { useListening } from '../services/audio/useListening';

export function LessonAudioButton({ id }: { id: string }) {
  const file = `/audio/pages/${narrationNameOf(`d-${id}`)}.ogg`;
  const { state, failure, play, stop } = useListening({ id: file, files: [file], ofPage: true });
  const playing = state === 'playing';
  if (!useRecording(file)) return null;
  return (
    <div class="dz-actions">
      <button type="button" class="dz-btn is-quiet" onClick={playing ? stop : play}>
        {playing ? 'وقف الصوت' : 'اسمع الدرس'}
      </button>
      {failure && (
        <p class="dz-status is-error" role="alert">
          {failure === 'refused' ? 'المتصفح منع التشغيل. اضغط تاني.' : 'التسجيل مش متاح دلوقتي.'}
        </p>
      )}
    </div>
  );
}
