import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { useState } from 'react';
import { Easing, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCompleteActivity } from '@/core/activities/useCompleteActivity';
import { useStoreEnabled } from '@/core/config/useStoreEnabled';
import { useHardwareBack } from '@/core/device/useHardwareBack';
import { useAppConfig } from '@/core/root/contexts';
import { ActivityTypeForLegacyTracking } from '@/core/telemetry/activityTypeNames';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { Fade, FadeVariant } from '@/design-system/content/Fade';
import { PageIndicator } from '@/design-system/guided/PageIndicator';
import { TitleBar, titleBarHeight } from '@/design-system/guided/TitleBar';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { fadeTo } from '@/design-system/layout/fadeTo';
import { blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';

import { GetStartedContentContainer } from './GetStartedContentContainer';
import { useGetStartedContext } from './getStartedContext';
import { slidesFor } from './slides';

const type = 'introduction';

/** A few slides on how the treatment works. */
export function HowTreatmentWorks({ navigation }: NativeStackScreenProps<{ HowTreatmentWorks: undefined }>) {
  const { activity, routeKey } = useGetStartedContext();
  const { market } = useAppConfig();
  const storeEnabled = useStoreEnabled();
  const completeActivity = useCompleteActivity(routeKey);
  const { top, bottom } = useSafeAreaInsets();
  const [step, setStep] = useState(1);

  const slides = slidesFor(market, storeEnabled);
  // The shop may close while its slide is in view.
  const current = Math.min(step, slides.length);
  const slide = slides[current - 1];
  const isLast = current === slides.length;

  /** False on the first slide, where going back leaves the introduction. */
  function showPrevious() {
    if (current > 1) setStep(current - 1);
    return current > 1;
  }
  useHardwareBack(showPrevious);

  function next() {
    analytics.track(AnalyticEvents.WARM_WELCOME.ACTIVITY_HOW_THE_TREATMENT_WORKS_STEP_VIEWED, { step: current + 1 });
    setStep(current + 1);
  }

  const finish = () =>
    completeActivity({
      activity: { id: activity.id, type },
      tracking: { activity_type: ActivityTypeForLegacyTracking[type] },
      analyticsScreenName: AnalyticScreens.GET_STARTED.COMPLETED,
      popup: { translateHeader: 'TRANSLATION.WEEK_ZERO_INTRO_COMPLETED.TITLE' },
    });

  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      <KeyboardAwareScrollView
        key={current}
        style={styles.fill}
        contentContainerStyle={[readingColumn, { paddingTop: top + titleBarHeight, paddingBottom: bottom + 88 }]}
      >
        <PageIndicator currentStep={current} totalSteps={slides.length} />
        <Fade visible variant={FadeVariant.FADE_IN} duration={750} easing={Easing.inOut(Easing.sin)}>
          <GetStartedContentContainer
            illustration={<Image source={slide?.icon} contentFit="contain" aria-hidden style={styles.picture} />}
            title={slide?.title}
            text={slide?.text}
          />
        </Fade>
      </KeyboardAwareScrollView>
      <TitleBar
        header="TRANSLATION.WEEK_ZERO_SLIDES.TITLE"
        back={() => showPrevious() || navigation.goBack()}
        close={() => navigation.goBack()}
      />
      <LinearGradient colors={fadeTo(blue._10)} style={styles.fade} />
      <View style={[styles.button, { bottom: bottom + SpacingScale.md }]}>
        {isLast ? (
          <CTAButton key="finish" translationKey="TRANSLATION.WEEK_ZERO_SLIDE_SIX.CTA" icon="check" onPress={finish} />
        ) : (
          <CTAButton key="next" translationKey="TRANSLATION.WEEK_ZERO_SLIDES.CTA" icon="arrow" onPress={next} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  fill: { flex: 1 },
  picture: { width: 240, height: 180 },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 88, pointerEvents: 'none' },
  button: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
