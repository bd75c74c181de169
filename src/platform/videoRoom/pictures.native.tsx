import { useVideoPlayer, VideoView } from 'expo-video';
import type { StyleProp, ViewStyle } from 'react-native';

export function Film({ address, style }: { address: string; style?: StyleProp<ViewStyle> }) {
  const player = useVideoPlayer(address, made => {
    made.loop = true;
    made.muted = true;
    made.play();
  });
  return <VideoView player={player} nativeControls={false} contentFit="cover" style={style} />;
}

/** Phones have no streams of the browser's kind. */
export const CameraPicture = () => null;
