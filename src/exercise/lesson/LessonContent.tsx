import { StyleSheet, View } from 'react-native';

import type { TextLessonDetails } from '@/core/activities/activity';
import { HTML } from '@/design-system/content/HTML';
import { TextPresets } from '@/design-system/content/TextPresets';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { H4 } from '@/design-system/typography/H4';

import { LessonPicture } from './LessonPicture';
import { TextLessonTranslationContentElementType as Element } from './contentElements';

type Block = TextLessonDetails['content'][number];

function ContentBlock({ type, content }: Block) {
  switch (type) {
    case Element.HEADING:
      return <H4 aria-level={2}>{content}</H4>;
    case Element.PARAGRAPH:
      return <HTML source={{ html: content }} baseStyle={TextPresets.BodyLong} />;
    case Element.IMAGE:
      return <LessonPicture address={content} />;
    default:
      return null;
  }
}

/** The lesson's text. Blocks of a kind that this app does not know yet are left out. */
export function LessonContent({ blocks }: { blocks: Block[] }) {
  const hasTwoSections = blocks.length === 5 && blocks[2]?.type === Element.HEADING && blocks[1]?.type === Element.PARAGRAPH;
  return (
    <View style={styles.column}>
      {blocks.map((block, index) => {
        if (!block.content) return null;
        return (
          <View key={index}>
            <ContentBlock {...block} />
            {hasTwoSections && index === 1 && <VerticalSpace size={SpacingScale.xxl} />}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ column: { ...readingColumn, gap: SpacingScale.sm, paddingHorizontal: SpacingScale.lg } });
