import { useNavigation, type StaticScreenProps } from '@react-navigation/native';

import { getResistanceBandUrl } from '@/core/config/marketRules';
import { go } from '@/core/navigation/go';
import type { TopRoutes } from '@/core/navigation/routes';
import { useAppConfig } from '@/core/root/contexts';
import { useSetStorageValue } from '@/core/storage/hooks';
import { getUserMarket } from '@/core/user/rules';
import { useUser } from '@/core/user/useUser';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';

import { EquipmentInfo } from './popups/EquipmentInfo';
import { ResistanceBandInfo } from './popups/ResistanceBandInfo';
import { activityInfoFor } from './popups/activityInfo';

/** Prepares the patient for exercises that need a mat or a band. */
export default function ActivityInfoModal({ route }: StaticScreenProps<TopRoutes['ActivityInfoModal']>) {
  const { week, primaryJoint } = route.params;
  const navigation = useNavigation();
  const pop = usePopOwnRoute();
  const appConfig = useAppConfig();
  const user = useUser();
  const { mutateAsync: storeSeenWeek } = useSetStorageValue('SEEN_WEEK_ACTIVITY');
  const info = activityInfoFor(primaryJoint, week);

  async function close() {
    await storeSeenWeek(week).catch(() => {}); // the storage has reported it; the information may come again
    pop();
  }
  function goToStore() {
    const url = getResistanceBandUrl(appConfig);
    const title = 'TRANSLATION.NAVIGATION.STORE';
    if (url) go(navigation, 'WebView', { title, url, showCloseButton: true, showBackButton: false, enableApplePay: true });
    return close();
  }

  if (!info) return null;
  const hasStore = primaryJoint === 'lower_back' && getUserMarket(user) === 'SE';
  return (
    <>
      <TransparentStatusBar />
      {hasStore ? (
        <ResistanceBandInfo week={week} joint={primaryJoint} picture={info.picture} onClose={close} onGoToStore={goToStore} />
      ) : (
        <EquipmentInfo {...info} onClose={close} />
      )}
    </>
  );
}
