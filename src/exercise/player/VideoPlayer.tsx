import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAppState } from '@/core/device/useAppState';
import { WrappedError } from '@/core/errors';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError, trace } from '@/core/telemetry/trace';
import { useNativeDriver } from '@/design-system/content/animationDriver';
import { Colors } from '@/design-system/tokens/colors';
import { isWithoutPointer, takeFocus } from '@/platform/focus';
import { covered } from '@/platform/topLayer/covered';
import { Video, type VideoHandle } from '@/platform/video';

import { CaptionOverlay } from './CaptionOverlay';
import { VideoContext } from './videoContext';
import { FullscreenExit, VideoPlayerControls } from './VideoPlayerControls';
import { VideoThumbnail } from './VideoThumbnail';

export class VideoPlayerError extends WrappedError {
  constructor(message: string, cause: unknown) {
    super('VideoPlayerError', message, cause);
  }
}

interface VideoPlayerProps {
  videoUrl?: string;
  /** Empty: no picture. */
  thumbnailUrl: string;
  captionUrl?: string;
  /** The screen enlarges the player, which only offers the button. */
  fullscreen: boolean;
  toggleFullscreen: () => void;
  /** Names the film in error reports. */
  videoId: number;
  /** Sent with each start. */
  analyticsParams: Record<string, unknown>;
  style?: StyleProp<ViewStyle>;
}

const jump = 5;

/** A film with the app's own controls. Until the patient presses play, only its still picture is fetched. */
export function VideoPlayer({
  videoUrl = '',
  thumbnailUrl,
  captionUrl,
  fullscreen,
  toggleFullscreen,
  videoId,
  analyticsParams,
  style,
}: VideoPlayerProps) {
  const box = useRef<View>(null);
  const video = useRef<VideoHandle>(null);
  const errorReported = useRef(false);
  const draggedTo = useRef(0);
  const [started, setStarted] = useState(false);
  const [paused, setPaused] = useState(false);
  const [touched, setTouched] = useState(false);
  const [scrubbing, setScrubbing] = useState(false);
  const [muted, setMuted] = useState(false);
  const [duration, setDuration] = useState<number>();
  const [position, setPosition] = useState(0);
  const [thumbnailShown, setThumbnailShown] = useState(true);
  const [thumbnailOpacity] = useState(() => new Animated.Value(1));
  /** The controls disappear when the film ends. Patients who use a keyboard or screen reader then get the focus on Play. */
  const [leadsToPlay, setLeadsToPlay] = useState(false);
  const isLoaded = duration !== undefined;

  // After any interruption the film stays paused until the patient presses Play.
  const interrupt = useCallback(() => setPaused(true), []);
  useFocusEffect(useCallback(() => interrupt, [interrupt]));
  useAppState(isActive => isActive || interrupt());
  useEffect(() => covered.add(interrupt), [interrupt]);

  function hideThumbnail() {
    Animated.timing(thumbnailOpacity, { toValue: 0, delay: 300, duration: 500, useNativeDriver }).start(({ finished }) => {
      if (finished) setThumbnailShown(false);
    });
  }

  function start() {
    setLeadsToPlay(false);
    setPaused(false);
    setStarted(true);
    if (isLoaded) hideThumbnail();
    analytics.track(AnalyticEvents.ACTIVITY.VIDEO_STARTED, analyticsParams);
  }

  function loaded(seconds: number) {
    trace('VideoPlayer', 'onLoad', 'info');
    setDuration(seconds);
    if (position > 0) video.current?.seek(position); // where it broke off
    hideThumbnail();
  }

  /** The still picture takes the film's place, with its Play button. */
  function stop() {
    void controls.isWithoutPointer().then(setLeadsToPlay);
    thumbnailOpacity.stopAnimation();
    thumbnailOpacity.setValue(1);
    setThumbnailShown(true);
    setStarted(false);
    setTouched(false);
  }

  function ended() {
    stop();
    setPosition(0);
    video.current?.seek(0);
  }

  function scrub(dragging: boolean) {
    setScrubbing(dragging);
    if (dragging) draggedTo.current = 0;
    else if (draggedTo.current >= 1) ended(); // a film that is played at its end begins anew
  }

  function failed(detail: Record<string, unknown>) {
    // `Video` cannot go on after an error. The next press on Play fetches the film again, and begins where it broke off.
    stop();
    setScrubbing(false);
    setDuration(undefined);
    if (errorReported.current) return;
    errorReported.current = true;
    reportError(new VideoPlayerError(`video error, id '${videoId}', url '${videoUrl}'`, JSON.stringify(detail)), 'warn');
  }

  const controls = {
    paused,
    touched,
    scrubbing,
    muted,
    fullscreen,
    progress: position / (duration ?? 0),
    duration: duration ?? 0,
    pause: setPaused,
    touch: setTouched,
    scrub,
    mute: setMuted,
    toggleFullscreen,
    isWithoutPointer: async () => box.current !== null && isWithoutPointer(box.current),
    forward: () => video.current?.seek(position + jump),
    back: () => video.current?.seek(position - jump),
    seek(fraction: number) {
      draggedTo.current = fraction;
      video.current?.seek(fraction * (duration ?? 0));
    },
  };

  return (
    <VideoContext value={controls}>
      <View ref={box} style={[styles.box, style]}>
        {(started || isLoaded) && (
          <Video
            ref={video}
            address={videoUrl}
            paused={!started || paused || scrubbing}
            muted={muted}
            onLoad={loaded}
            onProgress={seconds => isLoaded && setPosition(seconds)} // phones report the beginning while they load
            onEnd={() => scrubbing || ended()} // a finger at the end may still go back
            onInterrupted={interrupt}
            onError={failed}
            style={styles.layer}
          />
        )}
        {started && isLoaded && (
          <>
            {captionUrl && <CaptionOverlay url={captionUrl} isFullScreen={fullscreen} />}
            <VideoPlayerControls />
          </>
        )}
        {thumbnailShown && (
          <Animated.View style={[styles.layer, { opacity: thumbnailOpacity }]}>
            <VideoThumbnail ref={leadsToPlay ? takeFocus : undefined} url={thumbnailUrl} loading={started} onPress={start} />
          </Animated.View>
        )}
        {fullscreen && thumbnailShown && <FullscreenExit onPress={toggleFullscreen} />}
      </View>
    </VideoContext>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: Colors.black },
  layer: StyleSheet.absoluteFill,
});
