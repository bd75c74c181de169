import { createElement, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

type Shape = { children?: ReactNode; style?: StyleProp<ViewStyle>; testID?: string; [attribute: string]: unknown };

/** A browser draws vector pictures itself: the phone package's own browser half is many times larger. */
const shape = (tag: 'svg' | 'path' | 'circle' | 'rect' | 'g' | 'defs' | 'linearGradient' | 'stop' | 'clipPath' | 'text') =>
  function Vector({ style, testID, rotation, originX = 0, originY = 0, ...attributes }: Shape) {
    const transform = rotation === undefined ? undefined : `rotate(${Number(rotation)} ${Number(originX)} ${Number(originY)})`;
    return createElement(tag, {
      ...attributes,
      ...(transform && { transform }),
      'data-testid': testID,
      style: StyleSheet.flatten(style) as ComponentProps<'svg'>['style'],
    });
  };

export const Svg = shape('svg');
export const Path = shape('path');
export const Circle = shape('circle');
export const Rect = shape('rect');
export const G = shape('g');
export const Defs = shape('defs');
export const LinearGradient = shape('linearGradient');
export const Stop = shape('stop');
export const ClipPath = shape('clipPath');
export const Text = shape('text');
export default Svg;
