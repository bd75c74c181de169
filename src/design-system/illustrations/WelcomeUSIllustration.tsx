import { Image, type ImageProps } from 'expo-image';

import clinician from '@/assets/images/health-questions/clinician.svg';

/** A clinician who waits behind a desk. */
export const WelcomeUSIllustration = ({ style, ...rest }: Omit<ImageProps, 'source'>) => (
  <Image {...rest} source={clinician} contentFit="contain" aria-hidden style={[{ width: 233, height: 133 }, style]} />
);
