import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';

import type { ScreenTracking } from '@/core/navigation/trackScreen';
import type { TranslationKey } from '@/localisation/textKeys';

import { HeaderTitle } from './HeaderTitle';
import { HeaderBackButton, HeaderCloseButton } from './NavigationHeaderButtons';

/** What the navigator knows of a screen, and how the analytics name it. */
export type Options = NativeStackNavigationOptions & ScreenTracking;

interface Header {
  title?: ReactNode;
  back?: () => void;
  close?: () => void;
}

export const header = ({ title, back, close }: Header): Options => ({
  headerShown: true,
  headerTitle: () => title,
  headerTitleAlign: 'center',
  headerBackVisible: false,
  headerShadowVisible: false,
  headerLeft: () => back && <HeaderBackButton onPress={back} />,
  headerRight: () => close && <HeaderCloseButton onPress={close} />,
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
    return header({
      title: <HeaderTitle translate={title} testID={testID} />,
      back: back ? leave : undefined,
      close: close ? leave : undefined,
    });
  };
