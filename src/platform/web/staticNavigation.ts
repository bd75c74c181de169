/** Each navigator asks for it while it loads. All else in the package's file is for screens that are not listed as components. */
export const createScreenFactory = () => (screen: unknown) => screen;
