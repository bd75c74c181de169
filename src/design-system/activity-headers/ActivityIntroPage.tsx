import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ActivityTypeEnum } from '@/core/activities/activity';
import type { TranslationKey } from '@/localisation/textKeys';

import { useScreenPadding } from '../layout/useScreenPadding';
import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { readingColumn } from '../tokens/widths';
import { Body } from '../typography/Body';
import { H5 } from '../typography/H5';
import { ActivityTopIllustration } from './ActivityTopIllustration';

interface ActivityIntroPageProps {
  activityType: ActivityTypeEnum;
  pictureSize?: { width: number; height: number };
  heading: TranslationKey;
  body: TranslationKey;
  /** The buttons at the foot of the page. */
  children: ReactNode;
}

/** The first page of an activity: what it is about, and the way in. */
export function ActivityIntroPage({ activityType, pictureSize, heading, body, children }: ActivityIntroPageProps) {
  const { paddingBottom } = useScreenPadding();
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom }]}>
      <ActivityTopIllustration activityType={activityType} {...pictureSize} />
      <View style={styles.texts}>
        <H5 role="heading" aria-level={2} translate={heading} />
        <Body translate={body} />
      </View>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, gap: SpacingScale.sm },
  texts: { ...readingColumn, flexGrow: 1, gap: SpacingScale.md, paddingHorizontal: SpacingScale.lg, paddingBottom: SpacingScale.md },
});
