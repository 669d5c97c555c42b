import type { ComponentChildren } from 'preact';
import { Fragment } from 'preact';
import { UserText } from '../../kit/UserText';

interface JoinedProps {
  /** What the app says, and what somebody typed. Where nothing was typed, nothing is said. */
  parts: readonly (readonly [words: string, typed: string])[];
}

/** Short facts, one under the other. The mark between them is for the ear: beside Arabic figures it reads as one. */
export function Joined({ parts }: JoinedProps): ComponentChildren {
  return parts
    .filter(([, typed]) => typed)
    .map(([words, typed], at) => (
      <Fragment key={words}>
        {at > 0 && (
          <>
            <span class="dz-unseen">{' | '}</span>
            <br />
          </>
        )}
        {words}
        <UserText>{typed}</UserText>
      </Fragment>
    ));
}
