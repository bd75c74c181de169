import type { NativeStackScreenProps } from '@react-navigation/native-stack';

import type { TopRoutes } from '@/core/navigation/routes';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { HeaderCloseButton } from '@/design-system/layout/NavigationHeaderButtons';
import { header, type Options } from '@/design-system/layout/pageOptions';
import { Overline } from '@/design-system/typography/Overline';

export function physioBioOptions({ navigation, route }: NativeStackScreenProps<TopRoutes, 'PhysioBioModal'>): Options {
  const { profession } = route.params.activeTherapist;
  function close() {
    analytics.track(AnalyticEvents.MESSAGE_TAB.PHYSIO_PROFILE_VIEWED);
    navigation.goBack();
  }
  const title = (
    <Overline role="heading" translate="TRANSLATION.ONBOARDING.PHYSIO_INTRO.HEADER_SUBTITLE" translateParams={{ profession }} />
  );
  return {
    ...header({ title }),
    headerRight: () => <HeaderCloseButton testID="titleBarCloseButton" onPress={close} />,
  };
}
