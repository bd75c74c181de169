import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { KeyboardDismissingPressable } from '@/design-system/buttons/KeyboardDismissingPressable';
import { ArrowDownIcon } from '@/design-system/icons/ArrowDownIcon';
import { ArrowUpIcon } from '@/design-system/icons/ArrowUpIcon';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { getMaxFontSizeMultiplier } from '@/design-system/typography/getMaxFontSizeMultiplier';
import { Overline } from '@/design-system/typography/Overline';
import { TypographyStyles, TypographyType } from '@/design-system/typography/TypographyStyles';

const shownLines = 5;
const { fontSize, lineHeight } = TypographyStyles[TypographyType.BODY];
const triangle = { width: 11, height: 7 };

/** A text of which only the first lines show until the patient wants the rest. */
export function Biography({ text }: { text: string }) {
  const { fontScale } = useWindowDimensions();
  const [lines, setLines] = useState(0);
  const [expanded, setExpanded] = useState(false);
  // Browsers do not tell the lines of a text, only its height.
  const heightOfLine = lineHeight * Math.min(fontScale, getMaxFontSizeMultiplier(fontSize) ?? fontScale);

  return (
    <>
      <Body
        numberOfLines={expanded ? 0 : shownLines}
        onLayout={event => setLines(Math.round(event.nativeEvent.layout.height / heightOfLine))}
      >
        {text}
      </Body>
      {lines >= shownLines && (
        <KeyboardDismissingPressable aria-expanded={expanded} onPress={() => setExpanded(!expanded)} style={styles.toggle}>
          <Overline
            translate={
              expanded
                ? 'TRANSLATION.ACTIVITIES_TODAY.MEET_YOUR_PHYSIO.SHOW_LESS'
                : 'TRANSLATION.ACTIVITIES_TODAY.MEET_YOUR_PHYSIO.READ_MORE'
            }
          />
          {expanded ? <ArrowUpIcon {...triangle} /> : <ArrowDownIcon {...triangle} />}
        </KeyboardDismissingPressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: SpacingScale.sm, minHeight: 44 },
});
