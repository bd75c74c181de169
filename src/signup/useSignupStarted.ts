import { useEffect } from 'react';

import { useAppConfig } from '@/core/root/contexts';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';

export function useSignupStarted() {
  const { method } = useAppConfig().auth;
  useEffect(() => analytics.track(AnalyticEvents.ONBOARDING.SIGNUP_STARTED, { auth_method: method }), [method]);
}
