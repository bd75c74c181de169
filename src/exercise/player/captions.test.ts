import { CaptionParseError, nextCue, parseCaption, type CaptionCue, type HeldCue } from './captions';

const answer = (text: string) => vi.stubGlobal('fetch', () => Promise.resolve(new Response(text)));
const file = (settings = '') => `WEBVTT\n\n00:02.000 --> 00:06.000${settings}\nOne\n\n00:04.000 --> 00:08.000\nTwo & more\n`;

async function cuesOf(text: string): Promise<CaptionCue[]> {
  answer(text);
  return (await parseCaption('https://films.example/film.vtt')).cues;
}

test('a cue stays until its own end, then the one that began meanwhile takes over', async () => {
  const cues = await cuesOf(file());
  let held: HeldCue = { shown: false };
  const shown = [2, 3, 5, 6, 7, 8].map(seconds => {
    held = nextCue(held, cues, seconds);
    return held.shown ? held.cue?.text : null;
  });
  expect(shown).toEqual([null, 'One', 'One', 'Two & more', 'Two & more', null]);
  expect(nextCue({ shown: false }, cues, 5).cue?.text).toBe('Two & more'); // after a jump
});

test('the place of a cue is read, an open one counts as the bottom line', async () => {
  const [high, usual] = await cuesOf(file(' line:10%'));
  expect(high).toMatchObject({ snapToLines: false, linePosition: 10, lineAlign: 'start' });
  expect(usual).toMatchObject({ snapToLines: true, linePosition: 0, textPosition: 0, size: 100 });
});

test('a page instead of captions has none; a cue aligned to one side makes the file unusable', async () => {
  expect(await cuesOf('<html>Not found</html>')).toEqual([]);
  answer(file(' align:left'));
  await expect(parseCaption('https://films.example/film.vtt')).rejects.toThrow(CaptionParseError);
});
