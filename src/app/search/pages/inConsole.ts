/** The console's questions bring the index into the page when somebody first asks one. */
const hook = (name: '__ex' | '__dbg') => async (query: string) => {
  const [{ searchHooks }, { wholeSearchEntries }] = await Promise.all([
    import('./explain'),
    import('./wholeIndex'),
    import('./ownerPages'),
  ]);
  return searchHooks(wholeSearchEntries)[name](query);
};

Object.assign(globalThis, { __ex: hook('__ex'), __dbg: hook('__dbg') });
