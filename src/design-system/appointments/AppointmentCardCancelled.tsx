import { StyleSheet, View } from 'react-native';

import { isUserAwaitingPhysicalExamination } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';

import { Divider } from '../layout/Divider';
import { blue, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodyBold } from '../typography/BodyBold';
import { BodySmall } from '../typography/BodySmall';
import { MessagesLink } from './MessagesLink';

/** Confirms that an appointment is cancelled, and leads to the physiotherapist for a new one. */
export function AppointmentCardCancelled({ onGoToMessages }: { onGoToMessages: () => void }) {
  const isChatClosed = isUserAwaitingPhysicalExamination(useUser());
  return (
    <View style={styles.card}>
      <BodyBold translate="TRANSLATION.UPCOMING_APPOINTMENT.CANCELLED_APPOINTMENT.TITLE" />
      <Divider style={styles.divider} />
      <BodySmall
        translate={
          isChatClosed
            ? 'TRANSLATION.UPCOMING_APPOINTMENT.CANCELLED_APPOINTMENT.BODY_BEFORE_EXAMINATION'
            : 'TRANSLATION.UPCOMING_APPOINTMENT.CANCELLED_APPOINTMENT.BODY'
        }
        color={dark_blue._70}
      />
      {!isChatClosed && <MessagesLink onPress={onGoToMessages} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SpacingScale.sm,
    marginBottom: SpacingScale.md,
    padding: SpacingScale.md,
    paddingBottom: SpacingScale.xsm,
    borderRadius: 16,
    backgroundColor: blue._15,
  },
  divider: { marginVertical: SpacingScale.xsm, marginHorizontal: 0, backgroundColor: blue._30 },
});
