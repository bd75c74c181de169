import { Image } from 'expo-image';
import { Dimensions } from 'react-native';

import attestation from '@/assets/images/activities/attestation-large.svg';
import examination from '@/assets/images/activities/examination-large.svg';
import functionalTest from '@/assets/images/activities/functional-test-large.svg';
import introduction from '@/assets/images/activities/introduction-large.svg';
import membership from '@/assets/images/activities/membership-large.svg';
import payment from '@/assets/images/activities/payment-large.svg';
import physio from '@/assets/images/activities/physio-large.svg';
import questionnaire from '@/assets/images/activities/questionnaire-large.svg';
import referral from '@/assets/images/activities/referral-large.svg';
import weeklyReport from '@/assets/images/activities/weekly-report-large.svg';
import type { ActivityTypeEnum } from '@/core/activities/activity';

import { ScreenTopIllustration } from '../layout/ScreenTopIllustration';
import { widestPhone } from '../tokens/widths';
import { PopupHeader } from './PopupHeader';

interface Illustration {
  picture: number;
  /** Its own size; else the screen decides. */
  size?: { width: number; height: number };
}

const screenWidth = Math.min(Dimensions.get('window').width, widestPhone);

const illustrations: Partial<Record<ActivityTypeEnum, Illustration>> = {
  w1_health_report: { picture: questionnaire },
  followup_health_report: { picture: questionnaire },
  weekly_health_report: { picture: weeklyReport },
  book_medical_referral_meeting: { picture: referral },
  attestation_form: { picture: attestation },
  functional_test: { picture: functionalTest },
  physical_examination: { picture: examination },
  introduction: { picture: introduction, size: { width: 61, height: 123 } },
  meet_your_pt: { picture: physio, size: { width: 81, height: 135 } },
  self_care_activation: { picture: membership, size: { width: 160, height: 210 } },
  payment_details: { picture: payment, size: { width: screenWidth, height: screenWidth } },
};

interface ActivityTopIllustrationProps {
  activityType: ActivityTypeEnum;
  /** A drawing on the web, shown instead of the kind's own. */
  illustrationUri?: string;
  width?: number;
  height?: number;
}

/** The large picture that an activity begins and ends with. */
export function ActivityTopIllustration({ activityType, illustrationUri, width = 163, height = 174 }: ActivityTopIllustrationProps) {
  const { picture, size = { width, height } } = illustrations[activityType] ?? {};
  return (
    <ScreenTopIllustration
      blob={<PopupHeader activityType={activityType} />}
      illustrationUri={illustrationUri}
      icon={picture && <Image source={picture} contentFit="contain" aria-hidden style={size} />}
    />
  );
}
