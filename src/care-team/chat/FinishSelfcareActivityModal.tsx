import { Image } from 'expo-image';

import paused from '@/assets/images/chat/treatment-paused.svg';
import { GenericPopUpModal } from '@/design-system/dialogs/GenericPopUpModal';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';

/** Tells patients whose chat is closed where their care goes on. */
export default function FinishSelfcareActivityModal() {
  const close = usePopOwnRoute();
  return (
    <GenericPopUpModal
      icon={<Image source={paused} contentFit="contain" aria-hidden style={{ width: 240, height: 160 }} />}
      translateHeader="TRANSLATION.SELFCARE.FINISH_SELFCARE_MODAL.TITLE"
      translateMessage="TRANSLATION.SELFCARE.FINISH_SELFCARE_MODAL.BODY"
      buttons={[{ translate: 'TRANSLATION.OK', onPress: close }]}
      onClose={close}
    />
  );
}
