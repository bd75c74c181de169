import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import type { ActivityTypeEnum } from '@/core/activities/activity';
import { ActivityColor } from '@/design-system/activity-headers/ActivityColor';

/** The soft shape behind a card's picture. It fills the card's right side, however high the card is. */
export const CardCoverBackground = ({ activityType }: { activityType: ActivityTypeEnum }) => (
  <Svg width="100%" height="100%" viewBox="0 0 128 150" preserveAspectRatio="none" aria-hidden style={StyleSheet.absoluteFill}>
    <Path d="M128 0H46C18 8 30 34 16 58-8 98 8 142 44 150h84Z" fill={ActivityColor[activityType].secondary} />
  </Svg>
);
