import { mostStars, Stars } from '@/design-system/choices/Stars';
import { H5 } from '@/design-system/typography/H5';
import { useTranslate } from '@/localisation/useTranslate';

interface RatingProps {
  /** 0 while there is none. */
  grade: number;
  onGraded: (grade: number) => void;
  'aria-label': string | undefined;
}

/** A grade in stars, and below them in figures. */
export function Rating({ grade, onGraded, 'aria-label': label }: RatingProps) {
  const translate = useTranslate();
  return (
    <>
      <Stars aria-label={label} rating={grade} onRatingChanged={onGraded} />
      {grade > 0 && (
        <H5>
          {translate('TRANSLATION.FOLLOWUP_HEALTH_PAGE.RATING.GRADE')}
          {grade}/{mostStars}
        </H5>
      )}
    </>
  );
}
