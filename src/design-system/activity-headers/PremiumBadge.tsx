import { Image } from 'expo-image';

import picture from '@/assets/images/activities/premium-badge.svg';

/** Marks what belongs to the Premium plan. */
export const PremiumBadge = () => <Image source={picture} alt="Premium" style={size} />;

const size = { width: 24, height: 20 };
