import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useId, useState } from 'react';
import { StyleSheet } from 'react-native';

import { push } from '@/core/navigation/go';
import type { TopRoutes } from '@/core/navigation/routes';
import { useClosing } from '@/core/navigation/useClosing';
import { useApi } from '@/core/server/useApi';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { useKeptState } from '@/core/useKeptState';
import { BaseButton } from '@/design-system/buttons/BaseButton';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { PainScale } from '@/design-system/choices/PainScale';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { showToast } from '@/design-system/dialogs/toast';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { Locked } from '@/design-system/forms/Locked';
import { ExclamationIcon } from '@/design-system/icons/ExclamationIcon';
import { LineDrawing } from '@/design-system/icons/Glyph';
import { BaseTextInput } from '@/design-system/inputs/BaseTextInput';
import { KeyboardAwareScrollView } from '@/design-system/layout/KeyboardAwareScrollView';
import { Colors, dark_blue, red } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { readingColumn } from '@/design-system/tokens/widths';
import { Caption } from '@/design-system/typography/Caption';
import { H5 } from '@/design-system/typography/H5';
import { TypographyType } from '@/design-system/typography/TypographyStyles';
import { useTranslate } from '@/localisation/useTranslate';

import { addGoal, deleteGoal, getCurrentGoal, updateGoal } from './requests';
import { useChangeGoal } from './useGoals';

const { GOAL } = AnalyticEvents.MY_PAGE;
const highestFunction = 35;
const bin = 'M4.5 7h15M9.500 7V4.500h5V7M6.500 7l1 12.500h9L17.500 7M10.300 11v5M13.700 11v5';

