import camera from '@/assets/images/care-team/guide-camera.svg';
import checkPhone from '@/assets/images/care-team/guide-check-phone.svg';
import microphone from '@/assets/images/care-team/guide-microphone.svg';
import notifications from '@/assets/images/care-team/guide-notifications.svg';
import openApp from '@/assets/images/care-team/guide-open-app.svg';
import ready from '@/assets/images/care-team/guide-ready.svg';
import type { Appointment } from '@/core/appointments/appointment';
import type { GuideButton, GuidePage } from '@/design-system/guided/GuideModal';
import type { PermissionName } from '@/platform/permissions/types';

/** What a call of this kind needs. A visit needs nothing. */
export const neededPermissions: Record<Appointment['medium'], PermissionName[]> = {
  video: ['camera', 'microphone'],
  voice: ['microphone'],
  phone: ['microphone'],
  face_to_face: [],
};

type Answers = { allow: () => Promise<void>; decline: () => void };
interface Questions {
  callType: Appointment['medium'];
  /** Until it is known whether camera and microphone are allowed, there are only the first two pages. */
  isKnown: boolean;
  /** The questions that the patient is asked. */
  callPermissions?: Answers;
  notificationPermission?: Answers;
}

const ask = ({ allow, decline }: Answers): GuideButton[] => [
  { translate: 'TRANSLATION.OK', icon: 'check', onPress: allow },
  { translate: 'TRANSLATION.CALL_PREP_GUIDE.NOT_NOW_BUTTON', isSecondary: true, onPress: decline },
];
const next: GuideButton[] = [{ translate: 'TRANSLATION.NEXT', icon: 'arrow' }];
const done: GuideButton[] = [{ translate: 'TRANSLATION.OK', icon: 'check' }];

export function guidePages({ callType, isKnown, callPermissions, notificationPermission }: Questions): GuidePage[] {
  const pages: Omit<GuidePage, 'lastPage'>[] = [
    {
      screenName: 'get_ready',
      image: ready,
      title: 'TRANSLATION.CALL_PREP_GUIDE.GETTING_READY',
      body: 'TRANSLATION.CALL_PREP_GUIDE.GETTING_READY_BODY',
      buttons: next,
    },
    {
      screenName: 'open_the_app',
      image: openApp,
      title: 'TRANSLATION.CALL_PREP_GUIDE.OPEN_THE_APP',
      body: 'TRANSLATION.CALL_PREP_GUIDE.OPEN_THE_APP_BODY',
      buttons: next,
    },
  ];
  if (!isKnown) return pages.map(page => ({ ...page, lastPage: false }));

  pages.push({
    screenName: 'check_your_phone',
    image: checkPhone,
    title: 'TRANSLATION.CALL_PREP_GUIDE.CHECK_YOUR_PHONE',
    body: 'TRANSLATION.CALL_PREP_GUIDE.CHECK_YOUR_PHONE_BODY',
    buttons: callPermissions || notificationPermission ? next : done,
  });
  if (callPermissions) {
    pages.push(
      callType === 'video'
        ? {
            screenName: 'cam_mic_access',
            image: camera,
            title: 'TRANSLATION.CALL_PREP_GUIDE.CAMERA_MIC_ACCESS',
            body: 'TRANSLATION.CALL_PREP_GUIDE.CAMERA_MIC_ACCESS_BODY',
            buttons: ask(callPermissions),
          }
        : {
            screenName: 'mic_access',
            image: microphone,
            title: 'TRANSLATION.CALL_PREP_GUIDE.MIC_ACCESS',
            body: 'TRANSLATION.CALL_PREP_GUIDE.MIC_ACCESS_BODY',
            buttons: ask(callPermissions),
          },
    );
  }
  if (notificationPermission) {
    pages.push({
      screenName: 'allow_notifications',
      image: notifications,
      title: 'TRANSLATION.CALL_PREP_GUIDE.ALLOW_NOTIFICATIONS',
      body: 'TRANSLATION.CALL_PREP_GUIDE.ALLOW_NOTIFICATIONS_BODY',
      buttons: ask(notificationPermission),
    });
  }
  return pages.map((page, index) => ({ ...page, lastPage: index === pages.length - 1 }));
}
