import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ActivityTopIllustration } from '@/design-system/activity-headers/ActivityTopIllustration';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';

import { useAttestationContext, type AttestationStack } from './attestationContext';

/** Why the patient is asked. */
export function AttestationIntro({ navigation }: NativeStackScreenProps<AttestationStack, 'Intro'>) {
  const { intro } = useAttestationContext().activityConfiguration.layout;
  const { paddingBottom } = useScreenPadding();
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom }]}>
      <ActivityTopIllustration activityType="attestation_form" />
      <View style={styles.texts}>
        <H5 role="heading" aria-level={2} translate={intro.header} />
        <Body translate={intro.body} />
      </View>
      <StandardButton
        translate="TRANSLATION.ATTESTATION.CONTINUE"
        rightIcon={<Glyph name="arrowRight" size={16} color={Colors.white} />}
        onPress={() => navigation.navigate('UnderCareQuestion')}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1 },
  texts: { ...readingColumn, flexGrow: 1, gap: SpacingScale.md, paddingHorizontal: SpacingScale.lg, paddingBottom: SpacingScale.lg },
});
