import { I18nManager } from 'react-native';

/** All languages of the app run from left to right, whatever the phone's own does. */
export const leftToRight = () => I18nManager.forceRTL(false);
