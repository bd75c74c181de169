import { View, StyleSheet } from 'react-native';

import { LineDrawing } from '@/design-system/icons/Glyph';
import { Colors, dark_blue } from '@/design-system/tokens/colors';

const camera = 'M5 6.5h7.5A2.5 2.5 0 0 1 15 9v6a2.5 2.5 0 0 1-2.5 2.5H5A2.5 2.5 0 0 1 2.5 15V9A2.5 2.5 0 0 1 5 6.5ZM15 11l6-3.5v9L15 13';
const microphone = 'M12 3a3 3 0 0 0-3 3v5a3 3 0 0 0 6 0V6a3 3 0 0 0-3-3ZM5.5 11a6.5 6.5 0 0 0 13 0M12 17.5V21';
const handset =
  'M7.2 3.5c.6 0 1.1.4 1.3 1l1 3c.2.6 0 1.2-.4 1.6l-1.3 1a12 12 0 0 0 6.1 6.1l1-1.3c.4-.5 1-.6 1.6-.4l3 1c.6.2 1 .7 1 1.3v1.7a2 2 0 0 1-2.2 2A16.5 16.5 0 0 1 3.5 5.7a2 2 0 0 1 2-2.2Z';
const struckOut = 'M4 3.5l16 17';

const paths = {
  answer: handset,
  camera,
  cameraOff: `${camera}${struckOut}`,
  close: 'm5 5 14 14M19 5 5 19',
  microphone,
  microphoneOff: `${microphone}${struckOut}`,
  switchCamera: 'M4 11a8 8 0 0 1 14.5-3.7L20 9M20 4v5h-5M20 13a8 8 0 0 1-14.5 3.7L4 15M4 20v-5h5',
};
export type CallPictureName = keyof typeof paths | 'hangUp';

interface CallPictureProps {
  name: CallPictureName;
  size?: number;
  /** Of the disc below the picture. */
  ground?: string;
}

/** White on a coloured disc, which is twice as wide. */
export function CallPicture({ name, size = 28, ground = dark_blue._80 }: CallPictureProps) {
  const isLaid = name === 'hangUp'; // the handset lies on its cradle
  return (
    <View style={[styles.disc, { width: size * 2, height: size * 2, borderRadius: size, backgroundColor: ground }]}>
      <View style={isLaid && styles.laid}>
        <LineDrawing path={isLaid ? handset : paths[name]} size={size} color={Colors.white} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center' },
  laid: { transform: [{ rotate: '135deg' }] },
});
