// Makes a fresh machine ready: installs the packages when they are missing or older than what is asked for.
import { spawnSync } from 'node:child_process';
import { existsSync, lstatSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';

export function installPackages() {
  const [major = 0, minor = 0] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    console.error(`Node ${process.versions.node} is too old: Korvana needs 20.19 or newer.`);
    process.exit(1);
  }
  // A linked folder belongs to another working copy, whose packages npm would remove.
  if (lstatSync('node_modules', { throwIfNoEntry: false })?.isSymbolicLink()) return;
  const marker = 'node_modules/.package-lock.json';
  if (existsSync(marker) && statSync(marker).mtimeMs >= statSync('package-lock.json').mtimeMs) return;
  console.log('Installing packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
}

/** A wrong setting is told in one sentence, before anything starts. */
export function checkSettings() {
  try {
    createRequire(import.meta.url)('../app.config.js')();
  } catch (error) {
    console.error(error.message);
    process.exit(1);
  }
}
