import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

import type { TopRoutes } from '@/core/navigation/routes';
import type { ScreenTracking } from '@/core/navigation/trackScreen';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { BackButton, CloseButton } from '@/design-system/layout/NavigationHeaderButtons';
import { Overline } from '@/design-system/typography/Overline';
import type { TranslationKey } from '@/localisation/textKeys';

export type Options = NativeStackNavigationOptions & ScreenTracking;

interface Header {
  title?: ReactNode;
  back?: () => void;
  close?: () => void;
}

const header = ({ title, back, close }: Header): Options => ({
  headerShown: true,
  headerTitle: () => title,
  headerTitleAlign: 'center',
  headerBackVisible: false,
  headerShadowVisible: false,
  headerLeft: () => back && <BackButton onPress={back} />,
  headerRight: () => close && <CloseButton onPress={close} />,
});

/** A screen that has no header of its own, but only a way out. */
export const closable = ({ navigation }: NativeStackScreenProps<ParamListBase>): Options => header({ close: () => navigation.goBack() });

interface PageHeader {
  back?: boolean;
  close?: boolean;
  testID?: string;
}

/** A page over the screen from which it was opened. */
export const page =
  (title: TranslationKey, { back = false, close = true, testID }: PageHeader = {}) =>
  ({ navigation }: NativeStackScreenProps<ParamListBase>): Options => {
    const leave = () => navigation.goBack();
    return {
      ...header({
        title: <Overline role="heading" translate={title} testID={testID} />,
        back: back ? leave : undefined,
        close: close ? leave : undefined,
      }),
    };
  };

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
    headerRight: () => <CloseButton testID="titleBarCloseButton" onPress={close} />,
  };
}
