import { Fragment } from 'react';

import { StickyFooterLayout } from '@/design-system/layout/StickyFooterLayout';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { H1 } from '@/design-system/typography/H1';
import { H2 } from '@/design-system/typography/H2';

import type { StoryModule } from '../story';
import { Buttons } from './Buttons';
import { Choices } from './Choices';
import { Contents } from './Contents';
import { Dialogs } from './Dialogs';
import { TextInputs } from './TextInputs';

const groups = [
  { name: 'Text inputs', Group: TextInputs },
  { name: 'Buttons', Group: Buttons },
  { name: 'Choices', Group: Choices },
  { name: 'Texts and content', Group: Contents },
  { name: 'Dialogs', Group: Dialogs },
];

/** The controls in the states that the other stories do not show, beside each other. */
export const controlStories: StoryModule = {
  kind: 'Controls',
  stories: {
    'All states': () => (
      <StickyFooterLayout testID="controlsScreen">
        <H1>Controls</H1>
        {groups.map(({ name, Group }) => (
          <Fragment key={name}>
            <H2 style={{ marginVertical: SpacingScale.md }}>{name}</H2>
            <Group />
          </Fragment>
        ))}
      </StickyFooterLayout>
    ),
  },
};
