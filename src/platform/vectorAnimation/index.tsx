import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef, type ReactElement } from 'react';
import { View } from 'react-native';

import type { VectorAnimationProps } from './types';

/** The value at this moment; the toolkit's types do not show how to read it. */
const valueOf = (progress: object) => (progress as { __getValue(): number }).__getValue();

let isPlayerThere = false;

/** Drive `progress` by script: `useNativeDriver: Platform.OS !== 'web'`. */
export function VectorAnimation({ source, progress, loop = false, style, testID }: VectorAnimationProps): ReactElement {
  const frame = useRef<HTMLDivElement>(null);

  useEffect(() => {
    let animation: AnimationItem | undefined;
    let left = false;
    const show = (value: number) => {
      if (animation) animation.goToAndStop(Math.min(Math.max(value, 0), 1) * (animation.totalFrames - 1), true);
    };
    const listener = progress?.addListener(({ value }: { value: number }) => show(value));

    async function start() {
      // Most spinners are gone by then. On a slow line, fetching the player would hold up what the spinner waits for.
      if (loop && !isPlayerThere) await new Promise(done => setTimeout(done, 2000));
      if (left) return;
      const { default: lottie } = await import('lottie-web/build/player/lottie_light');
      isPlayerThere = true;
      if (left || !frame.current) return;
      // The player writes into its input.
      const animationData: unknown = structuredClone(source);
      animation = lottie.loadAnimation({ container: frame.current, renderer: 'svg', loop, autoplay: !progress, animationData });
      if (progress) show(valueOf(progress));
    }
    start().catch(() => {}); // without the player the place stays empty, and the screen works

    return () => {
      left = true;
      if (listener !== undefined) progress?.removeListener(listener);
      animation?.destroy();
    };
  }, [source, progress, loop]);

  return (
    <View style={style} testID={testID}>
      <div ref={frame} aria-hidden style={{ width: '100%', height: '100%' }} />
    </View>
  );
}
