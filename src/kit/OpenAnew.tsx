import { useState } from 'preact/hooks';
import { openAnew } from '../services/openAnew';

/** For a page whose code did not come, or an app that is broken. */
export function OpenAnew({ quiet = false, isBroken = false }: { quiet?: boolean; isBroken?: boolean }) {
  const [stays, setStays] = useState(false);
  return (
    <>
      <div class="dz-actions">
        <button
          type="button"
          class={quiet ? 'dz-btn is-quiet' : 'dz-btn'}
          onClick={async () => setStays(!(await openAnew(isBroken)))}
        >
          جربي تاني
        </button>
      </div>
      <p class="dz-status" role="status">
        {stays && 'النت لسه مش واصل. جربي كمان شوية.'}
      </p>
    </>
  );
}
