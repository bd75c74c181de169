/** On phones the screen reader follows the screens by itself. */
export const useScreenFocus = () => (_screen: string | undefined) => {};
