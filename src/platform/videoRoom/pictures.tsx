import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

const fill = { width: '100%', height: '100%', objectFit: 'cover' } as const;

export const Film = ({ address, style }: { address: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.frame, style]}>
    <video src={address} autoPlay loop muted playsInline style={fill} />
  </View>
);

function show(element: HTMLVideoElement | null, stream: MediaStream) {
  if (element && element.srcObject !== stream) element.srcObject = stream;
}

export const CameraPicture = ({ stream, style }: { stream: MediaStream; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.frame, style]}>
    <video ref={element => show(element, stream)} autoPlay muted playsInline style={fill} />
  </View>
);

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