/** Patients in self-care say here what they want to reach. */
export default function UpdateGoalScreen({ route, navigation }: NativeStackScreenProps<TopRoutes, 'UpdateGoal'>) {
  const { goalId, ...given } = route.params ?? {};
  const translate = useTranslate();
  const errorId = useId();
  const close = usePopOwnRoute();
  const { escalateError } = useApi();
  const { mutateAsync: change, isPending: isChanging, isError: hasFailed } = useChangeGoal();
  const [{ freeText, pain, functionality, wasSent }, setEntries, forget] = useKeptState(`goal ${goalId ?? 'to add'}`, {
    freeText: given.goalDescription,
    pain: given.painValue,
    functionality: given.functionValue,
    wasSent: false,
  });
  const [wasRefused, setWasRefused] = useState(false);
  useClosing(() => wasSent || forget()); // who was told to try again later finds the entries then

  const isTooHigh = Number(functionality) > highestFunction;
  const isEmpty = freeText === undefined && pain === undefined && functionality === undefined;

  async function send(write: Parameters<typeof change>[0], event: string) {
    try {
      await change(async (api, patientId) => {
        await write(api, patientId);
        forget();
        analytics.track(event);
        showToast({ type: 'success', text2: translate('TRANSLATION.PROFILE.ME.GOAL.UPDATED') });
        close(); // without waiting for My page, which reads the goal anew
      });
    } catch (error) {
      escalateError(error); // stays here with all entries
    }
  }

  async function save() {
    analytics.track(GOAL.SAVE);
    setWasRefused(isTooHigh);
    if (isTooHigh) return;
    setEntries(held => ({ ...held, wasSent: true }));
    const entries = { free_text: freeText ?? null, functionality: functionality ?? null, pain: pain?.toString() ?? null };
    await send(async (api, patientId) => {
      // Of an earlier try, also from an editor that is closed by now, only the answer may have been lost: the goal that it made is
      // changed then, and one that it removed made anew.
      const id = hasFailed || goalId === undefined ? (await getCurrentGoal(api, patientId))[0]?.id : goalId;
      await (id === undefined ? addGoal(api, patientId, entries) : updateGoal(api, patientId, id, entries));
    }, GOAL.EDITED);
  }

  function askToRemove(id: number) {
    analytics.track(GOAL.REMOVE);
    const remove = () => void send((api, patientId) => deleteGoal(api, patientId, id), GOAL.REMOVE_CONFIRM);
    push(navigation, 'GenericDialog', {
      analyticsScreenName: 'RemoveGoalsModal',
      component: () => (
        <GenericDialog
          headerColor={red._10}
          iconCenter={<ExclamationIcon />}
          translateHeader="TRANSLATION.PROFILE.ME.GOAL.DELETE_MODAL.TITLE"
          buttonsStyle={styles.oneAboveTheOther}
          buttons={[
            { translateLabel: 'TRANSLATION.PROFILE.ME.GOAL.DELETE_MODAL.CONFIRM', color: red._100, onPress: remove },
            {
              translateLabel: 'TRANSLATION.PROFILE.ME.GOAL.DELETE_MODAL.DECLINE',
              color: dark_blue._70,
              onPress: () => analytics.track(GOAL.REMOVE_CANCELLED),
            },
          ]}
        />
      ),
    });
  }

  return (
    <KeyboardAwareScrollView style={styles.page} contentContainerStyle={styles.content}>
      <H5 translate="TRANSLATION.PROFILE.ME.GOAL.TITLE" />
      <BaseTextInput
        autoFocus
        multiline
        testID="goalText"
        aria-label={translate('TRANSLATION.PROFILE.ME.GOAL.TITLE')}
        translatePlaceholder="TRANSLATION.PROFILE.ME.GOAL.PLACEHOLDER_TEXT"
        textAlignVertical="top"
        editable={!isChanging}
        value={freeText ?? ''}
        onChangeText={text => setEntries(held => ({ ...held, freeText: text }))}
        inputStyle={styles.text}
      />

      <H5 translate="TRANSLATION.PROFILE.ME.GOAL.REDUCE_PAIN" style={styles.question} />
      <Locked when={isChanging}>
        <PainScale
          aria-label={translate('TRANSLATION.PROFILE.ME.GOAL.REDUCE_PAIN')}
          minText="TRANSLATION.PROFILE.ME.GOAL.PAIN_MIN"
          maxText="TRANSLATION.PROFILE.ME.GOAL.PAIN_MAX"
          selected={pain}
          painValueSelected={level => setEntries(held => ({ ...held, pain: level }))}
        />
      </Locked>

      <H5 translate="TRANSLATION.PROFILE.ME.GOAL.INCREASE_FUNCTION" style={styles.question} />
      <BaseTextInput
        testID="goalFunction"
        aria-label={translate('TRANSLATION.PROFILE.ME.GOAL.INCREASE_FUNCTION')}
        keyboardType="number-pad"
        variant={TypographyType.H2}
        textAlign="center"
        allowFontScaling={false}
        invalid={wasRefused && isTooHigh}
        aria-describedby={errorId}
        editable={!isChanging}
        value={functionality ?? ''}
        onChangeText={text => setEntries(held => ({ ...held, functionality: text.replace(/\D/g, '').slice(0, 2) }))}
        style={styles.function}
      />
      {wasRefused && isTooHigh && (
        <Caption id={errorId} role="alert" translate="TRANSLATION.PROFILE.ME.GOAL.ERROR_FUNCTION" color={red._100} />
      )}

      <CTAButton
        translationKey="TRANSLATION.PROFILE.ME.GOAL.SAVE_BUTTON"
        disabled={isEmpty}
        loading={isChanging}
        onPress={save}
        style={styles.save}
      />
      {goalId !== undefined && (
        <BaseButton
          uppercase
          variant={TypographyType.CAPTION}
          translate="TRANSLATION.PROFILE.ME.GOAL.DELETE_GOAL_BUTTON"
          leftIcon={<LineDrawing path={bin} size={18} />}
          disabled={isChanging}
          onPress={() => askToRemove(goalId)}
          style={styles.remove}
        />
      )}
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...readingColumn, gap: SpacingScale.sm, padding: SpacingScale.md, paddingBottom: SpacingScale.xxl },
  text: { minHeight: 80 },
  question: { marginTop: SpacingScale.md },
  function: { width: 96, height: 64, alignSelf: 'center' },
  save: { marginTop: SpacingScale.lg },
  remove: { minHeight: 44, marginTop: SpacingScale.sm },
  oneAboveTheOther: { flexDirection: 'column' },
});
