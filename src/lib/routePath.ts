/** The route of a hash such as '#/diary?x=1': '/diary'. An address that was copied or typed may end in a stroke. */
export const routePathOf = (hash: string): string => hash.replace(/^#/, '').replace(/\/*(?:\?.*)?$/, '') || '/';
