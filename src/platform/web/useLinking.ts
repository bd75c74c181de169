/** The navigation's own half keeps the address and history of a browser in step with its screens, but no screen has an address. */
export const useLinking = () => ({ getInitialState: () => nothing });

/** Answers at once: after a promise the navigation would be drawn again. */
// oxlint-disable-next-line unicorn/no-thenable
const nothing = { then: (take: (state?: undefined) => void) => take() };
