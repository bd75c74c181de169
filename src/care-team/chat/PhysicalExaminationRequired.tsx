import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import picture from '@/assets/images/chat/examination-first.svg';
import { useAppActions } from '@/core/root/contexts';
import { useApi } from '@/core/server/useApi';
import { HTML } from '@/design-system/content/HTML';
import { TextPresets } from '@/design-system/content/TextPresets';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { WidePicture } from '@/design-system/layout/WidePicture';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H3 } from '@/design-system/typography/H3';
import { useTranslate } from '@/localisation/useTranslate';

/** Stands in place of the chat until the patient has been examined. */
export function PhysicalExaminationRequired() {
  const translate = useTranslate();
  const { api } = useApi();
  const { refreshUser } = useAppActions();
  const lookAgain = useCallback(() => void refreshUser(api).catch(() => {}), [api, refreshUser]); // the record at hand stays
  useFocusEffect(lookAgain);
  return (
    <SafeAreaView edges={['top']} style={styles.page}>
      <TransparentStatusBar />
      <ScrollView contentContainerStyle={styles.content}>
        <WidePicture source={picture} />
        <View style={styles.words}>
          <H3 role="heading" aria-level={1} translate="TRANSLATION.PHYSICAL_EXAMINATION_SCREEN.HEADER" />
          <HTML source={{ html: translate('TRANSLATION.PHYSICAL_EXAMINATION_SCREEN.BODY') }} baseStyle={TextPresets.B2} />
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { paddingBottom: 100 },
  words: { ...readingColumn, gap: SpacingScale.sm2, padding: SpacingScale.lg },
});
