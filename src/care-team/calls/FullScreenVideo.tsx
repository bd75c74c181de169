import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { Avatar } from '@/design-system/content/Avatar';
import { Fade } from '@/design-system/content/Fade';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { RemoteVideo, type ParticipantVideoTrack } from '@/platform/videoRoom';

import { CallContent } from './CallContent';
import { CallPicture } from './CallPicture';

interface FullScreenVideoProps {
  callerName: string;
  callerAudioEnabled: boolean;
  callerAvatarUrl?: string | null;
  /** Comes a little after the call is connected. */
  callerVideoTrack?: ParticipantVideoTrack;
}

/** The physiotherapist's picture, or why there is none. */
export function FullScreenVideo({ callerName, callerAudioEnabled, callerAvatarUrl, callerVideoTrack }: FullScreenVideoProps) {
  if (!callerVideoTrack) return <ActivityIndicator size="large" variant="light" style={styles.area} />;
  if (!callerVideoTrack.enabled) {
    return (
      <CallContent>
        {callerAvatarUrl && <Avatar appearance="giant" avatarUrl={callerAvatarUrl} fullName={callerName} style={styles.caller} />}
        <CallPicture name="cameraOff" />
        <BodyBold
          translate="TRANSLATION.VIDEO_CALL.DISABLED_CAMERA"
          translateParams={{ callerName }}
          color={Colors.white}
          style={styles.centred}
        />
      </CallContent>
    );
  }
  const { participantSid, videoTrackSid } = callerVideoTrack;
  return (
    <View style={styles.area}>
      <RemoteVideo key={videoTrackSid} participantSid={participantSid} videoTrackSid={videoTrackSid} style={styles.area} />
      {!callerAudioEnabled && <MicrophoneNotice callerName={callerName} />}
    </View>
  );
}

const fadeTime = 500;
const noticeTime = 2000;

/** Comes when the caller switches the microphone off, and goes by itself. */
function MicrophoneNotice({ callerName }: Pick<FullScreenVideoProps, 'callerName'>) {
  const [isVisible, setIsVisible] = useState(true);
  useEffect(() => {
    const timer = setTimeout(setIsVisible, fadeTime + noticeTime, false);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View role="status" aria-live="polite" style={[styles.area, styles.notice]}>
      <Fade visible={isVisible} duration={fadeTime} style={styles.plate}>
        <CallPicture name="microphoneOff" />
        <BodyBold
          translate="TRANSLATION.VIDEO_CALL.DISABLED_MICROPHONE"
          translateParams={{ callerName }}
          color={Colors.white}
          style={styles.centred}
        />
      </Fade>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { ...StyleSheet.absoluteFill },
  notice: { alignItems: 'center', justifyContent: 'center', gap: SpacingScale.md, padding: SpacingScale.lg },
  plate: { alignItems: 'center', gap: SpacingScale.md, padding: SpacingScale.lg, borderRadius: 20, backgroundColor: `${Colors.black}99` },
  caller: { width: 150, height: 150, borderRadius: 75, borderWidth: 2, borderColor: Colors.white },
  centred: { textAlign: 'center' },
});
