import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsOffline } from '@/core/device/useIsOffline';
import { useClosing } from '@/core/navigation/useClosing';
import { useAppActions, useAppConfig } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useKeptState } from '@/core/useKeptState';
import { useUser } from '@/core/user/useUser';
import type { ValidatorRule } from '@/core/validation/rules';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { Avatar } from '@/design-system/content/Avatar';
import { GenericOfflineMessage } from '@/design-system/content/GenericOfflineMessage';
import { TextLink } from '@/design-system/content/TextLink';
import { EMPTY_VALID, KVTextInput } from '@/design-system/inputs/KVTextInput';
import { Card } from '@/design-system/layout/Card';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { H3 } from '@/design-system/typography/H3';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { phoneNumberRules, withoutSeparators } from '@/design-system/validators/phoneNumber';
import { RequiredBlankValidator } from '@/design-system/validators/RequiredBlankValidator';
import { useTranslate } from '@/localisation/useTranslate';

import { CloseAccountButton } from './CloseAccountButton';
import { openSupport } from './openSupport';

const nameRules: ValidatorRule[] = [{ function: RequiredBlankValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.PREFERRED_NAME' }];

interface Entries {
  name?: string;
  phone?: string;
}
const untouched: Entries = {};

/** How the patient is called and can be reached, and the way to close the account. */
export function AccountSettingsScreen() {
  const { id, first_name, last_name, preferred_name, avatars, patient_profile: profile } = useUser();
  const { api, escalateError } = useApi();
  const { updateUserProperties, refreshUser } = useAppActions();
  const isOffline = useIsOffline();
  const [entries, setEntries, forget] = useKeptState('account', untouched);
  const [name, setName] = useState(EMPTY_VALID);
  const [phone, setPhone] = useState(EMPTY_VALID);
  const [showValidation, setShowValidation] = useState(false);
  const [saving, setSaving] = useState(false);
  const fullName = `${first_name} ${last_name}`;
  const field = { showValidation, editable: !saving };
  useClosing(() => saving || forget());

  async function save() {
    setShowValidation(true);
    if (!name.valid || !phone.valid || name.value === null || phone.value === null) return;
    setSaving(true);
    try {
      const phone_number = withoutSeparators(phone.value);
      await updateUserProperties(api, id, { preferred_name: name.value.trim(), patient_profile: { phone_number } });
      setEntries(untouched); // from now on the fields follow the record
      forget();
      analytics.track(AnalyticEvents.SETTINGS.PHONE_NUMBER_EDITED);
      refreshUser(api).catch(error => escalateError(error, null)); // what was saved is in its answer already
    } catch (error) {
      escalateError(error);
    }
    setSaving(false);
  }

  return (
    <ScreenLayout>
      {/* Elsewhere this message restarts the app. Here that would lose what was typed. */}
      {isOffline && <GenericOfflineMessage onRetry={() => refreshUser(api).catch(escalateError)} />}
      <Card testID="accountSettingsScreen" shouldHaveShadows={false} style={styles.card}>
        <View testID="accountAvatar" style={styles.centred}>
          <Avatar appearance="large" avatarUrl={avatars?.large} fullName={fullName} variant={TypographyType.H2} />
        </View>
        <View testID="profileName" style={styles.centred}>
          <H3 aria-level={2} style={styles.name}>
            {fullName}
          </H3>
          <LegalNameHelp />
        </View>
        <KVTextInput
          {...field}
          testID="preferredName"
          header="TRANSLATION.PROFILE.ACCOUNT.PREFERRED_NAME"
          icon="user"
          initialValue={entries.name ?? preferred_name}
          onChangeText={text => setEntries(held => ({ ...held, name: text }))}
          validators={nameRules}
          onUpdate={setName}
        />
        <KVTextInput
          {...field}
          testID="phoneNumberInput"
          header="TRANSLATION.PROFILE.ACCOUNT.CELLPHONE"
          icon="phone"
          initialValue={entries.phone ?? profile.phone_number}
          onChangeText={text => setEntries(held => ({ ...held, phone: text }))}
          validators={phoneNumberRules}
          keyboardType="phone-pad"
          autoComplete="tel"
          onUpdate={setPhone}
        />
        <CTAButton testID="saveEditButton" translationKey="TRANSLATION.PROFILE.ACCOUNT.EDIT_SAVE" onPress={save} />
      </Card>
      <CloseAccountButton />
    </ScreenLayout>
  );
}

/** In Sweden the name comes from the population register; elsewhere the support changes it. */
function LegalNameHelp() {
  const navigation = useNavigation();
  const appConfig = useAppConfig();
  const translate = useTranslate();
  if (appConfig.market === 'SE') return null;

  function ask() {
    analytics.track(AnalyticEvents.SETTINGS.CONTACT_SUPPORT);
    openSupport(navigation, appConfig);
  }
  return (
    <BodySmall testID="editProfileName" style={styles.name}>
      {translate('TRANSLATION.PROFILE.ACCOUNT.EDIT_LEGAL_NAME')}
      <TextLink onPress={ask} style={styles.link}>
        {translate('TRANSLATION.PROFILE.ITEMS.SUPPORT').toLowerCase()}
      </TextLink>
    </BodySmall>
  );
}

const styles = StyleSheet.create({
  card: { gap: SpacingScale.lg, paddingHorizontal: 0 },
  centred: { alignItems: 'center', gap: SpacingScale.sm },
  name: { maxWidth: '100%', textAlign: 'center' }, // a long surname breaks
  link: { color: blue._100, textDecorationLine: 'underline' },
});
