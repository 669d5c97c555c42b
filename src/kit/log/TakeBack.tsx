import './log.css';

export interface TakeBackProps {
  /** What has just gone, for the ear too. */
  gone: string;
  onClick: () => void;
  children?: string;
}

/** The way back after a press that asked nothing. A list of entries has its own: see `RecordList`. */
export const TakeBack = ({ gone, onClick, children = 'إلغاء المسح' }: TakeBackProps) => (
  <p class="dz-info dz-row dz-gone">
    <span role="status">{gone}</span>
    <button type="button" class="dz-do" onClick={onClick}>
      {children}
    </button>
  </p>
);
