import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

interface FormPageProps {
  ref?: Ref<ScrollView>;
  onContentSizeChange?: () => void;
  testID?: string;
  children: ReactNode;
}

/** A question below the header, with what the patient answers it with. */
export function FormPage({ ref, onContentSizeChange, testID, children }: FormPageProps) {
  const { paddingBottom } = useScreenPadding();
  return (
    <View testID={testID} style={styles.page}>
      <KeyboardAwareScrollView
        ref={ref}
        onContentSizeChange={onContentSizeChange}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        {children}
      </KeyboardAwareScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.md, padding: SpacingScale.md },
});
