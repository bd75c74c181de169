import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions } from 'react-native';

import picture from '@/assets/images/subscriptions/summit.svg';
import { Center } from '@/developer/catalogue/fixtures/Center';
import { text, withKnobs, type StoryModule } from '@/developer/catalogue/story';

import { ActivityTitleBar } from '../activity-headers/ActivityTitleBar';
import { CTAButton } from '../buttons/CTAButton';
import { StandardButton } from '../buttons/StandardButton';
import { StandardTextInput } from '../inputs/StandardTextInput';
import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Body } from '../typography/Body';
import { H3 } from '../typography/H3';
import { H5 } from '../typography/H5';
import { Card } from './Card';
import { StickyFooterLayout } from './StickyFooterLayout';
import { VerticalSpace } from './VerticalSpace';

const words = {
  header: text('Header text', 'This is a card'),
  body: text('Body text', 'A card can contain anything you wish. In this case it contains a header, some body text and a button.'),
};

const SampleCard = ({ header, body, margin = 0 }: { header: string; body: string; margin?: number }) => (
  <Card style={{ marginHorizontal: margin }}>
    <H3 style={styles.words}>{header}</H3>
    <Body style={styles.words}>{body}</Body>
    <StandardButton translate="TRANSLATION.OK" />
  </Card>
);

export const cardStories: StoryModule = {
  kind: 'Card',
  wrappers: [Center],
  stories: {
    Regular: withKnobs(words, SampleCard),
    'With outer margin': withKnobs(words, props => <SampleCard {...props} margin={16} />),
  },
};

const next = <CTAButton translationKey="TRANSLATION.ACTIVITIES_TODAY.MEET_YOUR_PHYSIO.NEXT" style={{ alignSelf: 'center' }} />;
const latin =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua. Ut enim ad minim veniam, quis nostrud exercitation ullamco laboris nisi ut aliquip ex ea commodo consequat.';

function WidePicture() {
  const { width } = useWindowDimensions();
  return <Image source={picture} contentFit="contain" contentPosition="top right" style={{ width, height: width * 0.57 }} />;
}

export const screenLayoutStories: StoryModule = {
  kind: 'ScreenLayout',
  stories: {
    'StickyFooterLayout 1': () => (
      <StickyFooterLayout footer={next}>
        <H5>Example 1</H5>
        <VerticalSpace />
        <Body>{latin}</Body>
        <VerticalSpace />
        <Body>{latin}</Body>
        <VerticalSpace />
        <Body>Try presing text input to test softkeyboard + scroll</Body>
        <VerticalSpace />
        <StandardTextInput aria-label="Text" />
      </StickyFooterLayout>
    ),
    'StickyFooterLayout 2': () => (
      <StickyFooterLayout
        backgroundColor={Colors.whiteTemp}
        header={<WidePicture />}
        footer={
          <>
            {next}
            <VerticalSpace />
            {next}
          </>
        }
      >
        <H5>Example 2</H5>
        <Body>With header image (without safearea) and multiple buttons and too short to scroll</Body>
      </StickyFooterLayout>
    ),
    'StickyFooterLayout 3': () => (
      <StickyFooterLayout
        backgroundColor="white"
        header={<ActivityTitleBar title="Custom title bar" />}
        headerSafeArea={false}
        footer={next}
      >
        <VerticalSpace />
        <H5>Example 3</H5>
        <VerticalSpace />
        <Body>Custom title bar using safe area</Body>
      </StickyFooterLayout>
    ),
  },
};

const styles = StyleSheet.create({ words: { textAlign: 'center', marginBottom: SpacingScale.md } });
