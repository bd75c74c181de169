import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useAppActions, useAppConfig } from '@/core/root/contexts';
import type { Locale } from '@/core/storage/definitions';
import { languageName } from '@/localisation/locales';

import { ChoiceRow } from './parts/ChoiceRow';
import { SelectionLayout } from './parts/SelectionLayout';

/** Chooses one of the languages of the market. */
export default function LocaleSelectionScreen() {
  const navigation = useNavigation();
  const { locales } = useAppConfig();
  const { changeLocale } = useAppActions();
  const [disabled, setDisabled] = useState(false);

  async function choose(locale: Locale) {
    setDisabled(true);
    await changeLocale(locale);
    navigation.goBack();
  }

  return (
    <SelectionLayout title="TRANSLATION.LOCALE_SELECTION.TITLE">
      {locales.map(locale => (
        <ChoiceRow key={locale} translate={languageName(locale)} disabled={disabled} onPress={() => choose(locale)} />
      ))}
    </SelectionLayout>
  );
}
