import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { Appointment } from '@/core/appointments/appointment';
import { go } from '@/core/navigation/go';
import { useDates } from '@/localisation/useDates';

import { KeyboardDismissingPressable } from '../buttons/KeyboardDismissingPressable';
import { Avatar } from '../content/Avatar';
import { Glyph } from '../icons/Glyph';
import { blue, Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodyBold } from '../typography/BodyBold';
import { BodySmall } from '../typography/BodySmall';
import { BodySmallBold } from '../typography/BodySmallBold';
import { getPurposeString } from './appointmentPurpose';

interface AppointmentCardProps {
  appointment?: Appointment;
  /** Also shows where the visit is, or how to get ready for the call. */
  expanded?: boolean;
  displayAvatar?: boolean;
  /** Stands in place of the three dots. */
  icon?: ReactNode;
  isPreviousAppointment?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One appointment: with whom, what and when. */
export function AppointmentCard(props: AppointmentCardProps) {
  const { appointment, expanded = false, displayAvatar = true, icon, isPreviousAppointment = false, style } = props;
  const navigation = useNavigation();
  const dates = useDates();
  if (!appointment) return null;

  const { mode, medium, address, start_time, end_time } = appointment;
  const hasService = Boolean(appointment.health_care_provider_service_id);

  return (
    <View style={[styles.card, style]}>
      <KeyboardDismissingPressable
        testID="appointmentCard"
        onPress={() => go(navigation, 'AppointmentDetails', { appointment, isPreviousAppointment })}
        style={({ pressed }) => [styles.main, pressed && styles.pressed]}
      >
        <View style={styles.row}>
          {displayAvatar && (
            <Avatar
              appearance="medium"
              avatarUrl={appointment.health_care_professional_avatar?.small}
              fullName={appointment.health_care_professional_full_name}
            />
          )}
          <View style={styles.words}>
            {hasService ? (
              <BodyBold>{appointment.health_care_service_name}</BodyBold>
            ) : (
              <BodyBold translate={getPurposeString(appointment.purpose)} />
            )}
            <View style={styles.time}>
              <BodySmall style={styles.capitals}>{`${dates.localizedDateFormatDM(start_time)} `}</BodySmall>
              <BodySmall>{`${dates.localizedDateFormatHM(start_time)}-${dates.localizedDateFormatHM(end_time)}`}</BodySmall>
            </View>
          </View>
          {icon ?? <Glyph name="ellipsis" size={25} color={blue._100} />}
        </View>
        {expanded && mode === 'physical' && (
          <View style={styles.place}>
            <Glyph name="pin" size={20} color={blue._100} />
            <BodySmall style={styles.words}>{address}</BodySmall>
          </View>
        )}
      </KeyboardDismissingPressable>
      {expanded && mode === 'digital' && (
        <KeyboardDismissingPressable
          role="link"
          onPress={() => go(navigation, 'CallPreparationGuidelinesTop', { callType: medium })}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <BodySmallBold translate="TRANSLATION.MEETING.UPCOMING.GUIDE_LINK" color={blue._100} style={styles.words} />
          <Glyph name="arrowRight" size={16} color={blue._100} />
        </KeyboardDismissingPressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: SpacingScale.md, borderRadius: 16, backgroundColor: blue._15 },
  main: { padding: SpacingScale.md, gap: SpacingScale.sm2 },
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm2 },
  words: { flex: 1 },
  time: { flexDirection: 'row', flexWrap: 'wrap' },
  capitals: { textTransform: 'capitalize' },
  place: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm,
    padding: SpacingScale.sm2,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    marginHorizontal: SpacingScale.md,
    borderTopWidth: 1,
    borderTopColor: blue._30,
  },
  pressed: { opacity: 0.6 },
});
