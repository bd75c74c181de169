import { useBeginTreatment } from '@/core/treatment/useBeginTreatment';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { Body } from '@/design-system/typography/Body';
import { useTranslate } from '@/localisation/useTranslate';

import { ProgressCard } from './ProgressCard';

/** Without a treatment there is no progress to show, only the way into one. */
export function BeginTreatmentCard() {
  const translate = useTranslate();
  const beginTreatment = useBeginTreatment();

  return (
    <ProgressCard title={translate('TRANSLATION.EXPLORE.EMPTY_STATES.PROFILE.TITLE')}>
      <Body translate="TRANSLATION.EXPLORE.EMPTY_STATES.PROFILE.BODY" />
      <CTAButton translationKey="TRANSLATION.EXPLORE.EMPTY_STATES.PROFILE.CTA" onPress={beginTreatment} />
    </ProgressCard>
  );
}
