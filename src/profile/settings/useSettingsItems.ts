import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';

import { fetchUSInsurance, hasValidInsurance } from '@/core/insurance/insurance';
import { go } from '@/core/navigation/go';
import type { SettingsRoutes } from '@/core/navigation/routes';
import { useAppConfig, useVersionInformation } from '@/core/root/contexts';
import type { Api } from '@/core/server/api';
import { useApi } from '@/core/server/useApi';
import { fetchCurrentSubscription } from '@/core/subscriptions/usPlan';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useRefetchOnFocus } from '@/core/useRefetchOnFocus';
import { OSTREL_PAYER_NUMBER } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import type { GlyphName } from '@/design-system/icons/Glyph';
import { languageName } from '@/localisation/locales';
import type { TranslationKey } from '@/localisation/textKeys';
import { setting } from '@/platform/settings';

import { useSharing } from '../queries';
import { openSupport } from './openSupport';

export interface SettingsItem {
  key: string;
  title: TranslationKey;
  icon: GlyphName;
  onPress: () => unknown;
  isAppUpdateItem?: boolean;
}

interface SettingsSection {
  key: string;
  title: TranslationKey;
  items: SettingsItem[];
}

/** How the care of a US patient is paid, as far as there is a page about it. */
async function findPayment(api: Api, patientId: number): Promise<'subscription' | 'insurance' | null> {
  const plan = await fetchCurrentSubscription(api, patientId);
  if (plan?.subscription_started) return 'subscription';
  return hasValidInsurance(await fetchUSInsurance(api, patientId)) ? 'insurance' : null;
}

const present = (items: (SettingsItem | false | undefined)[]) => items.filter(item => Boolean(item)) as SettingsItem[];

/** The rows of the settings that concern this patient. Only in the US must the server be asked for them. */
export function useSettingsItems(navigation: NativeStackNavigationProp<SettingsRoutes, 'ProfileSettings'>) {
  const { api } = useApi();
  const { id, payer, patient_profile: profile } = useUser();
  const appConfig = useAppConfig();
  const version = useVersionInformation();
  const { inviteAFriendShouldShow, inviteAFriend } = useSharing();
  const { market, locale, locales } = appConfig;
  const isUS = market === 'US';
  const payment = useQuery({
    queryKey: ['settings', 'payment', id, profile.stripe_subscription_id],
    queryFn: () => findPayment(api, id),
    enabled: isUS,
    retry: false,
  });
  useRefetchOnFocus(...(isUS ? [payment] : []));
  const paysByPlan = market === 'SE' && Boolean(profile.stripe_subscription_id);

  function openUpdates() {
    const { CHECK_FOR_APP_UPDATES_ITEM } = AnalyticEvents.APP_UPDATES;
    analytics.track(CHECK_FOR_APP_UPDATES_ITEM, { app_update_available: String(version?.needsUpdate === true) });
    go(navigation, 'AppUpdatesScreen');
  }

  function openSupportPage() {
    analytics.track(AnalyticEvents.SETTINGS.CONTACT_SUPPORT, { location: 'SETTINGS' });
    openSupport(navigation, appConfig, 'MY_PAGE');
  }

  const sections: SettingsSection[] = [
    {
      key: 'AccountSettingsSection',
      title: 'TRANSLATION.PROFILE.SECTIONS.ACCOUNT_SETTINGS',
      items: present([
        {
          key: 'NotificationsSettingsItem',
          title: 'TRANSLATION.PROFILE.ITEMS.NOTIFICATIONS',
          icon: 'bell',
          onPress: () => navigation.navigate('NotificationSettings'),
        },
        paysByPlan && {
          key: 'KvPremiumSubscriptionSettingsItem',
          title: 'TRANSLATION.PROFILE.ITEMS.SUBSCRIPTION',
          icon: 'creditCard',
          onPress: () => navigation.navigate('KvPremiumSubscriptionSettings'),
        },
        paysByPlan && {
          key: 'SelfCareReceiptsItem',
          title: 'TRANSLATION.PROFILE.ITEMS.RECEIPT',
          icon: 'receipt',
          onPress: () => navigation.navigate('SelfcareReceipts'),
        },
        payment.data === 'subscription' && {
          key: 'SubscriptionSettingsItem',
          title: 'TRANSLATION.PROFILE.ITEMS.SUBSCRIPTION',
          icon: 'creditCard',
          onPress: () => navigation.navigate('SubscriptionSettings'),
        },
        payment.data === 'insurance' && {
          key: 'CoverageSettingsItem',
          title: 'TRANSLATION.PROFILE.ITEMS.COVERAGE',
          icon: 'shield',
          onPress: () => navigation.navigate('CoverageSettings'),
        },
        payer?.id === OSTREL_PAYER_NUMBER && {
          key: 'AccountExemptionCardItem',
          title: 'TRANSLATION.PROFILE.ITEMS.EXEMPTION_CARD',
          icon: 'shield',
          onPress: () => navigation.navigate('PaymentMethod'),
        },
      ]),
    },
    {
      key: 'AppSettingsSection',
      title: 'TRANSLATION.PROFILE.SECTIONS.APP_SETTINGS',
      items: present([
        {
          key: 'AboutSettingsItem',
          title: 'TRANSLATION.PROFILE.ITEMS.ABOUT',
          icon: 'information',
          onPress: () => navigation.navigate('About'),
        },
        locales.length > 1 && {
          key: 'LocaleItem',
          title: languageName(locale) ?? 'TRANSLATION.PROFILE.ITEMS.LOCALE',
          icon: 'userFile',
          onPress: () => navigation.navigate('LocaleSettings'),
        },
        inviteAFriendShouldShow && {
          key: 'InviteAFriendSettingsItem',
          title: 'TRANSLATION.WORD_OF_MOUTH.INVITE_A_FRIEND',
          icon: 'heart',
          onPress: () => inviteAFriend(appConfig, 'SETTINGS'),
        },
        {
          key: 'AppUpdatesItem',
          title: 'TRANSLATION.PROFILE.ITEMS.APP_UPDATES',
          icon: 'download',
          onPress: openUpdates,
          isAppUpdateItem: true,
        },
      ]),
    },
    {
      key: 'SupportSettingsSection',
      title: 'TRANSLATION.PROFILE.SECTIONS.SUPPORT',
      items: present([
        {
          key: 'SupportSettingsItem',
          title: 'TRANSLATION.PROFILE.ITEMS.SUPPORT',
          icon: 'questionBubble',
          onPress: openSupportPage,
        },
        setting('DEBUG_INFO') === 'true' && {
          key: 'DebugSettingsItem',
          title: 'TRANSLATION.PROFILE.ITEMS.DEBUG_INFO',
          icon: 'robot',
          onPress: () => navigation.navigate('DebugInfo'),
        },
      ]),
    },
  ];

  return { sections, loading: isUS && payment.isPending, failed: payment.isLoadingError };
}
