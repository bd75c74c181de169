import { useNavigation } from '@react-navigation/native';
import { Fragment, useEffect, useState } from 'react';

import { useAppConfig } from '@/core/root/contexts';
import { ActivityIndicator } from '@/design-system/content/ActivityIndicator';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H1 } from '@/design-system/typography/H1';
import { H2 } from '@/design-system/typography/H2';
import { loadTexts } from '@/localisation/tables';

import { Buttons } from './controls/Buttons';
import { Choices } from './controls/Choices';
import { Contents } from './controls/Contents';
import { Dialogs } from './controls/Dialogs';
import { TextInputs } from './controls/TextInputs';

const groups = [
  { name: 'Text inputs', Group: TextInputs },
  { name: 'Buttons', Group: Buttons },
  { name: 'Choices', Group: Choices },
  { name: 'Texts and content', Group: Contents },
  { name: 'Dialogs', Group: Dialogs },
];

/** Every control of the design system in every state: where developers look at what they change. */
export default function ControlsScreen() {
  const navigation = useNavigation();
  const { locale } = useAppConfig();
  const [hasTexts, setHasTexts] = useState(false);

  // The page opens before sign-in, when only the texts of the first screens have been fetched.
  useEffect(() => {
    const show = () => setHasTexts(true);
    loadTexts(locale, { signedIn: true }).then(show, show);
  }, [locale]);

  if (!hasTexts) return <ActivityIndicator size="large" />;
  return (
    <StickyFooterLayout
      testID="controlsScreen"
      headerSafeArea
      header={<NavigationBar rightButton={{ icon: 'close', onPress: () => navigation.goBack() }} />}
    >
      <H1>Controls</H1>
      {groups.map(({ name, Group }) => (
        <Fragment key={name}>
          <H2 style={{ marginVertical: SpacingScale.md }}>{name}</H2>
          <Group />
        </Fragment>
      ))}
    </StickyFooterLayout>
  );
}
