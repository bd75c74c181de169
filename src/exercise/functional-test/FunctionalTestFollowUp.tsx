import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { LayoutAnimation, StyleSheet, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCompleteActivity, useIsCompleting } from '@/core/activities/useCompleteActivity';
import { go } from '@/core/navigation/go';
import { useClosing } from '@/core/navigation/useClosing';
import { ActivityTypeForLegacyTracking } from '@/core/telemetry/activityTypeNames';
import analytics, { AnalyticEvents, AnalyticScreens } from '@/core/telemetry/analytics';
import { ActivityTopIllustration } from '@/design-system/activity-headers/ActivityTopIllustration';
import { BackButton } from '@/design-system/buttons/BackButton';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { LiveMessage } from '@/design-system/content/LiveMessage';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { ErrorPicture } from '@/design-system/inputs/ErrorPicture';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { blue, Colors, dark_blue, red, yellow } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Caption } from '@/design-system/typography/Caption';
import { H4 } from '@/design-system/typography/H4';
import { Subtitle } from '@/design-system/typography/Subtitle';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { useTranslate } from '@/localisation/useTranslate';

import { useFunctionalTestContext, useRepetitions, type FunctionalTestStack } from './functionalTestContext';
import { feedbackOn, readRepetitions } from './repetitions';

/** Asks how often the movement succeeded. */
export function FunctionalTestFollowUp({ navigation, route }: NativeStackScreenProps<FunctionalTestStack, 'FunctionalTestFollowUp'>) {
  const { activity } = route.params;
  const { routeKey } = useFunctionalTestContext();
  const completeActivity = useCompleteActivity(routeKey);
  const isSaving = useIsCompleting(activity);
  const translate = useTranslate();
  const { top, bottom } = useSafeAreaInsets();
  const field = useRef<TextInput>(null);
  const [count, setCount, forget] = useRepetitions(activity.id);
  const [visited, setVisited] = useState(false);
  const [wasSent, setWasSent] = useState(false);
  if (isSaving && !wasSent) setWasSent(true); // maybe by an earlier visit to this screen
  const giveUp = () => wasSent || forget(); // a count that could not be saved is kept for the next try
  useClosing(giveUp);

  const feedback = feedbackOn(count);
  const activity_type = ActivityTypeForLegacyTracking[activity.type];

  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), 100);
    return () => clearTimeout(timer);
  }, []);

  function change(text: string) {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setCount(readRepetitions(text));
    setVisited(true);
  }

  async function save() {
    if (count === undefined || isSaving) return;
    const completed = await completeActivity({
      activity,
      body: { functionality: { repetitions: count } },
      analyticsScreenName: AnalyticScreens.FUNCTIONAL_TEST.COMPLETED,
    });
    if (!completed) return;
    forget();
    analytics.track(AnalyticEvents.FUNCTION_TEST.COMPLETED);
  }

  function back() {
    analytics.track(AnalyticEvents.ACTIVITY.TEST_REPETITIONS_BACK_BUTTON_PRESSED, { activity_type });
    navigation.goBack();
  }
  function close() {
    giveUp(); // `useClosing` does not notice this way out
    analytics.track(AnalyticEvents.ACTIVITY.TEST_REPETITIONS_CLOSED, { activity_type });
    go(navigation, 'Home');
  }

  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBar style="dark" />
      <KeyboardAwareScrollView bounces={false} style={styles.sheet} contentContainerStyle={styles.content}>
        <ActivityTopIllustration activityType={activity.type} />
        <View style={styles.column}>
          <H4 translate="TRANSLATION.FUNCTIONAL_TEST_PAGE.FOLLOW_UP.HEADER" style={styles.centred} />
          <BaseTextInput
            ref={field}
            testID="repetitionInput"
            aria-label={translate('TRANSLATION.FUNCTIONAL_TEST_PAGE.FOLLOW_UP.HEADER')}
            variant={TypographyType.H2}
            value={count === undefined ? '' : String(count)}
            editable={!isSaving}
            onChangeText={change}
            onBlur={() => setVisited(true)}
            maxLength={2}
            keyboardType="number-pad"
            inputMode="numeric"
            returnKeyType="done"
            textAlign="center"
            backgroundColor={blue._10}
            style={styles.field}
          />
          <LiveMessage role="status" style={styles.messages}>
            {feedback && <Subtitle translate={feedback} color={dark_blue._50} style={styles.centred} />}
            {visited && count === undefined && (
              <View style={styles.warning}>
                <ErrorPicture size={22} />
                <Caption
                  translate="TRANSLATION.FUNCTIONAL_TEST_PAGE.FOLLOW_UP.NO_NUMBER_WARNING"
                  color={red._100}
                  style={styles.warningText}
                />
              </View>
            )}
          </LiveMessage>
        </View>
        <CTAButton
          translationKey="TRANSLATION.SAVE"
          loading={isSaving || undefined}
          disabled={count === undefined}
          onPress={save}
          style={styles.save}
        />
      </KeyboardAwareScrollView>
      <View style={[styles.bar, { top }]}>
        <BackButton onPress={back} />
        <CloseButton onPress={close} />
      </View>
      <View style={[styles.strip, { height: bottom }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: yellow._10 },
  sheet: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1 },
  bar: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'space-between', pointerEvents: 'box-none' },
  column: { flexGrow: 1, alignItems: 'center', gap: SpacingScale.md, paddingTop: SpacingScale.lg, paddingHorizontal: SpacingScale.xxxl },
  centred: { textAlign: 'center' },
  field: { minWidth: 96, maxWidth: 140, minHeight: 64, borderRadius: 20, alignItems: 'center' },
  messages: { marginTop: SpacingScale.md2, gap: SpacingScale.sm },
  warning: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.sm },
  warningText: { flexShrink: 1 },
  save: { marginVertical: SpacingScale.md },
  strip: { backgroundColor: Colors.white },
});
