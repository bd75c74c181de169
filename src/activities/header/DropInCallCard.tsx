import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useActiveTherapistQuery } from '@/core/treatment/activeTherapist';
import { isUserAwaitingPhysicalExamination } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { MessagesLink } from '@/design-system/appointments/MessagesLink';
import { Avatar } from '@/design-system/content/Avatar';
import { Divider } from '@/design-system/layout/Divider';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { useDropInCallStatus } from '@/onboarding/queries';

export interface DropInCallCardProps {
  /** How far the call had come when Today opened. */
  initialState?: string;
  onGoToMessages: () => void;
  /** Called once the call is over and Today is in front, and again each time that Today comes back, until `onDone` has been called. */
  onComplete: (onDone: () => void) => void;
  /** The patient's appointment, if there is one: it takes the place of a call that comes no more. */
  children: ReactNode;
}

/** Tells of the first call: that it comes within minutes, or that it could not come. */
export default function DropInCallCard({ initialState, onGoToMessages, onComplete, children }: DropInCallCardProps) {
  const isChatClosed = isUserAwaitingPhysicalExamination(useUser());
  const { data: therapist } = useActiveTherapistQuery();
  const isFocused = useIsFocused();
  const [isHidden, setIsHidden] = useState(false);
  const isDone = useRef(false);
  const mayCome = initialState === 'claimed' || initialState === 'in_review';
  const { status } = useDropInCallStatus({ enabled: mayCome, follows: true });
  const state = status ? status.session?.state : initialState;
  const hasEnded = status?.session === null;

  // Not over what the patient is reading: once Today is in front again.
  const complete = useEffectEvent(() => {
    if (!isDone.current) onComplete(() => (isDone.current = true));
  });
  useEffect(() => {
    if (hasEnded && isFocused) complete();
  }, [hasEnded, isFocused]);

  if (children && state !== 'claimed' && state !== 'in_review') return children;
  if (isHidden || state === undefined || state === 'completed') return null;
  const isCanceled = state === 'canceled';
  const cancelledText = isChatClosed ? 'TRANSLATION.DROPIN.CARD.CANCELED_BEFORE_EXAMINATION' : 'TRANSLATION.DROPIN.CARD.CANCELED';
  const name = therapist?.first_name ?? '';

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Avatar appearance="small" avatarUrl={therapist?.avatars?.small} fullName={`${name} ${therapist?.last_name ?? ''}`} />
        <View style={styles.words}>
          <BodyBold translate="TRANSLATION.DROPIN.CARD.HEADER" color={dark_blue._90} />
          {!isCanceled && <BodySmall translate="TRANSLATION.DROPIN.CARD.INFO" color={dark_blue._60} />}
        </View>
      </View>
      <Divider style={styles.divider} />
      <BodySmall translate={isCanceled ? cancelledText : 'TRANSLATION.DROPIN.CARD.BODY'} translateParams={{ name }} color={dark_blue._60} />
      {isCanceled && !isChatClosed && (
        <MessagesLink
          onPress={() => {
            setIsHidden(true);
            onGoToMessages();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, paddingHorizontal: SpacingScale.md, paddingVertical: SpacingScale.sm2, backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm2 },
  words: { flex: 1 },
  divider: { marginTop: SpacingScale.sm2, marginBottom: SpacingScale.sm, marginHorizontal: 0, backgroundColor: blue._30 },
});
