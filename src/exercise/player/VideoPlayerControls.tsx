import { useEffect, useEffectEvent, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useWhileOpen } from '@/core/useWhileOpen';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { forgetTap } from '@/design-system/buttons/secondTap';
import { Fade } from '@/design-system/content/Fade';
import { allEdges, SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import type { TranslationKey } from '@/localisation/textKeys';
import { useTranslate } from '@/localisation/useTranslate';
import { takeFocus } from '@/platform/focus';

import { PlayerPicture, type PlayerPictureName } from './PlayerPicture';
import { ProgressBar } from './ProgressBar';
import { showsControls, useVideo } from './videoContext';

interface ControlProps {
  label: TranslationKey;
  picture: PlayerPictureName;
  size: number;
  width: number;
  onPress: () => void;
  ref?: Ref<View>;
}

function Control({ label, picture, size, width, onPress, ref }: ControlProps) {
  const translate = useTranslate();
  return (
    <KeyboardDismissingPressable
      ref={ref}
      aria-label={translate(label)}
      onPress={onPress}
      style={[styles.control, { width, height: width }]}
    >
      <PlayerPicture name={picture} size={size} />
    </KeyboardDismissingPressable>
  );
}

const FullscreenButton = ({ fullscreen, onPress }: { fullscreen: boolean; onPress: () => void }) => (
  <Control
    label={fullscreen ? 'TRANSLATION.PLAYER.LEAVE_FULLSCREEN' : 'TRANSLATION.PLAYER.ENTER_FULLSCREEN'}
    picture={fullscreen ? 'leaveFullscreen' : 'enterFullscreen'}
    size={24}
    width={50}
    onPress={onPress}
  />
);

/** The way out of full screen beside the still picture, which hides the other controls. */
export const FullscreenExit = ({ onPress }: { onPress: () => void }) => (
  <SafeAreaView edges={allEdges} style={[styles.layer, styles.exit]}>
    <View style={styles.disc}>
      <FullscreenButton fullscreen onPress={onPress} />
    </View>
  </SafeAreaView>
);

/** Hides the controls two seconds after their last use, unless the patient could not bring them back by a touch. */
function useHideTimer(hide: () => void, isNeeded: () => Promise<boolean>) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  function stop() {
    clearTimeout(timer.current);
    timer.current = undefined;
  }
  function restart() {
    stop();
    const current = setTimeout(async () => {
      const stays = await isNeeded();
      if (timer.current !== current) return; // stopped meanwhile
      if (stays) restart();
      else hide();
    }, 2000);
    timer.current = current;
  }
  useEffect(() => stop, []);
  return { stop, restart };
}

/** The controls over a film. While it plays, a touch brings them up. */
export function VideoPlayerControls() {
  const translate = useTranslate();
  const video = useVideo();
  const isNeeded = async () => (await video?.isWithoutPointer()) ?? false;
  const hiding = useHideTimer(() => video?.touch(false), isNeeded);
  const whileOpen = useWhileOpen();
  const [takesFocus, setTakesFocus] = useState(false);

  const askAtStart = useEffectEvent(isNeeded);
  const showAtStart = useEffectEvent(() => {
    setTakesFocus(true);
    video?.touch(true);
    hiding.restart();
  });
  useEffect(() => void whileOpen(askAtStart()).then(needed => needed && showAtStart()), [whileOpen]);
  if (!video) return null;

  const { paused, muted, fullscreen } = video;
  /** Using a control keeps all of them in view for a while. */
  const using = (action: () => void) => () => {
    hiding.restart();
    video.touch(true);
    action();
  };
  function pause() {
    hiding.stop();
    video?.pause(true);
  }
  function startScrubbing() {
    hiding.stop();
    video?.scrub(true);
  }

  return (
    <View style={styles.layer}>
      <KeyboardDismissingPressable
        testID="videoControlsToggle"
        aria-label={translate('TRANSLATION.PLAYER.CONTROLS')}
        onPress={using(() => {
          video.touch(!video.touched);
          forgetTap(); // a quick second tap is to press Pause, not to count as a slip
        })}
        style={StyleSheet.absoluteFill}
      />
      <Fade visible={showsControls(video)} duration={300} style={styles.layer}>
        <View style={styles.dim} />
        <SafeAreaView edges={fullscreen ? allEdges : []} style={styles.rows}>
          <View style={styles.row} />
          <View style={[styles.row, styles.middle]}>
            <Control label="TRANSLATION.PLAYER.BACK" picture="back" size={36} width={60} onPress={using(video.back)} />
            {paused ? (
              <Control label="TRANSLATION.PLAYER.PLAY" picture="play" size={48} width={100} onPress={using(() => video.pause(false))} />
            ) : (
              <Control
                ref={takesFocus ? takeFocus : undefined}
                label="TRANSLATION.PLAYER.PAUSE"
                picture="pause"
                size={48}
                width={100}
                onPress={pause}
              />
            )}
            <Control label="TRANSLATION.PLAYER.FORWARD" picture="forward" size={36} width={60} onPress={using(video.forward)} />
          </View>
          <View style={styles.bottom}>
            <View style={styles.bar}>
              <FullscreenButton fullscreen={fullscreen} onPress={using(video.toggleFullscreen)} />
              <ProgressBar
                progress={Number.isNaN(video.progress) ? 0 : video.progress}
                duration={video.duration}
                onScrubStart={startScrubbing}
                onScrub={fraction => using(() => video.seek(fraction))()}
                onScrubEnd={() => video.scrub(false)}
              />
              <Control
                label={muted ? 'TRANSLATION.PLAYER.UNMUTE' : 'TRANSLATION.PLAYER.MUTE'}
                picture={muted ? 'muted' : 'sound'}
                size={24}
                width={50}
                onPress={using(() => video.mute(!muted))}
              />
            </View>
          </View>
        </SafeAreaView>
      </Fade>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: Colors.black, opacity: 0.25, pointerEvents: 'none' },
  rows: { flex: 1, pointerEvents: 'box-none' },
  row: { flex: 1, flexDirection: 'row', pointerEvents: 'box-none' },
  middle: { alignItems: 'center', justifyContent: 'space-evenly' },
  bottom: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: SpacingScale.xsm },
  control: { flexShrink: 1, alignItems: 'center', justifyContent: 'center' }, // a phone that enlarges all is too narrow for them
  exit: { alignItems: 'flex-start', justifyContent: 'flex-end', paddingHorizontal: SpacingScale.xsm },
  disc: { borderRadius: 25, backgroundColor: `${Colors.black}5E` },
});
