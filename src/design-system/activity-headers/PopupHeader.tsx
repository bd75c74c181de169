import Svg, { Path } from 'react-native-svg';

import type { ActivityTypeEnum } from '@/core/activities/activity';

import { ActivityColor } from './ActivityColor';

/** The soft shape behind a large illustration, in the pale colour of the activity's kind. */
export const PopupHeader = ({ activityType }: { activityType: ActivityTypeEnum }) => (
  <Svg width="100%" height="100%" viewBox="0 0 360 202" preserveAspectRatio="none" aria-hidden>
    <Path d="M0 0h360v136c-18 34-62 52-112 44-44-7-66-26-112-16C84 175 28 176 0 128Z" fill={ActivityColor[activityType].secondary} />
  </Svg>
);
