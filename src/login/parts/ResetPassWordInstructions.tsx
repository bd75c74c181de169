import { StyleSheet } from 'react-native';

import { useAppConfig } from '@/core/root/contexts';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { Card } from '@/design-system/layout/Card';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { orange } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';

interface ResetPassWordInstructionsProps {
  onPress: () => void;
  onClose: () => void;
}

/** Tells that the password has expired, and leads to the page where a new one is made. */
export function ResetPassWordInstructions({ onPress, onClose }: ResetPassWordInstructionsProps) {
  const translate = useTranslate();
  const { locale } = useAppConfig();
  const buttonName = translate('TRANSLATION.SIGN_IN.RESET_PASSWORD.CTA').toLocaleUpperCase(locale);

  return (
    <Card role="alert" style={styles.card}>
      <CloseButton iconWidth={16} iconHeight={16} onPress={onClose} style={styles.close} />
      <Glyph name="lock" />
      <VerticalSpace />
      <H3 aria-level={2} translate="TRANSLATION.SIGN_IN.RESET_PASSWORD.HEADER" style={styles.centred} />
      <VerticalSpace size={SpacingScale.sm} />
      <Body translate="TRANSLATION.SIGN_IN.RESET_PASSWORD.BODY" translateParams={{ buttonName }} style={styles.centred} />
      <VerticalSpace />
      <CTAButton translationKey="TRANSLATION.SIGN_IN.RESET_PASSWORD.CTA" onPress={onPress} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', backgroundColor: orange._10 },
  close: { position: 'absolute', top: 0, right: 0, width: 44, height: 44 },
  centred: { textAlign: 'center' },
});
