import { LineDrawing } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';

const paths = {
  back: 'M4.5 5v4.5H8M5 9.5A8 8 0 1 1 4 13M14 10.6h-3l-.3 2.6c2-.7 3.6 0 3.6 1.7 0 1.9-2.4 2.5-4 1.3',
  enterFullscreen: 'M4 9V4h5M20 9V4h-5M4 15v5h5M20 15v5h-5',
  forward: 'M19.5 5v4.5H16M19 9.5A8 8 0 1 0 20 13M13 10.6h-3l-.3 2.6c2-.7 3.6 0 3.6 1.7 0 1.9-2.4 2.5-4 1.3',
  leaveFullscreen: 'M9 4v5H4M15 4v5h5M9 20v-5H4M15 20v-5h5',
  muted: 'M4 9.5v5h3.5L12 18.5v-13L7.5 9.5ZM16 9.5l5 5M21 9.5l-5 5',
  pause: 'M8 5.5v13M16 5.5v13',
  play: 'M8 5.5v13l10.5-6.5Z',
  sound: 'M4 9.5v5h3.5L12 18.5v-13L7.5 9.5ZM15.5 9a4.2 4.2 0 0 1 0 6M18 6.5a7.8 7.8 0 0 1 0 11',
};
export type PlayerPictureName = keyof typeof paths;

/** Drawn by code: browsers would fetch files only when they are first shown, and the connection may be gone by then. */
export const PlayerPicture = ({ name, size }: { name: PlayerPictureName; size: number }) => (
  <LineDrawing
    path={paths[name]}
    size={size}
    color={Colors.white}
    solid={name === 'pause'}
    fill={name === 'play' ? Colors.white : 'none'}
  />
);
