import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

/** The first of these browsers on PATH, or what CHROMIUM names. Playwright's own browsers are never downloaded. */
function find(...names: string[]): string {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const runs = (path: string) => {
    try {
      accessSync(path, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  };
  const paths = names.flatMap(name => folders.map(folder => join(folder, name)));
  const found = process.env.CHROMIUM ?? paths.find(runs);
  if (!found) throw new Error(`None of ${names.join(', ')} is on PATH: install one, or name a browser in CHROMIUM`);
  return found;
}
const full = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const args = ['--disable-quic', '--no-first-run', '--autoplay-policy=no-user-gesture-required', '--use-fake-device-for-media-stream'];

/** Takes half the time of a whole browser, but knows neither Notification.permission nor a camera. */
export const lightBrowser = () => ({ args, executablePath: find('chromium-headless-shell', ...full) });
export const wholeBrowser = () => ({ args, executablePath: find(...full) });
