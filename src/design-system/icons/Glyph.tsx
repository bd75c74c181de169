import Svg, { Path, type SvgProps } from 'react-native-svg';

import { dark_blue } from '../tokens/colors';

/** The line drawings of the icon set, each on a square of 24. */
const glyphs = {
  arrowLeft: 'M19.5 12h-15M11 5.5 4.5 12l6.5 6.5',
  arrowRight: 'M4.5 12h15M13 5.5l6.5 6.5-6.5 6.5',
  arrowUp: 'M12 19.5v-15M5.5 11 12 4.5l6.5 6.5',
  bell: 'M6 10a6 6 0 0 1 12 0c0 5 2 6.5 2 6.5H4S6 15 6 10ZM10 20a2.3 2.3 0 0 0 4 0',
  check: 'm4.5 12.8 5 5 10-11',
  chevronDown: 'm5 9 7 7 7-7',
  chevronRight: 'm9 5 7 7-7 7',
  close: 'm5 5 14 14M19 5 5 19',
  creditCard: 'M6 5h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3ZM3 10h18M6.5 15h3',
  download: 'M12 4v11M7 10.5l5 5 5-5M5 20h14',
  ellipsis: 'M5 12h.1M12 12h.1M19 12h.1',
  email: 'M6 5h12a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3ZM4 7.5l6.7 5a2.2 2.2 0 0 0 2.6 0l6.7-5',
  heart: 'M12 20C7 16 3.5 12.8 3.5 9a4.5 4.5 0 0 1 8.5-2 4.5 4.5 0 0 1 8.5 2c0 3.8-3.5 7-8.5 11Z',
  information: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18ZM12 11.5v5M12 7.6v.1',
  lock: 'M7 10.5h10a3 3 0 0 1 3 3V18a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3v-4.5a3 3 0 0 1 3-3ZM8 10.5v-3a4 4 0 0 1 8 0v3M12 15v1.5',
  phone: 'M9 3h6a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3ZM11.5 17.5h1',
  pin: 'M12 21c4.7-4.4 7-7.9 7-11a7 7 0 0 0-14 0c0 3.1 2.3 6.6 7 11ZM12 7.7a2.3 2.3 0 1 0 0 4.6 2.3 2.3 0 0 0 0-4.6Z',
  questionBubble:
    'M12 3.5c-5 0-9 3.4-9 7.7 0 2.2 1 4.1 2.7 5.5L5 20.5l4.2-2a11 11 0 0 0 2.8.4c5 0 9-3.4 9-7.7s-4-7.7-9-7.7ZM9.8 9.2a2.3 2.3 0 1 1 3.3 2.1c-.7.3-1.1.8-1.1 1.4M12 15.5v.1',
  receipt: 'M6 3.5h12v17l-3-2-3 2-3-2-3 2ZM9.5 8.5h5M9.5 12.5h5',
  robot: 'M7 8h10a3 3 0 0 1 3 3v6a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3v-6a3 3 0 0 1 3-3ZM12 8V4.5M9 12.5v1M15 12.5v1M9.5 16.8h5',
  search: 'M10.5 4a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13ZM15.5 15.5l5 5',
  shield: 'M12 3.5l7 2.5v5.5c0 4.5-3 7.5-7 9.5-4-2-7-5-7-9.5V6ZM8.8 12l2.3 2.3 4.2-4.5',
  signOut: 'M10 4H7a3 3 0 0 0-3 3v10a3 3 0 0 0 3 3h3M10 12h10M16 7.5l4.5 4.5-4.5 4.5',
  timer: 'M12 6a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15ZM12 10v3.5M9.5 3h5M18.5 6.5l1 1',
  user: 'M12 4a4 4 0 1 0 0 8 4 4 0 0 0 0-8ZM4.5 20c.6-3.5 3.6-5 7.5-5s6.9 1.5 7.5 5',
  userFile:
    'M7 3h10a3 3 0 0 1 3 3v12a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3ZM12 7.5a2.2 2.2 0 1 0 0 4.4 2.2 2.2 0 0 0 0-4.4ZM8 17c.4-2 2-3 4-3s3.6 1 4 3',
} as const;

export type GlyphName = keyof typeof glyphs;

interface DrawingProps extends Omit<SvgProps, 'color'> {
  size?: number;
  color?: string;
  /** Drawn with a stronger line. */
  solid?: boolean;
}

/** A drawing in the manner of the icon set, for pictures that only one feature has. */
export function LineDrawing({ path, size = 24, color = dark_blue._70, solid = false, ...rest }: DrawingProps & { path: string }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden {...rest}>
      <Path d={path} stroke={color} strokeWidth={solid ? 3.2 : 2.2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
}

/** A small picture that says again what the words beside it say; screen readers pass over it. */
export const Glyph = ({ name, ...rest }: DrawingProps & { name: GlyphName }) => <LineDrawing path={glyphs[name]} {...rest} />;
