import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { go } from '@/core/navigation/go';
import { TitleBar, titleBarHeight } from '@/design-system/guided/TitleBar';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';

/** Back to the exercise, or out of it without completing it. */
export function FollowUpTitleBar() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return <TitleBar header="TRANSLATION.EXERCISE_PAGE.FEEDBACK" back={() => navigation.goBack()} close={() => go(navigation, 'Home')} />;
}

/** The white card below the title bar. */
export const FollowUpCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

const styles = StyleSheet.create({
  card: {
    marginTop: titleBarHeight + SpacingScale.lg,
    marginHorizontal: SpacingScale.md,
    padding: SpacingScale.md,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
});
