import type { ImageContentPosition, ImageProps } from 'expo-image';
import type { CSSProperties } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

type Props = Pick<
  ImageProps,
  'source' | 'contentFit' | 'contentPosition' | 'style' | 'alt' | 'testID' | 'onLoad' | 'onError' | 'aria-hidden' | 'aria-label' | 'role'
>;

const addressOf = (source: unknown): string | undefined => {
  if (typeof source === 'string') return source;
  return typeof source === 'object' && source !== null && 'uri' in source ? String(source.uri) : undefined;
};

/** "top right" stands as it is; sides are lengths from the edge. */
function positionOf(position: ImageContentPosition = 'center'): string {
  if (typeof position === 'string') return position;
  return Object.entries(position)
    .map(([side, distance]) => `${side} ${typeof distance === 'number' ? `${distance}px` : String(distance)}`)
    .join(' ');
}

/** A picture in a browser: the phone package's own browser half brings placeholders and transitions that the app does not use. */
export function Image({
  source,
  contentFit = 'cover',
  contentPosition,
  alt = '',
  onLoad,
  onError,
  style,
  'aria-label': label,
  ...view
}: Props) {
  const address = addressOf(source);
  const fitted: CSSProperties = {
    position: 'absolute',
    inset: 0,
    width: '100%',
    height: '100%',
    objectFit: contentFit,
    objectPosition: positionOf(contentPosition),
  };
  return (
    <View {...view} style={[{ overflow: 'hidden' }, style as StyleProp<ViewStyle>]}>
      {address && (
        <img
          key={address}
          src={address}
          alt={label ?? alt}
          draggable={false}
          style={fitted}
          onLoad={({ currentTarget: { naturalWidth: width, naturalHeight: height } }) =>
            onLoad?.({ cacheType: 'none', source: { url: address, width, height, mediaType: null } })
          }
          onError={() => onError?.({ error: `no picture at ${address}` })}
        />
      )}
    </View>
  );
}
