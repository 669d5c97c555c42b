import { useState } from 'preact/hooks';
import { downscalePhoto } from '../../services/phone/files';
import { FileButton } from '../FileButton';
import type { OwnField } from './fieldTable';

/** A photo as a JPEG data address, small enough for the storage of a phone. */
export const PhotoField: OwnField = ({ label, value, onChange, onWait }) => {
  const [working, setWorking] = useState(false);
  const [failed, setFailed] = useState(false);
  const wait = (waits: boolean) => {
    setWorking(waits);
    onWait(waits);
  };
  const choose = async (photo: File) => {
    wait(true);
    setFailed(false);
    try {
      onChange(await downscalePhoto(photo));
    } catch {
      setFailed(true);
    }
    wait(false);
  };
  return (
    <div class="dz-field">
      <FileButton accept="image/*" disabled={working} onFile={choose}>
        {label}
      </FileButton>
      <p class="dz-small" role="status">
        {failed ? 'الصورة دي مش متاحة.' : value && 'الصورة اتجهزت.'}
      </p>
    </div>
  );
};
