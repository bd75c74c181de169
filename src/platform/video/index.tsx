import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { steerable } from '../steer';
import type { VideoComponent } from './types';

export type { VideoHandle, VideoProps } from './types';

/** The picture that was shown last, for steering. */
let current: HTMLVideoElement | null = null;

steerable('video', {
  jump(seconds: number) {
    if (current) current.currentTime = seconds;
  },
  end() {
    if (current) current.currentTime = current.duration;
  },
  fail: () => current?.dispatchEvent(new Event('error')),
});

export const Video: VideoComponent = function Video({ ref, ...props }) {
  const { address, paused, muted, style } = props;
  const element = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const video = element.current;
    current = video;
    return () => {
      if (current === video) current = null;
    };
  }, []);

  useEffect(() => {
    const video = element.current;
    if (paused) video?.pause();
    else video?.play().catch(() => {}); // refused, or interrupted by a pause: the controls still work
  }, [paused, address]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      const video = element.current;
      if (video?.duration) video.currentTime = Math.min(Math.max(seconds, 0), video.duration);
    },
  }));

  return (
    <View style={style}>
      <video
        ref={element}
        src={address}
        muted={muted}
        playsInline
        preload="auto"
        onLoadedMetadata={event => props.onLoad(event.currentTarget.duration)}
        onTimeUpdate={event => props.onProgress(event.currentTarget.currentTime)}
        onPause={({ currentTarget: { paused: stands, ended } }) => stands && !ended && !paused && props.onInterrupted()}
        onEnded={() => props.onEnd()}
        onError={event => props.onError({ code: event.currentTarget.error?.code, message: event.currentTarget.error?.message })}
        style={{ width: '100%', height: '100%', objectFit: 'contain' }}
      />
    </View>
  );
};
