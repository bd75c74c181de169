import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCompleteActivity } from '@/core/activities/useCompleteActivity';
import { getNPOOfUseUrl } from '@/core/config/marketRules';
import type { TopRoutes } from '@/core/navigation/routes';
import { useDocumentPage } from '@/core/navigation/useDocumentPage';
import { useAppConfig } from '@/core/root/contexts';
import { AnalyticScreens } from '@/core/telemetry/analytics';
import { ActivityTitleBar } from '@/design-system/activity-headers/ActivityTitleBar';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { LinkLabelCheckBox } from '@/design-system/forms/LinkLabelCheckBox';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';

const overview = 'TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.NPO_CONSENT_LINK';

/** Asks whether care staff may read the patient's record in the national patient overview. */
export default function NPOConsentScreen({ route }: NativeStackScreenProps<TopRoutes, 'NPOConsent'>) {
  const appConfig = useAppConfig();
  const translate = useTranslate();
  const openPage = useDocumentPage();
  const completeActivity = useCompleteActivity(route.key);
  const [isGiven, setGiven] = useState(false);

  return (
    <StickyFooterLayout
      headerSafeArea
      header={<ActivityTitleBar title={translate('TRANSLATION.NPO.CARD.TITLE')} />}
      footer={
        <CTAButton
          translationKey="TRANSLATION.NPO.CONSENT_SCREEN.CTA_CONTINUE"
          disabled={!isGiven}
          onPress={() =>
            completeActivity({
              activity: { id: route.params.activity.id, type: 'npo_consent' },
              tracking: null,
              analyticsScreenName: AnalyticScreens.NPO.COMPLETED,
            })
          }
          style={styles.button}
        />
      }
    >
      <View style={styles.page}>
        <H3 translate="TRANSLATION.NPO.CONSENT_SCREEN.HEADER" />
        <LinkLabelCheckBox
          appearance="small"
          startLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.NPO_CONSENT"
          linkFirstLabel={overview}
          endLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.NPO_CONSENT_END"
          onFirstLinkPressed={() => openPage(overview, getNPOOfUseUrl(appConfig))}
          selected={isGiven}
          onSelectChanged={setGiven}
        />
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  page: { ...readingColumn, gap: SpacingScale.lg, paddingVertical: SpacingScale.lg },
  button: { alignSelf: 'center' },
});
