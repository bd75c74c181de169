import type { StaticScreenProps } from '@react-navigation/native';
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { TopRoutes } from '@/core/navigation/routes';
import { Card } from '@/design-system/layout/Card';
import { SafeAreaView } from '@/design-system/layout/SafeAreaView';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { blue, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn, widestPhone } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';
import { H4 } from '@/design-system/typography/H4';
import { Subtitle } from '@/design-system/typography/Subtitle';

/** Who the physiotherapist is, in their own words. */
export default function PhysioBioModal({ route }: StaticScreenProps<TopRoutes['PhysioBioModal']>) {
  const { activeTherapist } = route.params;
  const { first_name, last_name, profession, avatars } = activeTherapist;
  const cards = [
    { testID: 'physioExperience', translate: 'TRANSLATION.ABOUT_THERAPIST_EXPERIENCE', text: activeTherapist.bio_experience },
    { testID: 'physioAvailability', translate: 'TRANSLATION.ABOUT_THERAPIST_AVAILABILITY', text: activeTherapist.bio_availability },
    { testID: 'physioInterests', translate: 'TRANSLATION.ABOUT_THERAPIST_INTERESTS', text: activeTherapist.bio_outside_the_clinic },
  ] as const;

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.page}>
      <TransparentStatusBar />
      <ScrollView testID="physioBioModal" alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        {avatars?.large && <Image source={avatars.large} contentFit="cover" contentPosition="top" aria-hidden style={styles.photo} />}
        <View style={styles.name}>
          <H3 role="heading" aria-level={2}>{`${first_name} ${last_name}`}</H3>
          <Subtitle translate="TRANSLATION.THERAPIST_ROLE" translateParams={{ profession }} color={dark_blue._70} />
        </View>
        <Card testID="physioBio" shouldHaveShadows={false} style={styles.card}>
          <H4 translate="TRANSLATION.ABOUT_THERAPIST" translateParams={{ therapist: first_name }} />
          <Body>{activeTherapist.bio}</Body>
        </Card>
        {cards.map(
          ({ testID, translate, text }) =>
            text && (
              <Card key={testID} testID={testID} shouldHaveShadows={false} style={styles.card}>
                <H4 translate={translate} />
                <Body>{text}</Body>
              </Card>
            ),
        )}
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._15 },
  content: { ...readingColumn, paddingBottom: SpacingScale.lg },
  photo: { width: '100%', maxWidth: widestPhone, height: 365, alignSelf: 'center' },
  name: { padding: SpacingScale.lg },
  card: { gap: SpacingScale.sm, marginHorizontal: SpacingScale.md, marginBottom: SpacingScale.md, padding: SpacingScale.md },
});
