import { StyleSheet } from 'react-native';

import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { readingColumn } from '../tokens/widths';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewProps } from './KeyboardAwareScrollView';
import { SafeAreaView } from './SafeAreaView';

/** A scrolling white page below a header. */
export function ScreenLayout({ children, style, contentContainerStyle, ...rest }: KeyboardAwareScrollViewProps) {
  return (
    <KeyboardAwareScrollView {...rest} style={[styles.page, style]} contentContainerStyle={[styles.content, contentContainerStyle]}>
      <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.column}>
        {children}
      </SafeAreaView>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1 },
  column: { ...readingColumn, flexGrow: 1, padding: SpacingScale.md },
});
