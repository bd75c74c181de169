import type { NotChronicScreenData, RedFlagScreenData } from '@/core/health-questions/questions';
import { dark_blue } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';
import { useTranslate } from '@/localisation/useTranslate';

import { QuestionTitle } from '../parts/QuestionTitle';

/** Why the intake ends here, and what to do now. */
export function EndText({ data }: { data: RedFlagScreenData | NotChronicScreenData }) {
  const translate = useTranslate();
  return (
    <>
      <QuestionTitle title={data.title} />
      <Body color={dark_blue._60} style={{ textAlign: 'center' }}>
        {data.subTitle(translate)}
      </Body>
    </>
  );
}
