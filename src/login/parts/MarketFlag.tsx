import { Image } from 'expo-image';

import france from '@/assets/images/login/flag-fr.svg';
import sweden from '@/assets/images/login/flag-se.svg';
import type { SelectableMarket } from '@/core/config/markets';

const flags = { SE: sweden, FR: france };
const size = { width: 22, height: 22 };

export const MarketFlag = ({ market }: { market: SelectableMarket }) => <Image source={flags[market]} style={size} aria-hidden />;
