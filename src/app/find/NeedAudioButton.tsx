import { useRecording } from '../../services/audio/recordings';
import { useListening } from '../../services/audio/useListening';
import { ListenButton } from '../sound/ListenButton';
import { SoundFailureNotice } from '../sound/SoundFailureNotice';

/** Reads out the introduction of a section. Without a recording there is no button. */
export function NeedAudioButton({ f: slug }: { f: string }) {
  const file = `/audio/need-${slug}.ogg`;
  const listening = useListening({ id: file, files: [file], ofPage: true });
  if (!useRecording(file)) return null;
  return (
    <>
      <ListenButton listening={listening} label="استمعي" />
      <SoundFailureNotice failure={listening.failure} />
    </>
  );
}
