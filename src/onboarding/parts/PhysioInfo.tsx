import { Image } from 'expo-image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import clinic from '@/assets/images/onboarding/clinic.svg';
import type { ActiveTherapist } from '@/core/treatment/activeTherapist';
import { Avatar } from '@/design-system/content/Avatar';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { widestPhone } from '@/design-system/tokens/widths';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

/** The height of the white hill at the bottom of the drawing, as a share of its width. The texts must end above it. */
const hill = 0.09;

interface PhysioInfoProps {
  assignedTherapist?: ActiveTherapist;
  /** It begins at the display's upper edge, not below the notch. */
  reachesTop?: boolean;
}

/** The patient's own physiotherapist: picture, name and profession. They are empty until the record has come. */
export function PhysioInfo({ assignedTherapist, reachesTop = false }: PhysioInfoProps) {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const { first_name = '', last_name = '', profession = '', avatars } = assignedTherapist ?? {};
  const name = `${first_name} ${last_name}`;
  const place = {
    minHeight: Math.min(width, widestPhone) * 0.56,
    paddingTop: reachesTop && top > 0 ? Math.max(60, top) : SpacingScale.md, // a browser's page begins below the notch
    paddingBottom: Math.max(60, width * hill),
  };

  return (
    <View style={[styles.header, place]}>
      <Image source={clinic} contentFit="cover" contentPosition="bottom" aria-hidden style={styles.picture} />
      <Avatar appearance="large" avatarUrl={avatars?.small} fullName={name} style={styles.avatar} />
      <H3 aria-level={1} style={styles.text}>
        {name}
      </H3>
      <Body
        translate="TRANSLATION.ONBOARDING.PHYSIO_INTRO.HEADER_SUBTITLE"
        translateParams={{ profession }}
        color={dark_blue._70}
        style={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', overflow: 'hidden', backgroundColor: blue._15 },
  picture: { ...StyleSheet.absoluteFill, bottom: -1 }, // otherwise the background shows as a thin line below it
  avatar: { borderWidth: 2, borderColor: Colors.white, marginBottom: SpacingScale.sm },
  text: { textAlign: 'center', paddingHorizontal: SpacingScale.md },
});
