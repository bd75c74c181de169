import { NunitoSans_500Medium } from '@expo-google-fonts/nunito-sans/500Medium';
import { NunitoSans_700Bold } from '@expo-google-fonts/nunito-sans/700Bold';
import { NunitoSans_900Black } from '@expo-google-fonts/nunito-sans/900Black';
import { loadAsync } from 'expo-font';

/** Phones take one family name only, and the fonts stand before the first text. */
export const familyWithFallback = (family: string) => family;

/** Makes the fonts known to the phone; they come with the app, so this takes no network. */
export const loadFonts = (): Promise<void> =>
  loadAsync({ 'MuseoSans-500': NunitoSans_500Medium, 'MuseoSans-700': NunitoSans_700Bold, 'MuseoSans-900': NunitoSans_900Black });
