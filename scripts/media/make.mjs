// Draws the silent films of the local server with their still pictures: node scripts/media/make.mjs [name …]
import { spawn } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from '@playwright/test';

import { scenes } from './scenes.mjs';

const out = join(import.meta.dirname, '../../server/media');
const framesPerSecond = 20;
/** Seconds of one movement, there and back. */
const movement = 4;
const secondsOf = name => (['one_leg_stand', 'neck_press'].includes(name) ? 10 : 8);
const ground = [
  { d: 'M0 0L640 0L640 360L0 360Z', fill: '#EDF4FC' },
  { d: 'M0 316L640 316L640 360L0 360Z', fill: '#DCEAFA' },
];

const sceneAt = (name, seconds) => scenes[name](0.5 - 0.5 * Math.cos((2 * Math.PI * seconds) / movement), seconds);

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

for (const name of process.argv.length > 2 ? process.argv.slice(2) : Object.keys(scenes)) {
  const seconds = secondsOf(name);
  const input = `-f image2pipe -c:v mjpeg -framerate ${framesPerSecond} -i -`;
  const output = `-c:v libx264 -preset veryslow -crf 26 -pix_fmt yuv420p -map_metadata -1 -movflags +faststart`;
  const film = spawn('ffmpeg', ['-y', '-loglevel', 'error', ...input.split(' '), ...output.split(' '), join(out, `${name}.mp4`)], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const done = new Promise(resolve => film.on('close', resolve));
  for (let i = 0; i < seconds * framesPerSecond; i += 1) film.stdin.write(await photo(sceneAt(name, i / framesPerSecond), 0.95));
  film.stdin.end();
  await done;
  if (name === 'caller') continue;
  writeFileSync(join(out, `${name}.jpg`), await photo(sceneAt(name, movement * 0.4), 0.8));
}
await browser.close();
