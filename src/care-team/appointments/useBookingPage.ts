import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { z } from 'zod';

import type { Appointment } from '@/core/appointments/appointment';
import { CURRENT_APPOINTMENT_QUERY_KEY } from '@/core/appointments/queries';
import { bookingRoot } from '@/core/config/pages';
import { AsyncError } from '@/core/errors';
import { push } from '@/core/navigation/go';
import { useApi } from '@/core/server/useApi';
import { signInToPage, signOutOfPages } from '@/core/session/pageSignIn';
import { getStorageValue } from '@/core/storage/storage';
import { reportError } from '@/core/telemetry/trace';
import { localServer } from '@/platform/localServer';

/** What the booking page tells once the patient has moved or cancelled an appointment. */
const messageSchema = z.object({ appointmentId: z.int().nullable(), action: z.string() });

function originOf(address: string | null) {
  try {
    return new URL(address ?? '').origin;
  } catch {
    return undefined;
  }
}

/** Only the service's own pages may know who the patient is, and change what the app shows. */
function isOwnPage(address: string): boolean {
  const origin = originOf(address);
  const isPrivate = origin?.startsWith('https:') || origin === localServer();
  return isPrivate && origin === originOf(bookingRoot());
}

async function signInCookies(): Promise<Record<string, string>> {
  const headers = await getStorageValue('AUTHENTICATION_HEADERS');
  const token = headers?.Authorization?.split('JWT ')[1];
  return token ? { rkv_auth_type: 'new', rkv_auth_id_token: token } : {};
}

interface BookingPageEvents {
  onMoved: (appointmentId: number) => void;
  /** Called once the patient has closed the page, so that its answer can be read. */
  onCancelled: () => void;
}

/** Opens the page on which patients move and cancel an appointment. */
export function useBookingPage({ onMoved, onCancelled }: BookingPageEvents) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const queryClient = useQueryClient();
  const { escalateError } = useApi();
  const isOpen = useRef(false);
  const isCancelled = useRef(false);
  /** The ids of the appointment for which the page was opened, and of those by which it was replaced there. */
  const concerned = useRef<number[]>([]);

  /** Removes the sign-in, so that pages that are opened later do not get it. */
  const forgetSignIn = useEffectEvent(() => {
    if (isOpen.current) signOutOfPages().catch((error: unknown) => reportError(error));
    isOpen.current = false;
  });
  const comeBack = useEffectEvent(() => {
    forgetSignIn();
    if (isCancelled.current) onCancelled();
  });
  useEffect(() => {
    if (isFocused) comeBack();
  }, [isFocused]);
  useEffect(() => () => forgetSignIn(), []);

  function hear(text: string, from: string) {
    try {
      if (!isOwnPage(from)) throw new Error(`Not the booking page: ${originOf(from)}`);
      const { appointmentId, action } = messageSchema.parse(JSON.parse(text));
      const queryKey = [CURRENT_APPOINTMENT_QUERY_KEY];
      if (appointmentId !== null) concerned.current.push(appointmentId);
      isCancelled.current = action === 'cancelled' || appointmentId === null;
      // At once, since the new list may be late or fail to come: nobody should wait for a cancelled appointment.
      const left = isCancelled.current ? null : appointmentId;
      queryClient.setQueryData<Appointment[]>(queryKey, list => list?.filter(({ id }) => id === left || !concerned.current.includes(id)));
      void queryClient.invalidateQueries({ queryKey });
      if (appointmentId !== null && !isCancelled.current) onMoved(appointmentId);
    } catch (error) {
      reportError(new AsyncError('BookingPageError', 'a message was not understood', error, false), 'warn');
    }
  }

  return async (address: string, appointmentId: number) => {
    isOpen.current = true;
    concerned.current = [appointmentId];
    try {
      await signInToPage(address, isOwnPage(address) ? await signInCookies() : {});
      push(navigation, 'WebView', { title: '', url: address, showCloseButton: true, showBackButton: true, onMessage: hear });
    } catch (error) {
      escalateError(new AsyncError('BookingPageError', 'the sign-in could not be handed over', error, true));
    }
  };
}
