import Svg, { Path } from 'react-native-svg';

import { blue } from '@/design-system/tokens/colors';

/** Line drawings for the cards in messages, each on a square of 24. */
const icons = {
  video: 'M4.5 7h8a2 2 0 0 1 2 2v6a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2V9a2 2 0 0 1 2-2ZM14.5 11l6.5-3.2v8.4l-6.5-3.2',
  voice:
    'M6.3 3.5h1.9a1.3 1.3 0 0 1 1.2.900l1.1 3.2a1.3 1.3 0 0 1-.4 1.4L8.7 10.2a12 12 0 0 0 5.1 5.1l1.2-1.4a1.3 1.3 0 0 1 1.4-.4l3.2 1.1a1.3 1.3 0 0 1 .9 1.2v1.9a2.8 2.8 0 0 1-3 2.8A15.5 15.5 0 0 1 3.5 6.5a2.8 2.8 0 0 1 2.8-3Z',
  time: 'M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17ZM12 7.5V12l3 2',
  day: 'M6 5h12a2.5 2.5 0 0 1 2.5 2.5v10A2.5 2.5 0 0 1 18 20H6a2.5 2.5 0 0 1-2.5-2.5v-10A2.5 2.5 0 0 1 6 5ZM3.5 10h17M8 3v4M16 3v4',
  reply: 'M9 6l-5 5 5 5M4.5 11H14a6 6 0 0 1 6 6v1.5',
  exercise: 'M12 2.8a2 2 0 1 0 0 4 2 2 0 0 0 0-4ZM4.5 8.5c4.5 2.5 10.5 2.5 15 0M12 10.5v4.5l-3.5 6M12 15l3.5 6',
  report:
    'M7 3.5h10a2.5 2.5 0 0 1 2.5 2.5v12a2.5 2.5 0 0 1-2.5 2.5H7A2.5 2.5 0 0 1 4.5 18V6A2.5 2.5 0 0 1 7 3.5ZM8.8 16.5v-3.5M12 16.5v-9M15.2 16.5v-6',
} as const;

interface MessageIconProps {
  name: keyof typeof icons;
  size?: number;
}

export const MessageIcon = ({ name, size = 20 }: MessageIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" aria-hidden>
    <Path d={icons[name]} stroke={blue._100} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
