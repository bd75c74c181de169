import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

import unclear from '@/assets/images/coverage/unclear.svg';
import { getAppContactSupportUrl } from '@/core/config/marketRules';
import { useDocumentPage } from '@/core/navigation/useDocumentPage';
import { useAppConfig } from '@/core/root/contexts';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { FormattedText } from '@/design-system/content/FormattedText';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

import type { CoverageStack } from './coverageStack';

/** The insurer could not say whether it pays. OK leads back to the form, which still has all entries. */
export function CoverageErrorScreen({ navigation, route }: NativeStackScreenProps<CoverageStack, 'CoverageError'>) {
  const appConfig = useAppConfig();
  const openPage = useDocumentPage();

  function openLink(target: string) {
    if (target === 'SUPPORT') openPage('TRANSLATION.COVERAGE_ACTIVITY.CONTACT.HEADER_TITLE', getAppContactSupportUrl(appConfig));
  }

  return (
    <StickyFooterLayout
      testID="coverageError"
      header={
        <SafeAreaView edges={['top']} style={styles.picture}>
          <WidePicture source={unclear} />
        </SafeAreaView>
      }
      footer={<StandardButton translate="TRANSLATION.OK" onPress={() => navigation.goBack()} />}
    >
      <View style={styles.content}>
        <FormattedText translate={route.params.translate} onLinkPress={openLink} />
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  picture: { backgroundColor: blue._10 },
  content: { ...readingColumn, paddingVertical: SpacingScale.lg },
});
