/** Browsers drive every animation by script. For the `useNativeDriver` of `Animated`. */
export const useNativeDriver = false;
