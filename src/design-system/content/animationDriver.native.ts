/** On phones fades and movements run beside the script, however busy it is. */
export const useNativeDriver = true;
