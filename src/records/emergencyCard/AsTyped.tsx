import { phoneParts, telLink } from '../../lib/phones';
import { keepsOrder } from './cardRows';

const ltr = new RegExp(`(${keepsOrder.source})`);

/**
 * A value of the card with exactly the characters that its code and its picture have. Blood groups and phone numbers
 * keep their order; `dial`: numbers can be pressed.
 */
export function AsTyped({ children, dial }: { children: string; dial?: boolean }) {
  return (
    <code class="ec-typed" data-user>
      {dial
        ? phoneParts(children).map((part, at) =>
            typeof part === 'string' ? (
              part
            ) : (
              <a key={at} class="dz-ltr" href={telLink(part)}>
                {part.text}
              </a>
            ),
          )
        : children.split(ltr).map((part, at) =>
            at % 2 === 0 ? (
              part
            ) : (
              <span key={at} class="dz-ltr">
                {part}
              </span>
            ),
          )}
    </code>
  );
}
