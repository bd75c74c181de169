import { useEffect, useState } from 'react';
import { StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { reportError } from '@/core/telemetry/trace';
import { Fade } from '@/design-system/content/Fade';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { fontFamilyByWeight } from '@/design-system/typography/fonts';

import { nextCue, parseCaption, type CaptionCue, type CaptionFile, type HeldCue } from './captions';
import { showsControls, useVideo } from './videoContext';

/** The film plays on without captions when they can't be had. */
function useCaptions(url: string) {
  const [file, setFile] = useState<CaptionFile>();

  useEffect(() => {
    let left = false;
    parseCaption(url).then(
      parsed => left || setFile(parsed),
      (error: unknown) => reportError(error, 'warn'),
    );
    return () => {
      left = true;
    };
  }, [url]);

  return file;
}

function heightOf({ snapToLines, lineAlign, linePosition }: CaptionCue): ViewStyle {
  if (snapToLines) return { bottom: 0 };
  return lineAlign === 'start' ? { top: `${linePosition}%` } : { bottom: `${100 - linePosition}%` };
}

/** Shows what is said in the film. */
export function CaptionOverlay({ url, isFullScreen }: { url: string; isFullScreen: boolean }) {
  const video = useVideo();
  const file = useCaptions(url);
  const { width } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [held, setHeld] = useState<HeldCue>({ shown: false });

  const current = video && file ? nextCue(held, file.cues, video.progress * video.duration) : held;
  if (current !== held) setHeld(current);

  const { cue, shown } = current;
  if (!video || !cue) return null;
  return (
    <View style={[styles.picture, showsControls(video) && styles.aboveControls]}>
      <View style={[styles.place, heightOf(cue)]}>
        <Fade visible={shown} duration={400}>
          <View
            style={[
              styles.box,
              isFullScreen
                ? { marginHorizontal: SpacingScale.xxl, marginBottom: insets.bottom }
                : { marginHorizontal: SpacingScale.xsm, marginBottom: SpacingScale.xsm },
            ]}
          >
            <Text style={[styles.text, { fontSize: Math.min((14 * width) / 350, 24), maxWidth: (width * cue.size) / 100 }]}>
              {cue.text}
            </Text>
          </View>
        </Fade>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  // The progress bar lies below.
  aboveControls: { bottom: 36 },
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  box: { padding: SpacingScale.xsm, borderRadius: 8, backgroundColor: '#00000055' },
  text: { color: Colors.white, fontFamily: fontFamilyByWeight[500], textAlign: 'center' },
});
