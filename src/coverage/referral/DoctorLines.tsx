import { BodyBold } from '@/design-system/typography/BodyBold';

import type { Doctor } from './referralContext';

export const DoctorLines = ({ firstName, lastName, phone }: Doctor) => (
  <>
    <BodyBold>{`${firstName} ${lastName}`}</BodyBold>
    <BodyBold>{phone}</BodyBold>
  </>
);
