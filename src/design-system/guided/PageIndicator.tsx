import { StyleSheet, View } from 'react-native';

import { CheckmarkBadge } from '../icons/CheckmarkBadge';
import { Colors, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { BodySmallBold } from '../typography/BodySmallBold';

interface PageIndicatorProps {
  /** Counted from 1. */
  currentStep: number;
  totalSteps: number;
}

/** Shows how far the patient has come in a flow of a few steps. */
export const PageIndicator = ({ currentStep, totalSteps }: PageIndicatorProps) => (
  <View accessible role="img" aria-label={`${currentStep} / ${totalSteps}`} style={styles.row}>
    {Array.from({ length: totalSteps }, (_, index) => index + 1).map(step =>
      step < currentStep ? (
        <CheckmarkBadge key={step} width={size} height={size} />
      ) : (
        <View key={step} style={[styles.marker, step === currentStep && styles.current]}>
          <BodySmallBold allowFontScaling={false} color={step === currentStep ? Colors.white : Colors.secondary}>
            {step}
          </BodySmallBold>
        </View>
      ),
    )}
  </View>
);

const size = 28;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: SpacingScale.sm, paddingVertical: SpacingScale.md },
  marker: {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: dark_blue._10,
  },
  current: { backgroundColor: dark_blue._90 },
});
