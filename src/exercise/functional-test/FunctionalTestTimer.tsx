import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useKeepAwake } from 'expo-keep-awake';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import soundAsset from '@/assets/sounds/physical_function_sound.mp3';
import { go } from '@/core/navigation/go';
import { ActivityTypeForLegacyTracking } from '@/core/telemetry/activityTypeNames';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { reportError } from '@/core/telemetry/trace';
import { BackButton } from '@/design-system/buttons/BackButton';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { ButtonHeight, StandardButton } from '@/design-system/buttons/StandardButton';
import { TextButton } from '@/design-system/buttons/TextButton';
import { LiveMessage } from '@/design-system/content/LiveMessage';
import { Glyph } from '@/design-system/icons/Glyph';
import { blue, Colors, dark_blue } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { BaseText } from '@/design-system/typography/BaseText';
import { Body } from '@/design-system/typography/Body';
import { H5 } from '@/design-system/typography/H5';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { createSound } from '@/platform/sound';

import { CircularProgress } from './CircularProgress';
import { CountdownStates, Durations, headers, newRun, nextStage } from './countdown';
import { DebugSkipButton } from './DebugSkipButton';
import { DurationCountdown } from './DurationCountdown';
import type { FunctionalTestStack } from './functionalTestContext';

/** Ticks through the warm-up, calls the start and the end. */
const sound = createSound(soundAsset, { silentSwitch: 'ignored' }, error => reportError(error, 'warn'));
const soundStartsAfter = 100;

/** Lets the patient get ready, then gives 30 seconds. */
export function FunctionalTestTimer({ navigation, route }: NativeStackScreenProps<FunctionalTestStack, 'FunctionalTestTimer'>) {
  const { activity } = route.params;
  const { top, bottom } = useSafeAreaInsets();
  const [run, setRun] = useState(newRun);
  const { state, since } = run;
  const isWarmup = state === CountdownStates.WARMUP;
  const isFinished = state === CountdownStates.FINISHED;
  const properties = { activity_type: ActivityTypeForLegacyTracking[activity.type] };

  /** A phone on its side is too low to show the button below the ring: it is scrolled into view. */
  const page = useRef<ScrollView>(null);
  useEffect(() => {
    if (isFinished) page.current?.scrollToEnd();
  }, [isFinished]);

  useKeepAwake('FunctionalTestTimer', { suppressDeactivateWarnings: true });
  useEffect(() => {
    const start = setTimeout(() => sound.play(), soundStartsAfter);
    return () => {
      clearTimeout(start);
      sound.stop();
    };
  }, []);

  function startOver() {
    setRun(newRun());
    sound.stop();
    sound.play();
    analytics.track(AnalyticEvents.ACTIVITY.FUNCTIONAL_TEST_RESTARTED);
  }
  function done() {
    analytics.track(AnalyticEvents.ACTIVITY.COUNTDOWN_DONE_BUTTON_TAPPED, properties);
    navigation.navigate('FunctionalTestFollowUp', { activity });
  }
  function back() {
    analytics.track(AnalyticEvents.ACTIVITY.COUNTDOWN_BACK_BUTTON_PRESSED, properties);
    navigation.goBack();
  }
  function close() {
    analytics.track(AnalyticEvents.ACTIVITY.COUNTDOWN_CLOSED, properties);
    go(navigation, 'Home');
  }

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBar style="dark" />
      <View style={styles.bar}>
        <BackButton onPress={back} />
        <CloseButton testID="functionalTestTimerCloseButton" onPress={close} />
      </View>
      <ScrollView ref={page} contentContainerStyle={styles.content}>
        <LiveMessage role="status" style={styles.header}>
          <View style={styles.headerText}>
            <H5 color={isWarmup ? Colors.secondary : dark_blue._70} style={styles.centred}>
              <BaseText variant={TypographyType.H5} color={isWarmup ? Colors.secondary : dark_blue._70} translate={headers[state]} />
              {isWarmup && (
                <BaseText
                  variant={TypographyType.H5}
                  color={dark_blue._70}
                  translate="TRANSLATION.FUNCTIONAL_TEST_PAGE.COUNTDOWN_HEADER_PT2"
                />
              )}
            </H5>
          </View>
        </LiveMessage>
        <View style={styles.ring}>
          <CircularProgress
            size={ringSize}
            thickness={10}
            baseColor={Colors.white}
            activeColor={blue._20}
            passiveColor={blue._80}
            duration={Durations[CountdownStates.STARTED]}
            active={state === CountdownStates.STARTED}
            disabled={isFinished}
          />
          <View style={styles.line}>{isWarmup && <Body translate="TRANSLATION.FUNCTIONAL_TEST_PAGE.COUNTDOWN_INSIDE_TEXT" />}</View>
          <DurationCountdown
            key={since}
            active={!isFinished}
            duration={Durations[isWarmup ? CountdownStates.WARMUP : CountdownStates.STARTED]}
            since={since}
            isWarmup={isWarmup}
            onElapsed={() => setRun(nextStage)}
          />
          <View style={styles.line}>
            {state === CountdownStates.STARTED && (
              <TextButton testID="restartTest" translate="TRANSLATION.FUNCTIONAL_TEST_PAGE.TIMER_DONE_INSIDE_TEXT" onPress={startOver} />
            )}
          </View>
        </View>
        <View style={[styles.footer, { paddingBottom: bottom + SpacingScale.md }]}>
          <View style={styles.button}>
            {isFinished && (
              <StandardButton
                testID="testDoneButton"
                translate="TRANSLATION.FUNCTIONAL_TEST_PAGE.DONE"
                rightIcon={<Glyph name="check" size={16} solid color={Colors.white} />}
                onPress={done}
              />
            )}
          </View>
        </View>
      </ScrollView>
      {!isFinished && <DebugSkipButton onPress={() => navigation.navigate('FunctionalTestFollowUp', { activity })} />}
    </View>
  );
}

const ringSize = 300;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: blue._10 },
  bar: { flexDirection: 'row', justifyContent: 'space-between' },
  content: { flexGrow: 1, alignItems: 'center' },
  header: { flexGrow: 1, paddingTop: SpacingScale.lg, paddingHorizontal: 30 },
  // As high in every state, so that the ring stays where it is.
  headerText: { minHeight: 84 },
  centred: { textAlign: 'center' },
  ring: { width: ringSize, height: ringSize, marginTop: SpacingScale.sm, alignItems: 'center', justifyContent: 'center' },
  line: { height: 50, alignItems: 'center', justifyContent: 'center' },
  footer: { flexGrow: 1, justifyContent: 'flex-end' },
  button: { minHeight: ButtonHeight },
});
