import { Image } from 'expo-image';
import { useWindowDimensions } from 'react-native';

import { blue } from '../tokens/colors';

const highest = 320;

/** A drawing across the top of a page. On wide windows its ground goes on at both sides. */
export function WidePicture({ source }: { source: number }) {
  const { width } = useWindowDimensions();
  const height = Math.min(width * 0.56, highest);
  return <Image source={source} contentFit="contain" aria-hidden style={{ width: '100%', height, backgroundColor: blue._10 }} />;
}
