/** Draws markup of the app's own pictures: constants only, never anything that was typed, stored or fetched. */
export function StaticSvg({ markup, class: className }: { markup: string; class?: string }) {
  // biome-ignore lint/security/noDangerouslySetInnerHtml: the one place that inserts markup
  return <span class={className} aria-hidden="true" dangerouslySetInnerHTML={{ __html: markup }} />;
}

/** A picture in its pale badge, which stays empty for ''. Nothing is drawn without a picture. */
export function PictureBadge({ picture }: { picture: string | undefined }) {
  return picture !== undefined ? <StaticSvg markup={picture} class="dz-ni" /> : null;
}
