import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useDisabledAndroidBackButton } from '@/core/device/useDisabledAndroidBackButton';
import { isTransient } from '@/core/errors';
import { assignTherapist } from '@/core/onboarding/requests';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useActiveTherapistQuery } from '@/core/treatment/activeTherapist';
import { useUser } from '@/core/user/useUser';
import { LoadingView } from '@/design-system/content/LoadingView';

import type { OnboardingNavigation } from '../onboardingStack';
import { useDropInCallStatus } from '../queries';
import { useOnboarding } from '../useOnboarding';
import { ErrorView } from './ErrorView';
import { IntroView } from './IntroView';
import { MatchingView } from './MatchingView';
import { ReviewView } from './ReviewView';

const events = AnalyticEvents.DROPIN_CALL;
/** Milliseconds to wait for the service's answer. Until then the patient sees nothing but a spinner. */
const patience = 10_000;

/** Offers a first call right away if a physiotherapist is free. Otherwise the patient books one, as usual. */
export default function DropInCallScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { api, escalateError } = useApi();
  const { id } = useUser();
  const { finalizeOnboarding } = useOnboarding();
  const { data: therapist } = useActiveTherapistQuery();
  const [taken, setTaken] = useState<'matching' | 'review' | 'error'>();
  const [isCalling, setIsCalling] = useState(false);
  const [isLate, setIsLate] = useState(false);
  useDisabledAndroidBackButton();

  const { status, isKnown, error: failure } = useDropInCallStatus();
  const isOffered = Boolean(status?.drop_in_call_feature_enabled && status.drop_in_call_available);

  const goTheUsualWay = () => navigation.push('PhysioIntro');

  function fail(error: unknown) {
    analytics.track(events.ERROR, { error: String(error) });
    escalateError(error, null); // without a message: the next page says how it goes on
  }

  const begin = useEffectEvent(() => {
    if (failure) fail(failure);
    analytics.track(isOffered ? events.PRESENTED : events.NOTAVAILABLE);
    if (!isOffered) goTheUsualWay();
  });
  useEffect(() => {
    const timer = setTimeout(setIsLate, patience, true);
    return () => clearTimeout(timer);
  }, []);
  const goesOn = isKnown || isLate;
  useEffect(() => {
    if (goesOn) begin();
  }, [goesOn]);

  async function arrangeCall() {
    await assignTherapist(api, id, { drop_in_call: true });
    await finalizeOnboarding({ suggestKickoff: false });
  }

  async function callNow() {
    analytics.track(events.DROPIN_INTEREST);
    setIsCalling(true);
    try {
      // If only the answer was lost, the call will come. A second try finds out, before the patient is told that nobody can call.
      await arrangeCall().catch((error: unknown) => (isTransient(error) ? arrangeCall() : Promise.reject(error)));
      setTaken('matching');
    } catch (error) {
      fail(error);
      setTaken('error');
    }
  }

  function callLater() {
    analytics.track(events.BOOK_CALL_INSTEAD);
    goTheUsualWay();
  }

  const prepare = () => navigation.push('CallPreparationGuidelinesOnboarding', { callType: 'video' });

  switch (taken ?? (isOffered ? 'intro' : 'init')) {
    case 'init':
      return <LoadingView loading />;
    case 'intro':
      return <IntroView isCalling={isCalling} onPressYes={callNow} onPressNo={callLater} />;
    case 'matching':
      return <MatchingView onDone={() => setTaken('review')} />;
    case 'review':
      return <ReviewView assignedTherapist={therapist} onNext={prepare} />;
    case 'error':
      return <ErrorView onPress={goTheUsualWay} />;
  }
}
