import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';

import current from '@/assets/images/profile/app-current.svg';
import outdated from '@/assets/images/profile/app-outdated.svg';
import { openNewestVersion } from '@/core/config/storeLink';
import { goToFirstTab } from '@/core/navigation/firstHomeTab';
import { useAppConfig, useVersionInformation } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useUser } from '@/core/user/useUser';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';

/** Tells whether there is a newer version of the app, and leads to it. */
export default function AppUpdatesScreen() {
  const isOutdated = useVersionInformation()?.needsUpdate === true;
  return (
    <SafeAreaView style={styles.page}>
      <TransparentStatusBar />
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={isOutdated ? outdated : current} aria-hidden contentFit="contain" style={styles.picture} />
        {isOutdated ? <NewVersion /> : <UpToDate />}
      </ScrollView>
    </SafeAreaView>
  );
}

function NewVersion() {
  const navigation = useNavigation();
  const user = useUser();
  const { buildMarket } = useAppConfig();
  const { escalateError } = useApi();

  async function update() {
    analytics.track(AnalyticEvents.APP_UPDATES.APP_UPDATE_INITIATED);
    await openNewestVersion(buildMarket).catch(escalateError);
  }

  return (
    <>
      <H2 aria-level={1} translate="TRANSLATION.APP_UPDATES.HEADER_NEGATIVE" style={styles.text} />
      <Body translate="TRANSLATION.APP_UPDATES.BODY_NEGATIVE_1" style={styles.text} />
      <Body translate="TRANSLATION.APP_UPDATES.BODY_NEGATIVE_2" style={styles.text} />
      <View style={styles.buttons}>
        <StandardButton translate="TRANSLATION.APP_UPDATES.BUTTON_NEGATIVE_1" onPress={update} />
        <TextButton translate="TRANSLATION.APP_UPDATES.BUTTON_NEGATIVE_2" onPress={() => goToFirstTab(navigation, user)} />
      </View>
    </>
  );
}

function UpToDate() {
  const navigation = useNavigation();
  return (
    <>
      <H2 aria-level={1} translate="TRANSLATION.APP_UPDATES.HEADER_POSITIVE" style={styles.text} />
      <Body translate="TRANSLATION.APP_UPDATES.BODY_POSITIVE" style={styles.text} />
      <View style={styles.buttons}>
        <StandardButton translate="TRANSLATION.APP_UPDATES.BUTTON_POSITIVE" onPress={() => navigation.goBack()} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, flexGrow: 1, justifyContent: 'center', gap: SpacingScale.md, padding: SpacingScale.lg },
  picture: { alignSelf: 'center', width: 300, height: 195, marginBottom: SpacingScale.md },
  text: { textAlign: 'center' },
  buttons: { alignItems: 'center', gap: SpacingScale.lg, marginTop: SpacingScale.lg },
});
