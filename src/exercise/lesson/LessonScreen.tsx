import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollView, StyleSheet, View } from 'react-native';

import { getActivitySubtitle, getActivityTitle } from '@/design-system/activity-headers/activityTitle';
import { ActivityTitleBar } from '@/design-system/activity-headers/ActivityTitleBar';
import { ActivityTopIllustration } from '@/design-system/activity-headers/ActivityTopIllustration';
import { StandardButton } from '@/design-system/buttons/StandardButton';
import { Glyph } from '@/design-system/icons/Glyph';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { useTranslate } from '@/localisation/useTranslate';

import { LessonContent } from './LessonContent';
import { useLessonContext, type LessonStack } from './lessonContext';
import { useLessonCompletion } from './useLessonCompletion';

/** The text of the lesson, and the way on: to its questions, or to "Done!". */
export function LessonScreen({ navigation }: NativeStackScreenProps<LessonStack, 'LessonIntro'>) {
  const { activity, libraryItem } = useLessonContext();
  const { text_lesson: lesson, completed_on } = activity;
  const complete = useLessonCompletion();
  const translate = useTranslate();
  const { paddingTop, paddingBottom } = useScreenPadding();

  const hasQuestions = lesson.questions.length > 0;
  const canComplete = !completed_on && !libraryItem;

  const onContinuePressed = () => navigation.navigate('Quiz', { analyticsParams: { activity } });

  return (
    <View style={[styles.page, { paddingTop }]}>
      <ActivityTitleBar title={getActivityTitle(translate, activity)} subtitle={getActivitySubtitle(translate, activity)} />
      <ScrollView style={styles.fill} contentContainerStyle={[styles.content, { paddingBottom }]}>
        <ActivityTopIllustration activityType={activity.type} illustrationUri={lesson.image_url} />
        <LessonContent blocks={lesson.content} />
        <View style={styles.spacer} />
        {canComplete && (
          <StandardButton
            translate={hasQuestions ? 'TRANSLATION.TEXT_LESSON.CONTINUE' : 'TRANSLATION.DONE'}
            rightIcon={<Glyph name={hasQuestions ? 'arrowRight' : 'check'} size={16} color={Colors.white} />}
            onPress={hasQuestions ? onContinuePressed : () => complete()}
          />
        )}
        {libraryItem && <VerticalSpace size={SpacingScale.lg2} />}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  spacer: { flexGrow: 1, minHeight: SpacingScale.lg },
});
