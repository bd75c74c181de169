import medium from '@/assets/fonts/nunito-sans-latin-500-normal.woff2';
import bold from '@/assets/fonts/nunito-sans-latin-700-normal.woff2';
import black from '@/assets/fonts/nunito-sans-latin-900-normal.woff2';

const files = { 'MuseoSans-500': medium, 'MuseoSans-700': bold, 'MuseoSans-900': black };

/** What a style names: texts stand in the system's typeface until the file has come. */
export const familyWithFallback = (family: string) => `${family}, System`;

/** Makes the fonts known to the browser, which fetches each when the first text needs it. */
export function loadFonts(): Promise<void> {
  if (document.getElementById('fonts')) return Promise.resolve();
  const style = document.createElement('style');
  style.id = 'fonts';
  style.textContent = Object.entries(files)
    .map(([family, address]) => `@font-face{font-family:"${family}";src:url("${address}") format("woff2");font-display:swap}`)
    .join('');
  document.head.append(style);
  return Promise.resolve();
}

/** Browsers draw texts anew when their font has come: nothing waits. */
export const useFontsReady = () => true;
