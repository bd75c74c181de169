import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import update from '@/assets/images/app/update.svg';
import { openNewestVersion } from '@/core/config/storeLink';
import { useAppConfig } from '@/core/root/contexts';
import { useGetStorageValue, useRemoveStorageValue } from '@/core/storage/hooks';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { TextButton } from '@/design-system/buttons/TextButton';
import { NotificationScreen } from '@/design-system/dialogs/NotificationScreen';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { setting } from '@/platform/settings';
import { updates } from '@/platform/updates';

/** The server no longer serves this version: the store is the only way on. */
export function ForcedUpdateScreen() {
  const { buildMarket } = useAppConfig();

  useEffect(() => analytics.track(AnalyticEvents.FORCED_UPDATE.OPENED), []);

  async function openStore() {
    analytics.track(AnalyticEvents.FORCED_UPDATE.UPDATE_PRESSED);
    await openNewestVersion(buildMarket).catch(() => {}); // the screen stays, and can be pressed again
  }

  return (
    <>
      <NotificationScreen
        headerImage={<WidePicture source={update} />}
        headerTranslation="TRANSLATION.FORCED_UPDATE.HEADER"
        bodyTranslation="TRANSLATION.FORCED_UPDATE.BODY"
        ctaTranslation="TRANSLATION.FORCED_UPDATE.CTA"
        showCTAButton
        onCTAButton={openStore}
        showDismiss={false}
      />
      {setting('DEBUG_INFO') && <ForcedVersionReset />}
    </>
  );
}

/** For developers who made the app older than it is. */
function ForcedVersionReset() {
  const { data: forcedVersion } = useGetStorageValue('DEBUG_APP_VERSION');
  const { mutateAsync: forget } = useRemoveStorageValue('DEBUG_APP_VERSION');
  if (!forcedVersion) return null;
  return (
    <View style={styles.reset}>
      <TextButton
        onPress={async () => {
          await forget(undefined);
          await updates.restart();
        }}
      >
        Reset app version
      </TextButton>
    </View>
  );
}

const styles = StyleSheet.create({ reset: { position: 'absolute', bottom: 0, alignSelf: 'center' } });
