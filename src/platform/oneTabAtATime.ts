/** Two tabs of a browser take turns with this work. Browsers without locks, and pages that are not on https, cannot agree on it. */
export const oneTabAtATime = async <Result>(name: string, work: () => Promise<Result>): Promise<Result> =>
  'locks' in navigator ? navigator.locks.request(name, work) : work();
