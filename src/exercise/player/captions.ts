import { WebVTTParser } from 'webvtt-parser';
import { z } from 'zod';

import { WrappedError } from '@/core/errors';

/** The format writes "auto" where the film's maker left the place open. */
const place = z.union([z.number(), z.string().transform(() => 0)]);

const captionCueSchema = z.object({
  id: z.string().optional(),
  startTime: z.number(),
  endTime: z.number(),
  text: z.string(),
  textPosition: place,
  /** Percent of the picture's height when `snapToLines` is false. */
  linePosition: place,
  /** Percent of the screen's width. */
  size: z.number(),
  lineAlign: z.enum(['start', 'center', 'end']),
  snapToLines: z.boolean(),
  alignment: z.enum(['start', 'center', 'end']),
});
export type CaptionCue = z.infer<typeof captionCueSchema>;

const remark = z.object({ col: z.number().optional(), line: z.number().optional(), message: z.string().optional() });
const captionFileSchema = z.object({ cues: z.array(captionCueSchema), errors: z.array(remark) });
export type CaptionFile = z.infer<typeof captionFileSchema>;

export class CaptionParseError extends WrappedError {
  constructor(message: string, cause?: unknown) {
    super('CaptionParseError', message, cause);
  }
}

/** Sends no cookies, since films are on other hosts. */
export async function parseCaption(url: string): Promise<CaptionFile> {
  const response = await fetch(url, { credentials: 'omit' });
  const file = captionFileSchema.safeParse(new WebVTTParser().parse(await response.text(), 'metadata'));
  if (!file.success) throw new CaptionParseError(file.error.message);
  return file.data;
}

/** The cue on screen. One that has ended stays while it fades out. */
export interface HeldCue {
  cue?: CaptionCue;
  shown: boolean;
}

const cueShouldBeShown = ({ startTime, endTime }: CaptionCue, seconds: number) => startTime < seconds && seconds < endTime;

/** A cue stays until its own end, even when a later one has begun meanwhile. */
export function nextCue(held: HeldCue, cues: CaptionCue[], seconds: number): HeldCue {
  if (held.shown && held.cue && cueShouldBeShown(held.cue, seconds)) return held;
  const cue = cues.filter(each => cueShouldBeShown(each, seconds)).at(-1);
  if (cue) return { cue, shown: true };
  return held.shown ? { cue: held.cue, shown: false } : held;
}
