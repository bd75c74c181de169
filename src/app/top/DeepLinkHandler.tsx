import { useEffect, useEffectEvent } from 'react';

import { frontOfTopStack, type TopNavigation } from '@/activities/ActivityActionsProvider';
import type { Activity } from '@/core/activities/activity';
import { useActivityActions } from '@/core/activities/activityActions';
import { localNow } from '@/core/activities/activitiesContext';
import { getActivities } from '@/core/activities/currentActivities';
import { UniversalLinkActions, UniversalLinkScreens, type UniversalLink } from '@/core/links/universalLinks';
import { goToFirstTab } from '@/core/navigation/firstHomeTab';
import { go } from '@/core/navigation/go';
import { useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';
import { openAfterSending } from '@/core/useStaysWhileSending';
import { useStoreEnabled } from '@/core/config/useStoreEnabled';
import { useUser } from '@/core/user/useUser';
import { alphaNumerical } from '@/design-system/links/StringUtils';
import { useGroups } from '@/groups/queries';

const activityOf: Partial<Record<UniversalLink['name'], Activity['type']>> = {
  [UniversalLinkActions.COVERAGE]: 'subscription',
  [UniversalLinkActions.FUNCTIONALITY]: 'functional_test',
  [UniversalLinkActions.W1_HEALTH]: 'w1_health_report',
  [UniversalLinkActions.PHYSICAL_EXAMINATION]: 'physical_examination',
  [UniversalLinkActions.MEDICAL_REFERRAL]: 'book_medical_referral_meeting',
  [UniversalLinkActions.SELF_CARE]: 'update_payment_method',
  [UniversalLinkActions.SELF_CARE_ACTIVATION]: 'self_care_activation',
};

interface Props {
  universalLink: UniversalLink | undefined;
  navigation: TopNavigation;
}

/** Opens what a link from outside is about, once. A link that leads nowhere leaves the patient where they are. */
export function DeepLinkHandler({ universalLink, navigation }: Props) {
  const user = useUser();
  const { api } = useApi();
  const { locale } = useAppConfig();
  const { openActivity } = useActivityActions();
  const { hasGroupsFeature } = useGroups();
  const storeEnabled = useStoreEnabled();

  async function openActivityOf(type: Activity['type']) {
    const { source: before } = frontOfTopStack(navigation);
    try {
      const lists = await getActivities(api, user.id, localNow(), locale);
      const all: Activity[] = [
        ...lists.activities,
        ...lists.todays_exercises,
        ...lists.yesterdays_exercises,
        ...lists.health_questionnaires,
      ];
      const wanted = all.find(activity => activity.type === type);
      const { source, shown } = frontOfTopStack(navigation);
      const isBusy = shown !== undefined && source !== before; // who has begun another activity meanwhile is not pulled out of it
      if (wanted && !isBusy) openActivity(wanted);
    } catch (error) {
      reportError(error, 'warn');
    }
  }

  function openScreen({ name, params }: UniversalLink) {
    switch (name) {
      case UniversalLinkScreens.ACTIVITIES:
        return goToFirstTab(navigation, user);
      case UniversalLinkScreens.MESSAGES:
        return go(navigation, 'Messages');
      case UniversalLinkScreens.HOME:
        return go(navigation, 'Home');
      case UniversalLinkScreens.CALL_PREPARATION_GUIDE_VIDEO:
        return go(navigation, 'CallPreparationGuidelinesTop', { callType: 'video' });
      case UniversalLinkScreens.CALL_PREPARATION_GUIDE_VOICE:
        return go(navigation, 'CallPreparationGuidelinesTop', { callType: 'voice' });
      case UniversalLinkScreens.PREMIUM_CAP_RESET_INFO:
        return go(navigation, 'PremiumCapResetInfo');
      case UniversalLinkScreens.GROUPS:
        return hasGroupsFeature ? go(navigation, 'Groups') : go(navigation, 'Home');
      case UniversalLinkScreens.STORE:
        if (!storeEnabled) return go(navigation, 'Home');
        return params.product ? go(navigation, 'Store', { product: alphaNumerical(params.product) }) : go(navigation, 'Store');
      case UniversalLinkScreens.PROFILE:
        return go(navigation, 'Profile');
      case UniversalLinkScreens.SETTINGS:
        return go(navigation, 'Settings', { screen: 'ProfileSettings' });
      case UniversalLinkScreens.UPDATE:
        return go(navigation, 'AppUpdatesScreen');
      case UniversalLinkScreens.GUIDED_CARE: {
        const location = 'UniversalLink';
        return go(navigation, 'KvPremium', { screen: 'GuidedCareAbout', params: { location, analyticsParams: { location } } });
      }
      default:
        return undefined;
    }
  }

  const act = useEffectEvent((link: UniversalLink) => {
    if (link.name === UniversalLinkActions.SELF_CARE) analytics.track(AnalyticEvents.DEEP_LINK_OPENED.SELF_CARE);
    if (link.name === UniversalLinkActions.SELF_CARE_ACTIVATION) analytics.track(AnalyticEvents.DEEP_LINK_OPENED.SELF_CARE_ACTIVATION);
    const type = activityOf[link.name];
    if (type) void openActivityOf(type);
    else openScreen(link);
  });

  useEffect(() => {
    if (universalLink) openAfterSending(() => act(universalLink));
  }, [universalLink]);

  return null;
}
