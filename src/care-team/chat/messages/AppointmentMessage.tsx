import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { go } from '@/core/navigation/go';
import { useUser } from '@/core/user/useUser';
import { getPurposeString } from '@/design-system/appointments/appointmentPurpose';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Glyph } from '@/design-system/icons/Glyph';
import { blue, Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { Caption } from '@/design-system/typography/Caption';
import { Subtitle } from '@/design-system/typography/Subtitle';
import { useDates } from '@/localisation/useDates';

import type { ShownMessage } from '../daySections';
import type { ChatAppointment, MessageOf } from '../message';
import { MessageHeader } from './MessageHeader';
import { MessageIcon } from './MessageIcon';

/** Tells of a booked call, and leads to how to get ready for it. */
export function AppointmentMessage({ message }: { message: ShownMessage & MessageOf<'appointment'> }) {
  const navigation = useNavigation();
  const user = useUser();
  const dates = useDates();
  const { appointment } = message.included;
  const { medium, start_time, end_time } = appointment;

  return (
    <>
      {message.isFirstInGroup && <MessageHeader from={message.from} />}
      <AppointmentTopArea appointment={appointment} />
      {message.from.id !== user.id && (
        <>
          <Body
            translate="TRANSLATION.MEETING.MESSAGE_BODY"
            translateParams={{
              name: user.preferred_name || user.first_name,
              startTime: dates.localizedDateFormatHM(start_time),
              endTime: dates.localizedDateFormatHM(end_time),
              appointmentDay: dates.localizedDateFormatDM(start_time),
            }}
            style={styles.paragraph}
          />
          <Body translate="TRANSLATION.MEETING.GUIDE" style={styles.paragraph} />
          <KeyboardDismissingPressable
            role="link"
            onPress={() => go(navigation, 'CallPreparationGuidelinesTop', { callType: medium })}
            style={({ pressed }) => [styles.guide, pressed && styles.pressed]}
          >
            <BodyBold translate="TRANSLATION.MEETING.GUIDE_LINK" color={Colors.strongBlue} style={styles.words} />
            <Glyph name="arrowRight" size={16} color={Colors.strongBlue} />
          </KeyboardDismissingPressable>
        </>
      )}
    </>
  );
}

function AppointmentTopArea({ appointment }: { appointment: ChatAppointment }) {
  const { medium, purpose, start_time, end_time } = appointment;
  const dates = useDates();
  const isVideo = medium === 'video';
  return (
    <View style={styles.card}>
      <View>
        <Caption translate="TRANSLATION.MEETING.BOOKING" />
        <Subtitle translate={getPurposeString(purpose)} />
      </View>
      <View style={styles.facts}>
        <View style={styles.row}>
          <MessageIcon name={isVideo ? 'video' : 'voice'} />
          <BodySmall translate={isVideo ? 'TRANSLATION.MEETING.MEDIUM.VIDEO' : 'TRANSLATION.MEETING.MEDIUM.VOICE'} style={styles.words} />
        </View>
        <View style={styles.row}>
          <MessageIcon name="time" />
          <BodySmall style={styles.words}>
            {`${dates.localizedDateFormatHM(start_time)} - ${dates.localizedDateFormatHM(end_time)}`}
          </BodySmall>
        </View>
        <View style={styles.row}>
          <MessageIcon name="day" />
          <BodySmall style={styles.words}>{dates.localizedDateFormatDM(start_time)}</BodySmall>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingScale.sm, padding: SpacingScale.sm2, borderRadius: 16, backgroundColor: blue._15 },
  facts: { gap: SpacingScale.sm, padding: SpacingScale.sm2, borderRadius: 12, backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm },
  words: { flexShrink: 1 },
  paragraph: { marginTop: SpacingScale.sm2 },
  guide: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: SpacingScale.sm, minHeight: 44 },
  pressed: { opacity: 0.6 },
});
