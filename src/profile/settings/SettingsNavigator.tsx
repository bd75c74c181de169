import { createNativeStackNavigator, type NativeStackScreenProps } from '@react-navigation/native-stack';
import type { FunctionComponent } from 'react';
import { StyleSheet } from 'react-native';

import type { SettingsRoutes } from '@/core/navigation/routes';
import { coverageSettings } from '@/coverage/routes';
import { BackButton } from '@/design-system/buttons/BackButton';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { header, type Options } from '@/design-system/layout/pageOptions';
import { Body } from '@/design-system/typography/Body';
import { developerSettings } from '@/developer/routes';
import type { TranslationKey } from '@/localisation/textKeys';
import { paymentsSettings } from '@/payments/routes';
import { setting } from '@/platform/settings';
import { subscriptionsSettings } from '@/subscriptions/routes';

import { AboutScreen } from './AboutScreen';
import { AccountSettingsScreen } from './AccountSettingsScreen';
import { CloseAccountScreen } from './CloseAccountScreen';
import { LocaleSettingsScreen } from './LocaleSettingsScreen';
import { NotificationSettingsScreen } from './NotificationSettingsScreen';
import { PaymentMethodScreen } from './PaymentMethodScreen';
import { SettingsScreen } from './SettingsScreen';

const Stack = createNativeStackNavigator<SettingsRoutes>();

interface Row<N extends keyof SettingsRoutes> {
  component: FunctionComponent<NativeStackScreenProps<SettingsRoutes, N>>;
  /** Stands in a header with a way back; a screen without one has no header. */
  title?: TranslationKey;
  options?: Options;
}

/** Every page of the settings, as its feature lists it. */
const screens: { [N in Exclude<keyof SettingsRoutes, keyof typeof developerSettings>]: Row<N> } = {
  ProfileSettings: { component: SettingsScreen, title: 'TRANSLATION.PROFILE.MY_ACCOUNT' },
  AccountSettings: { component: AccountSettingsScreen, title: 'TRANSLATION.PROFILE.ITEMS.ACCOUNT' },
  CloseAccount: { component: CloseAccountScreen },
  NotificationSettings: { component: NotificationSettingsScreen, title: 'TRANSLATION.PROFILE.ITEMS.NOTIFICATIONS' },
  LocaleSettings: { component: LocaleSettingsScreen, title: 'TRANSLATION.PROFILE.ITEMS.LOCALE' },
  PaymentMethod: { component: PaymentMethodScreen, title: 'TRANSLATION.PROFILE.ITEMS.EXEMPTION_CARD' },
  About: { component: AboutScreen, title: 'TRANSLATION.PROFILE.ITEMS.ABOUT' },
  ...coverageSettings,
  ...paymentsSettings,
  ...subscriptionsSettings,
};

/** TypeScript has checked each row against its own route above. To list them, their common type will do. */
const rowsOf = (pages: object) =>
  Object.entries(pages) as [keyof SettingsRoutes, { component: FunctionComponent; title?: TranslationKey; options?: Options }][];

const first = 'ProfileSettings';

/** The settings and the pages behind them. The first page closes them all, the others lead back to it. */
export default function SettingsNavigator() {
  const close = usePopOwnRoute();
  const rows = rowsOf(setting('DEBUG_INFO') ? { ...screens, ...developerSettings } : screens);

  return (
    <Stack.Navigator initialRouteName={first} screenOptions={{ headerShown: false, animation: 'slide_from_right' }}>
      {rows.map(([name, { component, title, options }]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          options={({ navigation }) => ({
            ...(title && header({ title: <Body role="heading" translate={title} numberOfLines={2} style={styles.title} /> })),
            headerLeft: () => name !== first && <BackButton onPress={() => navigation.goBack()} />,
            headerRight: () => name === first && <CloseButton testID="closeSettings" onPress={close} />,
            ...options,
          })}
        />
      ))}
    </Stack.Navigator>
  );
}

const styles = StyleSheet.create({ title: { textAlign: 'center' } });
