/**
 * What `import()` calls in a finished page. Metro's own way expects all code that screens share to be there from the start, which
 * would hold up the sign-in page on slow lines: the page names each file of it, with the modules that need it.
 */
const shared = globalThis.sharedCode ?? [];

/** A file is fetched once, and again only after a failure. */
const fetchCode = (id, paths) =>
  Promise.all(
    [paths?.[id], ...shared.filter(([, users]) => users.includes(id)).map(([file]) => file)]
      .filter(Boolean)
      .map(file => globalThis.__loadBundleAsync(file)),
  );

module.exports = (id, paths) => fetchCode(id, paths).then(() => require.importAll(id));
module.exports.prefetch = (id, paths) => void fetchCode(id, paths).catch(() => {}); // the import itself tries again
