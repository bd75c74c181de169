import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useHealthQuestionsContext } from '@/core/health-questions/healthQuestionsContext';
import { ProgressBar } from '@/design-system/content/ProgressBar';
import { useNativeDriver } from '@/design-system/content/animationDriver';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { Colors } from '@/design-system/tokens/colors';
import { useTranslate } from '@/localisation/useTranslate';

import { QuestionHeaderHeight } from './parts/headerHeight';

interface HealthQuestionsLayoutProps {
  /** From the navigator's `layout`, as are `navigation` and `children`. */
  state: { index: number; routes: readonly { name: string }[] };
  navigation: { canGoBack(): boolean; goBack(): void };
  children: ReactNode;
  /** The routes that show questions. */
  questionRoutes: readonly string[];
  onClose: () => void;
}

const fade = 150;

/**
 * Lays one header over all questions of a stack, which stands still while they change below it:
 * `<Stack.Navigator layout={props => <HealthQuestionsLayout {...props} questionRoutes={['HealthQuestions']} onClose={close} />}>`
 */
export function HealthQuestionsLayout({ state, navigation, children, questionRoutes, onClose }: HealthQuestionsLayoutProps) {
  const translate = useTranslate();
  const { progress, repository, tag } = useHealthQuestionsContext();
  const question = tag === undefined ? undefined : repository?.get(tag);
  const { top } = useSafeAreaInsets();
  const isShown = questionRoutes.includes(state.routes[state.index]?.name ?? '');
  const [isDrawn, setIsDrawn] = useState(isShown);
  const [height, setHeight] = useState(0);
  const [opacity] = useState(() => new Animated.Value(0));
  if (isShown && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const change = Animated.timing(opacity, { toValue: isShown ? 1 : 0, duration: fade, useNativeDriver });
    change.start(({ finished }) => finished && setIsDrawn(isShown));
    return () => change.stop();
  }, [isShown, opacity]);

  return (
    <View style={styles.fill}>
      {isDrawn && (
        <Animated.View
          aria-hidden={!isShown}
          onLayout={event => setHeight(event.nativeEvent.layout.height)}
          style={[styles.header, !isShown && styles.leaving, { paddingTop: top, opacity }]}
        >
          <ProgressBar aria-label={question?.title(translate)} progress={progress} />
          <NavigationBar
            leftButton={navigation.canGoBack() ? { icon: 'back', testID: 'navBackButton', onPress: () => navigation.goBack() } : undefined}
            rightButton={{ icon: 'close', testID: 'navCloseButton', onPress: onClose }}
          />
        </Animated.View>
      )}
      <QuestionHeaderHeight value={height}>{children}</QuestionHeaderHeight>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: Colors.white },
  leaving: { pointerEvents: 'none' },
});
