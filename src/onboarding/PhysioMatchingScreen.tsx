import { useNavigation } from '@react-navigation/native';
import { Animated, StyleSheet, View } from 'react-native';

import { useDisabledAndroidBackButton } from '@/core/device/useDisabledAndroidBackButton';
import { useActiveTherapistQuery } from '@/core/treatment/activeTherapist';
import { Avatar } from '@/design-system/content/Avatar';
import { useProgress } from '@/design-system/content/useProgress';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

import type { OnboardingNavigation } from './onboardingStack';
import { MatchingAnimation, matchingTakes } from './parts/MatchingAnimation';
import { OnboardingPage } from './parts/OnboardingPage';
import { useAssignedTherapist } from './useAssignedTherapist';

/** Plays while the service chooses a physiotherapist, and leads on in any case. */
export default function PhysioMatchingScreen() {
  const navigation = useNavigation<OnboardingNavigation>();
  const { data: therapist } = useActiveTherapistQuery();
  useAssignedTherapist({ isAutomatic: true });
  useDisabledAndroidBackButton();

  const progress = useProgress({ duration: matchingTakes });
  const opacity = useProgress({ delay: matchingTakes, duration: 800, onEnd: () => navigation.push('PhysioIntro') });

  return (
    <OnboardingPage
      testID="physioMatchingScreen"
      picture={
        <View style={styles.picture}>
          <View>
            <MatchingAnimation progress={progress} />
            <Animated.View style={[styles.found, { opacity }]}>
              {therapist && (
                <Avatar
                  appearance="medium"
                  avatarUrl={therapist.avatars?.small}
                  fullName={`${therapist.first_name} ${therapist.last_name}`}
                  style={styles.avatar}
                />
              )}
            </Animated.View>
          </View>
        </View>
      }
    >
      <H3 aria-level={1} translate="TRANSLATION.PT_MATCHING.TITLE" style={styles.text} />
      <Body translate="TRANSLATION.PT_MATCHING.MESSAGE" style={styles.text} />
    </OnboardingPage>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', paddingTop: SpacingScale.xxl * 2 },
  found: { position: 'absolute', top: 58, right: 61 },
  avatar: { width: 49, height: 49 },
  text: { textAlign: 'center' },
});
