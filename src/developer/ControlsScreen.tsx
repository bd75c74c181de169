import { Fragment } from 'react';

import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H1 } from '@/design-system/typography/H1';
import { H2 } from '@/design-system/typography/H2';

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
  return (
    <StickyFooterLayout testID="controlsScreen">
      <H1 role="heading" aria-level={1}>
        Controls
      </H1>
      {groups.map(({ name, Group }) => (
        <Fragment key={name}>
          <H2 role="heading" aria-level={2} style={{ marginVertical: SpacingScale.md }}>
            {name}
          </H2>
          <Group />
        </Fragment>
      ))}
    </StickyFooterLayout>
  );
}
