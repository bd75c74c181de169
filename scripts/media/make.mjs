// Draws the films of the local server with their pictures, and the scenes that the app shows: node scripts/media/make.mjs [name …]
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { chromium } from '@playwright/test';

import { scenes, stills, therapist } from './scenes.mjs';

const out = join(import.meta.dirname, '../../server/media');
const appPictures = join(import.meta.dirname, '../../src/assets/images/exercise');
const framesPerSecond = 20;
/** Seconds of one movement, there and back. */
const movement = 4;
const secondsOf = name => (['one_leg_stand', 'neck_press'].includes(name) ? 10 : 8);
const ground = [
  { d: 'M0 0L640 0L640 360L0 360Z', fill: '#EDF4FC' },
  { d: 'M0 316L640 316L640 360L0 360Z', fill: '#DCEAFA' },
];

const sceneAt = (name, seconds) => scenes[name](0.5 - 0.5 * Math.cos((2 * Math.PI * seconds) / movement), seconds);

/** A soft bell at each turn of the movement. */
function bells(seconds) {
  const rate = 22050;
  const samples = new Int16Array(seconds * rate);
  for (let i = 0; i < samples.length; i += 1) {
    const time = i / rate;
    const since = time % (movement / 2);
    const pitch = Math.floor(time / (movement / 2)) % 2 ? 392 : 523.25;
    samples[i] = 5000 * Math.min(since * 40, 1) * Math.exp(-since * 3.2) * Math.sin(2 * Math.PI * pitch * since);
  }
  return Buffer.from(samples.buffer);
}

/** The figure alone, fitted into the frame of the activity pictures. */
function picture(shapes) {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const { d, width = 0 } of shapes) {
    for (const [, x, y] of d.matchAll(/(-?[\d.]+) (-?[\d.]+)/g)) {
      left = Math.min(left, Math.max(x - width / 2, 0));
      right = Math.max(right, Math.min(+x + width / 2, 640));
      top = Math.min(top, Math.max(y - width / 2, 0));
      bottom = Math.max(bottom, Math.min(+y + width / 2, 360));
    }
  }
  const scale = Math.min(108 / (right - left), 120 / (bottom - top));
  const move = `translate(${(56 - ((left + right) / 2) * scale).toFixed(1)} ${(62 - ((top + bottom) / 2) * scale).toFixed(1)}) scale(${scale.toFixed(3)})`;
  return svg([112, 124], shapes, move);
}

function svg([width, height], shapes, move) {
  const paths = shapes.map(({ d, fill = 'none', stroke, width: line, alpha }) =>
    `<path d="${d}" fill="${fill}"${stroke ? ` stroke="${stroke}" stroke-width="${line.toFixed(1)}"` : ''}${alpha === undefined ? '' : ` opacity="${alpha.toFixed(2)}"`}/>`); // prettier-ignore
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"><g${move ? ` transform="${move}"` : ''} stroke-linecap="round" stroke-linejoin="round">${paths.join('')}</g></svg>\n`;
}

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage();
await page.setContent('<canvas width="640" height="360"></canvas>');
const draw = (shapes, quality) =>
  page.evaluate(
    ([all, q]) => {
      const canvas = document.querySelector('canvas');
      const pen = Object.assign(canvas.getContext('2d'), { lineCap: 'round', lineJoin: 'round' });
      for (const { d, fill, stroke, width, alpha = 1 } of all) {
        const path = new Path2D(d);
        pen.globalAlpha = alpha;
        if (fill) pen.fillStyle = fill;
        if (fill) pen.fill(path);
        if (stroke) Object.assign(pen, { strokeStyle: stroke, lineWidth: width }).stroke(path);
      }
      return canvas.toDataURL('image/jpeg', q).split(',')[1];
    },
    [shapes, quality],
  );
const photo = async ({ behind, figure }, quality) => Buffer.from(await draw([...ground, ...behind, ...figure], quality), 'base64');

const folder = mkdtempSync(join(tmpdir(), 'films-'));
for (const name of process.argv.length > 2 ? process.argv.slice(2) : Object.keys(scenes)) {
  const seconds = secondsOf(name);
  const sound = join(folder, 'sound.raw');
  writeFileSync(sound, bells(seconds));
  const input = `-f image2pipe -c:v mjpeg -framerate ${framesPerSecond} -i - -f s16le -ar 22050 -ac 1 -i ${sound}`;
  const output = `-c:v libx264 -preset veryslow -crf 26 -pix_fmt yuv420p -c:a aac -b:a 40k -shortest -map_metadata -1 -movflags +faststart`;
  const film = spawn('ffmpeg', ['-y', '-loglevel', 'error', ...input.split(' '), ...output.split(' '), join(out, `${name}.mp4`)], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const done = new Promise(resolve => film.on('close', resolve));
  for (let i = 0; i < seconds * framesPerSecond; i += 1) film.stdin.write(await photo(sceneAt(name, i / framesPerSecond), 0.95));
  film.stdin.end();
  await done;
  if (name === 'caller') continue;
  const still = sceneAt(name, movement * 0.4);
  writeFileSync(join(out, `${name}.jpg`), await photo(still, 0.8));
  writeFileSync(join(out, `${name}.svg`), picture(still.figure));
}
for (const [name, scene] of Object.entries(stills)) {
  if (/^(help|reminder)/.test(name)) {
    writeFileSync(join(appPictures, `${name}.svg`), svg([640, 360], [...ground, ...scene.behind, ...scene.figure]));
    continue;
  }
  writeFileSync(join(out, `${name}.jpg`), await photo(scene, 0.8));
  writeFileSync(join(out, `${name}.svg`), picture(scene.figure));
}
const { behind, figure } = therapist(0);
writeFileSync(join(out, 'maria.svg'), svg([360, 360], [...behind, ...figure], 'translate(-140 0)'));
rmSync(folder, { recursive: true });
await browser.close();
