/** Stands for the parts of packages that metro.config.js leaves out. They may be loaded, but fail when they are used. */
module.exports = new Proxy(
  {},
  {
    get: (_target, name) => {
      if (name === '__esModule') return true;
      if (typeof name === 'symbol') return undefined;
      return function leftOut() {
        throw new Error(`"${name}" was called, but its file is left out of the app: take it off the list "unused" in metro.config.js`);
      };
    },
  },
);
