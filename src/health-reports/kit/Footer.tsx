import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { StandardButton } from '@/design-system/buttons/StandardButton';
import { FormStyles } from '@/design-system/choices/FormStyles';
import { Fade, FadeVariant } from '@/design-system/content/Fade';
import { Glyph } from '@/design-system/icons/Glyph';
import { Colors } from '@/design-system/tokens/colors';
import { Shadows } from '@/design-system/tokens/shadows';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Subtitle } from '@/design-system/typography/Subtitle';

type ButtonProps = Omit<ComponentProps<typeof StandardButton>, 'translate' | 'translateParams'>;

/** Shown in place of the step's button while answers are missing. */
export const NotDoneYet = () => <Subtitle translate="TRANSLATION.FOLLOWUP_HEALTH_PAGE.NOT_DONE.MESSAGE" style={FormStyles.fillMessage} />;

interface FooterProps {
  isValid: boolean;
  /** Shows Next even while answers are missing. `onNext` is then called with false. */
  visible?: boolean;
  onNext: (valid: boolean) => unknown;
}

/** The end of a step: Next, or a note that answers are missing. */
export const Footer = ({ isValid, visible = false, onNext }: FooterProps) =>
  isValid || visible ? (
    <Fade visible duration={500} variant={FadeVariant.FADE_IN}>
      <StandardButton
        testID="followUpHealthNextButton"
        translate="TRANSLATION.NEXT"
        rightIcon={<Glyph name="arrowRight" size={20} color={Colors.white} />}
        onPress={() => onNext(isValid)}
        style={styles.button}
      />
    </Fade>
  ) : (
    <NotDoneYet />
  );

/** The end of a report's last step. */
export const SaveButton = (props: ButtonProps) => (
  <Fade visible duration={500} variant={FadeVariant.FADE_IN}>
    <StandardButton testID="followUpHealthSaveButton" {...props} translate="TRANSLATION.SAVE" style={styles.button} />
  </Fade>
);

const styles = StyleSheet.create({ button: { marginTop: SpacingScale.sm, ...Shadows.button } });
