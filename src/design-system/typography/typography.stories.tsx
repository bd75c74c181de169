import { ScrollView } from 'react-native';

import { Center } from '@/developer/catalogue/fixtures/Center';
import type { StoryModule } from '@/developer/catalogue/story';

import { Body } from './Body';
import { BodyBold } from './BodyBold';
import { BodyLong } from './BodyLong';
import { BodySmall } from './BodySmall';
import { Caption } from './Caption';
import { H1 } from './H1';
import { H2 } from './H2';
import { H3 } from './H3';
import { H4 } from './H4';
import { H5 } from './H5';
import { Overline } from './Overline';
import { Overline2 } from './Overline2';
import { Subtitle } from './Subtitle';
import { Timer } from './Timer';

const texts = { Timer, H1, H2, H3, H4, H5, Overline, Overline2, Subtitle, Body, BodyBold, BodySmall, BodyLong, Caption };

export const typographyStories: StoryModule = {
  kind: 'Typography',
  wrappers: [Center],
  stories: {
    'All styles': () => (
      <ScrollView>
        {Object.entries(texts).map(([name, Text]) => (
          <Text key={name}>{name}</Text>
        ))}
      </ScrollView>
    ),
  },
};
