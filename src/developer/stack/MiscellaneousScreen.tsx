import { useQuery } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { semverToNumber } from '@/core/config/appVersion';
import { useAppConfig, useRemoteConfig } from '@/core/root/contexts';
import { removeStorageValue, setStorageValue } from '@/core/storage/storage';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { H3 } from '@/design-system/typography/H3';
import { Subtitle } from '@/design-system/typography/Subtitle';
import { showAlert } from '@/platform/alert';
import { setting } from '@/platform/settings';
import { updates } from '@/platform/updates';

import { AppVersion } from '../parts/AppVersion';
import { DeveloperTools } from '../parts/DeveloperTools';
import { OptimizelyExperiments } from '../parts/OptimizelyExperiments';
import { restartApp } from '../parts/restartApp';
import { CrashIt } from './CrashIt';

type Method = 'email' | 'bankid';

const hasHermes = 'HermesInternal' in globalThis;
const yesOrNo = (value: boolean) => (value ? 'Yes' : 'No');
const printFalsy = (value: string) => (value === '' ? '[Empty string]' : value);

async function updateDebugAuthMethod(method?: Method) {
  if (method) await setStorageValue('DEBUG_AUTH_METHOD', method);
  else await removeStorageValue('DEBUG_AUTH_METHOD');
  await restartApp();
}

/** The number by which servers compare versions. */
function versionNumber(version: string) {
  try {
    return semverToNumber(version);
  } catch (error) {
    console.error(error);
    return '';
  }
}

/** What this build is and runs with, and how to change it. */
export function MiscellaneousScreen() {
  const { auth, market, appInfoHeaders } = useAppConfig();
  const remoteConfig = useRemoteConfig();
  const { data: update } = useQuery({
    queryKey: ['runningUpdate'],
    queryFn: () =>
      updates.current().catch((error: unknown) => {
        console.warn(error);
        throw error;
      }),
    retry: false,
  });
  const version = appInfoHeaders['kv-app-version'];

  function setAuthMethod(method: Method) {
    if (method !== auth.method) return updateDebugAuthMethod(method);
    const clear = { text: 'OK', onPress: () => void updateDebugAuthMethod() };
    return showAlert('debug authentication', 'clearing debug auth_method, will use authentication from configuration', [clear]);
  }

  return (
    <ScreenLayout style={styles.page}>
      <Section title="Set auth method">
        <View style={styles.row}>
          <CTAButton
            translationKey="TRANSLATION.DEBUG.EMAIL"
            icon={auth.method === 'email' ? 'check' : undefined}
            onPress={() => setAuthMethod('email')}
          />
          <CTAButton
            translationKey="TRANSLATION.DEBUG.BANK_ID"
            icon={auth.method === 'bankid' ? 'bankId' : undefined}
            onPress={() => setAuthMethod('bankid')}
          />
        </View>
      </Section>
      <DeveloperTools />
      <Section title="Market">
        <Body>{market}</Body>
      </Section>
      <Section title="Build market (US/UK)">
        <Body>{setting('BUILD_FOR_MARKET')}</Body>
      </Section>
      <Section title="Hermes">
        <Body>{`Enabled: ${yesOrNo(hasHermes)}`}</Body>
      </Section>
      <Section title="Hot Code Push information">
        <Body>Enabled: Yes</Body>
        {update && (
          <>
            <Body>{`Version: ${update.appVersion}`}</Body>
            <Body>{`Deployment label: ${update.label}`}</Body>
            <Body>{`Latest version installed: ${yesOrNo(!update.newerWaiting)}`}</Body>
          </>
        )}
      </Section>
      {update === null && (
        <Section title="Hot Code Push information">
          <Body>No update info available</Body>
        </Section>
      )}
      <Section title="Remote config values">
        {Object.entries(remoteConfig).map(([key, value]) => (
          <View key={key}>
            <Subtitle>{key}</Subtitle>
            <BodySmall>{printFalsy(value)}</BodySmall>
          </View>
        ))}
      </Section>
      <Section title="Forced update">
        <BodySmall>{`Version: ${versionNumber(version)}(${version})`}</BodySmall>
        <AppVersion />
      </Section>
      <CrashIt />
      <VerticalSpace />
      <OptimizelyExperiments />
    </ScreenLayout>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <H3 role="heading">{title}</H3>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: blue._10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SpacingScale.sm },
  section: { gap: SpacingScale.sm, marginBottom: SpacingScale.lg },
});
