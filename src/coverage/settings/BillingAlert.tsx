import { StyleSheet, View } from 'react-native';

import { TextLink } from '@/design-system/content/TextLink';
import { SuccessIcon } from '@/design-system/icons/SuccessIcon';
import { WarningIcon } from '@/design-system/icons/WarningIcon';
import { Colors, green, orange } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { TypographyStyles, TypographyType } from '@/design-system/typography/TypographyStyles';
import { useTranslate } from '@/localisation/useTranslate';

interface BillingAlertProps {
  isEligible: boolean;
  /** The insurance leaves a part to the patient. */
  hasCopay: boolean;
  /** Leads to where the insurance can be updated. */
  onNavigate: () => void;
}

/** Whether the patient's insurance pays. */
export function BillingAlert({ isEligible, hasCopay, onNavigate }: BillingAlertProps) {
  const translate = useTranslate();
  if (isEligible) {
    return (
      <View style={[styles.box, styles.good]}>
        <SuccessIcon width={22} height={22} />
        <Body translate={`TRANSLATION.PROFILE.COVERAGE.BILLING.ELIGIBLE_${hasCopay ? 'COPAY' : 'GENERIC'}`} style={styles.text} />
      </View>
    );
  }
  return (
    <View style={[styles.box, styles.bad]}>
      <WarningIcon width={22} height={22} />
      <Body style={styles.text}>
        {translate('TRANSLATION.PROFILE.COVERAGE.BILLING.NOT_ELIGIBLE')}
        <TextLink onPress={onNavigate} style={styles.link}>
          {translate('TRANSLATION.PROFILE.COVERAGE.BILLING.LINK')}
        </TextLink>
        .
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm2, minHeight: 40, padding: SpacingScale.sm2, borderRadius: 12 },
  good: { backgroundColor: green._20 },
  bad: { backgroundColor: orange._20 },
  text: { flex: 1 },
  link: { color: Colors.strongBlue, fontFamily: TypographyStyles[TypographyType.BODYBOLD].fontFamily },
});
