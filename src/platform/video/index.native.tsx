import { useVideoPlayer, VideoView, type VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle } from 'react';

import type { VideoComponent } from './types';

const moveTo = (player: VideoPlayer, seconds: number) => {
  if (player.duration > 0) player.currentTime = Math.min(Math.max(seconds, 0), player.duration);
};
const mute = (player: VideoPlayer, muted: boolean) => {
  player.muted = muted;
};

/** Milliseconds until a stop counts as an interruption: the film also stops for a moment after each jump. */
const settling = 1000;

export const Video: VideoComponent = function Video({ ref, ...props }) {
  const { address, paused, muted, style } = props;
  const player = useVideoPlayer(address, made => {
    made.loop = false;
    made.timeUpdateEventInterval = 0.2;
  });

  useImperativeHandle(ref, () => ({ seek: seconds => moveTo(player, seconds) }));

  const loaded = useEffectEvent((seconds: number) => props.onLoad(seconds));
  const progressed = useEffectEvent((seconds: number) => props.onProgress(seconds));
  const ended = useEffectEvent(() => props.onEnd());
  const failed = useEffectEvent((message?: string) => props.onError({ message }));
  const stopped = useEffectEvent(() => {
    if (!paused && !player.playing && player.status === 'readyToPlay') props.onInterrupted();
  });

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const subscriptions = [
      player.addListener('sourceLoad', ({ duration }) => {
        if (player.status !== 'error') loaded(duration); // iPhones also send this event for a film that could not be fetched
      }),
      player.addListener('timeUpdate', ({ currentTime }) => progressed(currentTime)),
      player.addListener('playToEnd', () => ended()),
      player.addListener('statusChange', ({ status, error }) => {
        if (status === 'error') failed(error?.message);
      }),
      player.addListener('playingChange', ({ isPlaying }) => {
        clearTimeout(timer);
        if (!isPlaying) timer = setTimeout(() => stopped(), settling);
      }),
    ];
    return () => {
      clearTimeout(timer);
      subscriptions.forEach(subscription => subscription.remove());
    };
  }, [player]);

  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);

  useEffect(() => {
    mute(player, muted);
  }, [player, muted]);

  return <VideoView player={player} nativeControls={false} allowsVideoFrameAnalysis={false} contentFit="contain" style={style} />;
};
