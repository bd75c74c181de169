import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import type { SettingsRoutes } from '@/core/navigation/routes';
import { NetworkConfigContext, useAppActions, useRequiredContext } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { useUser } from '@/core/user/useUser';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { Avatar } from '@/design-system/content/Avatar';
import { LoadingView } from '@/design-system/content/LoadingView';
import { ProfileItem } from '@/design-system/content/ProfileItem';
import { Glyph } from '@/design-system/icons/Glyph';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { GenericErrorBox } from '@/design-system/payments/GenericErrorBox';
import { dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodyBold } from '@/design-system/typography/BodyBold';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { H3 } from '@/design-system/typography/H3';

import { useSettingsItems } from './useSettingsItems';

/** Leads to every page of the settings, and out of the app. */
export function SettingsScreen({ navigation }: NativeStackScreenProps<SettingsRoutes, 'ProfileSettings'>) {
  const { first_name, last_name, patient_profile: profile } = useUser();
  const { authApi, escalateError } = useApi();
  const { authHeaders } = useRequiredContext(NetworkConfigContext);
  const { logout } = useAppActions();
  const { sections, loading, failed } = useSettingsItems(navigation);
  const fullName = `${first_name} ${last_name}`;

  return (
    <ScreenLayout>
      <LoadingView testID="loadingView" loading={loading} message="TRANSLATION.LOADING.SHORTER_DELAY">
        <KeyboardDismissingPressable
          testID="AccountSettingsItem"
          onPress={() => navigation.navigate('AccountSettings')}
          style={({ pressed }) => [styles.account, pressed && styles.pressed]}
        >
          <Avatar appearance="large" fullName={fullName} />
          <View style={styles.name}>
            <H3>{fullName}</H3>
            <BodySmall>{profile.phone_number}</BodySmall>
          </View>
          <Glyph name="chevronRight" size={16} color={dark_blue._50} />
        </KeyboardDismissingPressable>
        {sections.map(section => (
          <View key={section.key} style={styles.section}>
            <BodyBold role="heading" aria-level={2} translate={section.title} style={styles.heading} />
            {section.items.map(({ key, ...item }) => (
              <ProfileItem key={key} testID={key} {...item} />
            ))}
          </View>
        ))}
        {failed && <GenericErrorBox translate="TRANSLATION.ERROR_MESSAGES.LOADING_SUBSCRIPTION" />}
        <CTAButton
          testID="logoutButton"
          translationKey="TRANSLATION.PROFILE.LOGOUT"
          icon="signOut"
          onPress={() => logout(authApi, authHeaders).catch(escalateError)}
          style={styles.logout}
        />
      </LoadingView>
    </ScreenLayout>
  );
}

const styles = StyleSheet.create({
  account: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SpacingScale.md, paddingVertical: SpacingScale.sm },
  pressed: { opacity: 0.2 },
  name: { flex: 1, minWidth: 110, gap: SpacingScale.xsm },
  section: { marginTop: SpacingScale.lg },
  heading: { marginBottom: SpacingScale.sm },
  logout: { marginVertical: SpacingScale.xl },
});
