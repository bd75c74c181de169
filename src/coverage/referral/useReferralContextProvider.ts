import { assert } from '@/core/errors';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { openUrl } from '@/design-system/links/linking';

/** What the pages of the flow share. Called in the flow's own route, which ends with it. */
export function useReferralContextProvider() {
  const { referral: config } = useAppConfig();
  assert(config, 'missing configuration for Referral context');
  const { escalateError } = useApi();
  const onDone = usePopOwnRoute();

  function onClose() {
    analytics.track(AnalyticEvents.REFERRAL.CLOSE_BUTTON);
    onDone();
  }

  async function onOpenEmail() {
    try {
      await openUrl(`mailto:${config?.email}`);
    } catch (error) {
      analytics.track(AnalyticEvents.REFERRAL.LAUNCH_EMAIL_APP_FAILED);
      escalateError(error);
    }
  }

  return { config, onDone, onClose, onOpenEmail };
}
