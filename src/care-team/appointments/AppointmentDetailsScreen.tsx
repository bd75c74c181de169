import { useIsFocused } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getAppointmentByID, type Appointment } from '@/core/appointments/appointment';
import { CURRENT_APPOINTMENT_QUERY_KEY, useCurrentAppointments } from '@/core/appointments/queries';
import { useScrollTracker } from '@/core/device/useScrollTracker';
import { goToFirstTab } from '@/core/navigation/firstHomeTab';
import type { TopRoutes } from '@/core/navigation/routes';
import { getErrorModalConfig } from '@/core/payments/cardErrors';
import { useSavePaymentMethod } from '@/core/payments/useSavePaymentMethod';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { useWhileOpen } from '@/core/useWhileOpen';
import { ActivityTitleBar } from '@/design-system/activity-headers/ActivityTitleBar';
import { getPurposeString } from '@/design-system/appointments/appointmentPurpose';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { SelectButton } from '@/design-system/choices/SelectButton';
import { Locked } from '@/design-system/forms/Locked';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { useTranslate } from '@/localisation/useTranslate';
import { CardScreen } from '@/platform/cards';

import { AppointmentDetail } from './AppointmentDetail';
import { PaymentSection } from './PaymentSection';
import { useBookingPage } from './useBookingPage';
import { usePaymentDetails } from './usePaymentDetails';

/** One appointment in full. One that is still to come can be moved, cancelled and paid for from here. */
export default function AppointmentDetailsScreen({ route, navigation }: NativeStackScreenProps<TopRoutes, 'AppointmentDetails'>) {
  const { appointment: opened, isPreviousAppointment = false } = route.params;
  const { api, escalateError } = useApi();
  const client = useQueryClient();
  const user = useUser();
  const translate = useTranslate();
  const whileOpen = useWhileOpen();
  const { paddingTop, paddingBottom } = useScreenPadding();
  const savePaymentMethod = useSavePaymentMethod();
  const { setScrollRef, scrollToEnd } = useScrollTracker();
  const [record, setRecord] = useState(opened);
  const [usesSavedCard, setUsesSavedCard] = useState(true);
  const [isCardTyped, setCardTyped] = useState(false);
  const [isSaving, setSaving] = useState(false);
  // The list has the present record, such as the way of payment after the payment details were changed.
  const current = useCurrentAppointments();
  const listed = current.data?.find(({ id }) => id === record.id);
  const appointment = listed ?? record;
  const movedTo = useRef(opened.id);
  const openToday = () => goToFirstTab(navigation, user, { isAppointmentCancelled: true });
  const openBookingPage = useBookingPage({ onMoved: id => void showMoved(id), onCancelled: openToday });

  // It was cancelled by the clinic, or moved or cancelled on another device. Today shows what holds now.
  const isFocused = useIsFocused();
  const isGone = !isPreviousAppointment && current.data && !listed;
  const leaveIfGone = useEffectEvent(() => {
    const hasBegun = Date.parse(opened.start_time) < Date.now(); // then it may simply have left the list
    const isMovedHere = movedTo.current !== opened.id; // the list may be late with the new one
    if (!hasBegun && !isMovedHere) openToday();
  });
  useEffect(() => {
    if (isGone && isFocused) leaveIfGone();
  }, [isGone, isFocused]);

  const { modify_appointment_url: bookingAddress } = appointment;
  const hasFee = Boolean(appointment.cents);
  const paymentDetails = usePaymentDetails(hasFee);
  const isCardUnfinished = hasFee && Boolean(paymentDetails.savedCard) && !usesSavedCard && !isCardTyped;

  /** Shows it on Today even if the new list is late or cannot be fetched. */
  const showInList = (moved: Appointment) =>
    client.setQueryData<Appointment[]>(
      [CURRENT_APPOINTMENT_QUERY_KEY],
      list =>
        list && [...list.filter(({ id }) => id !== moved.id), moved].sort((one, other) => one.start_time.localeCompare(other.start_time)),
    );

  /** Looks in two places for the new time, so that the patient hears of a failure only if both fail. */
  async function findMoved(id: number) {
    try {
      const moved = await getAppointmentByID(api, user.id, id);
      if (movedTo.current === id) showInList(moved);
      return moved;
    } catch (error) {
      const { data } = await current.refetch();
      const listed = data?.find(one => one.id === id);
      if (!listed) throw error;
      return listed;
    }
  }

  /** After several changes only the last one counts, although its answer may come first. */
  async function showMoved(id: number) {
    if (id === movedTo.current) return;
    movedTo.current = id;
    try {
      const moved = await whileOpen(findMoved(id));
      if (moved && movedTo.current === id) setRecord(moved);
    } catch (error) {
      escalateError(error);
    }
  }

  async function modifyBooking(address: string) {
    analytics.track(AnalyticEvents.BOOKING.MODIFY_BOOKING_PRESSED, { id: appointment.id });
    await openBookingPage(address, appointment.id);
  }

  /** Saves the new card first, if one was typed in place of the saved one. */
  async function leave() {
    setSaving(isCardTyped);
    try {
      if (!isCardTyped || (await whileOpen(savePaymentMethod()))) navigation.goBack();
    } catch (error) {
      escalateError(error, getErrorModalConfig(error));
    }
    setSaving(false);
  }

  const button = (
    <CTAButton
      translationKey="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.CTA"
      disabled={paymentDetails.needsDetails || isCardUnfinished}
      onPress={leave}
    />
  );
  return (
    <CardScreen>
      <View style={[styles.page, { paddingTop }]}>
        <ActivityTitleBar title={opened.health_care_service_name || translate(getPurposeString(opened.purpose))} />
        <StickyFooterLayout
          ref={setScrollRef}
          onKeyboardShown={() => usesSavedCard || scrollToEnd()}
          edges={['left', 'right']}
          footer={usesSavedCard && button}
        >
          <Locked when={isSaving} style={styles.column}>
            <AppointmentDetail appointment={appointment} />
            {!isPreviousAppointment && opened.health_care_provider_service_id && bookingAddress && (
              <SelectButton
                multiline
                translate="TRANSLATION.UPCOMING_APPOINTMENT.SCREEN.MODIFY_BOOKING"
                onPress={() => modifyBooking(bookingAddress)}
                style={styles.wide}
              />
            )}
            {!isPreviousAppointment && hasFee && (
              <PaymentSection
                details={paymentDetails}
                usesSavedCard={usesSavedCard}
                setUsesSavedCard={setUsesSavedCard}
                setCreditCardDetails={({ complete }) => setCardTyped(complete)}
              />
            )}
          </Locked>
          {/* At the foot it would lie behind the keyboard, which has no key to close it on iPhones. */}
          {!usesSavedCard && <View style={{ paddingBottom }}>{button}</View>}
        </StickyFooterLayout>
      </View>
    </CardScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  column: { ...readingColumn, gap: SpacingScale.lg, paddingVertical: SpacingScale.lg },
  wide: { flex: 1 },
});
