import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import timeToSwitch from '@/assets/images/subscriptions/time-to-switch.svg';
import { push } from '@/core/navigation/go';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

/** Asks a patient early in the treatment whether it has had time enough. */
export default function TSTimeToSwitchConfirmation() {
  const navigation = useNavigation();
  const openQuestions = () =>
    push(navigation, 'KvPremium', { screen: 'TSHealthQuestions', params: { analyticsParams: { questionName: 'SEEK_HELP_FOR' } } });

  return (
    <StickyFooterLayout
      testID="timeToSwitchConfirmation"
      header={<WidePicture source={timeToSwitch} />}
      footer={
        <View style={styles.buttons}>
          <CTAButton translationKey="TRANSLATION.CTA_CONTINUE" onPress={openQuestions} />
          <CTAButton type="tertiary" translationKey="TRANSLATION.CANCEL" onPress={navigation.goBack} />
        </View>
      }
    >
      <View style={styles.texts}>
        <H3 aria-level={1} translate="TRANSLATION.TREATMENT_SWITCHING.TIME_TO_SWITCH.HEADER" />
        <Body translate="TRANSLATION.TREATMENT_SWITCHING.TIME_TO_SWITCH.BODY" />
      </View>
    </StickyFooterLayout>
  );
}

const styles = StyleSheet.create({
  texts: { ...readingColumn, gap: SpacingScale.md, paddingVertical: SpacingScale.lg },
  buttons: { alignItems: 'center', gap: SpacingScale.sm },
});
