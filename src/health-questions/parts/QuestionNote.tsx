import type { DeferredText } from '@/core/health-questions/questions';
import { Colors } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';
import { useTranslate } from '@/localisation/useTranslate';

/** Says something about how to answer. */
export function QuestionNote({ text }: { text: DeferredText }) {
  const translate = useTranslate();
  return (
    <Body color={Colors.secondary} style={{ textAlign: 'center' }}>
      {text(translate)}
    </Body>
  );
}
