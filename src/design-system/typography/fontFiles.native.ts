import { NunitoSans_500Medium } from '@expo-google-fonts/nunito-sans/500Medium';
import { NunitoSans_700Bold } from '@expo-google-fonts/nunito-sans/700Bold';
import { NunitoSans_900Black } from '@expo-google-fonts/nunito-sans/900Black';
import { loadAsync, useFonts } from 'expo-font';

/** Phones take one family name only. */
export const familyWithFallback = (family: string) => family;

const files = { 'MuseoSans-500': NunitoSans_500Medium, 'MuseoSans-700': NunitoSans_700Bold, 'MuseoSans-900': NunitoSans_900Black };

/** Makes the fonts known to the phone; they come with the app, so this takes no network. */
export const loadFonts = (): Promise<void> => loadAsync(files).catch(() => {}); // `useFontsReady` hears of it too

/** A text that was drawn before its font was there keeps the system's. Without the fonts the app still has to open. */
export function useFontsReady(): boolean {
  const [loaded, error] = useFonts(files);
  return loaded || error !== null;
}
