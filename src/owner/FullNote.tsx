/** A full field takes no more letters, and cuts off what is pasted: whoever writes is told. */
export const FullNote = ({ text, most }: { text: string; most: number }) => (
  <p class={text.length < most ? 'dz-unseen' : 'dz-small'} role="status">
    {text.length >= most && `الخانة اتملت. أقصى حاجة ${most} حرف.`}
  </p>
);
