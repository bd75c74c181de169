import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import goal from '@/assets/images/groups/guide-goal.svg';
import progress from '@/assets/images/groups/guide-progress.svg';
import share from '@/assets/images/groups/guide-share.svg';
import welcome from '@/assets/images/groups/guide-welcome.svg';
import { useSetStorageValue } from '@/core/storage/hooks';
import { AnalyticEvents } from '@/core/telemetry/analytics';
import { GuideModal, type GuidePage } from '@/design-system/guided/GuideModal';

const pages: GuidePage[] = [
  {
    image: welcome,
    title: 'TRANSLATION.GROUP_GUIDE.STEP1.HEADER',
    body: 'TRANSLATION.GROUP_GUIDE.STEP1.TEXT',
    buttons: [{ translate: 'TRANSLATION.GROUP_GUIDE.STEP1.CTA_CONTINUE' }],
    lastPage: false,
  },
  {
    image: goal,
    title: 'TRANSLATION.GROUP_GUIDE.STEP2.HEADER',
    body: 'TRANSLATION.GROUP_GUIDE.STEP2.TEXT',
    buttons: [{ translate: 'TRANSLATION.GROUP_GUIDE.STEP2.CTA_CONTINUE' }],
    lastPage: false,
  },
  {
    image: progress,
    title: 'TRANSLATION.GROUP_GUIDE.STEP3.HEADER',
    body: 'TRANSLATION.GROUP_GUIDE.STEP3.TEXT',
    buttons: [{ translate: 'TRANSLATION.GROUP_GUIDE.STEP3.CTA_CONTINUE' }],
    lastPage: false,
  },
  {
    image: share,
    title: 'TRANSLATION.GROUP_GUIDE.STEP4.HEADER',
    body: 'TRANSLATION.GROUP_GUIDE.STEP4.TEXT',
    buttons: [{ translate: 'TRANSLATION.GROUP_GUIDE.STEP4.CTA_CONTINUE' }],
    lastPage: true,
    checkmarkBulletList: [
      'TRANSLATION.GROUP_GUIDE.STEP4.BULLET1',
      'TRANSLATION.GROUP_GUIDE.STEP4.BULLET2',
      'TRANSLATION.GROUP_GUIDE.STEP4.BULLET3',
    ],
  },
];

/** Shows members around when their group starts. It counts as seen from its first page on. */
export function GroupsGuideScreen() {
  const navigation = useNavigation();
  const { mutate: setViewed } = useSetStorageValue('GROUPS_GUIDE_VIEWED');
  useEffect(() => setViewed(true), [setViewed]);

  return (
    <GuideModal
      modalPages={pages}
      onFinish={navigation.goBack}
      analyticsScreenName={AnalyticEvents.GROUPS.TOUR_PAGE}
      analyticsClosedName={AnalyticEvents.GROUPS.TOUR_CLOSED}
      analyticsFinishedName={AnalyticEvents.GROUPS.TOUR_FINISHED}
      enableSwiping
      animateText
    />
  );
}
