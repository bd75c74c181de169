/** Phones have no tabs. */
export const oneTabAtATime = <Result>(_name: string, work: () => Promise<Result>): Promise<Result> => work();
