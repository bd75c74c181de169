import { StyleSheet, View } from 'react-native';

import type { Appointment } from '@/core/appointments/appointment';
import { getPurposeString } from '@/design-system/appointments/appointmentPurpose';
import { Avatar } from '@/design-system/content/Avatar';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { BodySmallBold } from '@/design-system/typography/BodySmallBold';
import { formatPrice } from '@/localisation/formatPrice';
import type { TranslationKey } from '@/localisation/textKeys';
import { useDates } from '@/localisation/useDates';
import { useTranslate } from '@/localisation/useTranslate';

const methods: Record<NonNullable<Appointment['payment_method']>, TranslationKey> = {
  bank_card: 'TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.PAYMENT_METHOD.CREDIT_CARD',
  on_site: 'TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.PAYMENT_METHOD.ON_SITE',
  exemption_card: 'TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.PAYMENT_METHOD.EXEMPTION_CARD',
  free: 'TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.PAYMENT_METHOD.NONE',
  none: 'TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.PAYMENT_METHOD.NONE',
};

/** Whom the patient meets, and the facts of the appointment. */
export function AppointmentDetail({ appointment }: { appointment: Appointment }) {
  const translate = useTranslate();
  const { localizedDateFormatDM, localizedDateFormatHM } = useDates();
  const { start_time, end_time, address, cents, currency, payment_method: method } = appointment;
  const name = appointment.health_care_professional_full_name;

  return (
    <View style={styles.column}>
      <Avatar appearance="large" avatarUrl={appointment.health_care_professional_avatar?.large} fullName={name} style={styles.avatar} />
      <Row title="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.MEETING_TYPE" value={translate(getPurposeString(appointment.purpose))} />
      <Row
        title="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.TIME"
        capitals={`${localizedDateFormatDM(start_time)} `}
        value={`${localizedDateFormatHM(start_time)}-${localizedDateFormatHM(end_time)}`}
      />
      {address && <Row title="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.LOCATION" value={address} />}
      <Row title="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.PROFESSION" value={name} />
      {cents && method ? (
        <>
          <Row
            title="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.FEE"
            value={translate('TRANSLATION.PRICE', {
              price: formatPrice((cents / 100).toFixed(2)),
              currency: currency?.toUpperCase() ?? '',
            })}
          />
          <Row title="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.PAYMENT_METHOD.TITLE" value={translate(methods[method])} />
        </>
      ) : null}
    </View>
  );
}

interface RowProps {
  title: TranslationKey;
  /** Stands before the value, each word with a capital. */
  capitals?: string;
  value: string;
}

const Row = ({ title, capitals, value }: RowProps) => (
  <View style={styles.row}>
    <BodySmall translate={title} />
    <BodySmallBold style={styles.value}>
      {capitals && <BodySmallBold style={styles.capitals}>{capitals}</BodySmallBold>}
      {value}
    </BodySmallBold>
  </View>
);

const styles = StyleSheet.create({
  column: { width: '100%', gap: SpacingScale.sm },
  avatar: { alignSelf: 'center', marginBottom: SpacingScale.md },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: SpacingScale.md,
    padding: SpacingScale.sm2,
    borderRadius: 8,
    backgroundColor: blue._10,
  },
  value: { flexShrink: 1, marginLeft: 'auto', textAlign: 'right' },
  capitals: { textTransform: 'capitalize' },
});
