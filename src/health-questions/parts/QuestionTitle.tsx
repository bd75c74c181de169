import type { DeferredText } from '@/core/health-questions/questions';
import { H5 } from '@/design-system/typography/H5';
import { useTranslate } from '@/localisation/useTranslate';

export function QuestionTitle({ title }: { title: DeferredText }) {
  const translate = useTranslate();
  return (
    <H5 aria-level={1} style={{ textAlign: 'center' }}>
      {title(translate)}
    </H5>
  );
}
