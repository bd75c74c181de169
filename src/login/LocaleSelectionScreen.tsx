import { useAppActions, useAppConfig } from '@/core/root/contexts';
import { languageName } from '@/localisation/locales';

import { ChoiceRow } from './parts/ChoiceRow';
import { SelectionLayout } from './parts/SelectionLayout';
import { useChoice } from './parts/useChoice';

/** Chooses one of the languages of the market. */
export default function LocaleSelectionScreen() {
  const { locales } = useAppConfig();
  const { changeLocale } = useAppActions();
  const { disabled, choose } = useChoice(changeLocale);

  return (
    <SelectionLayout title="TRANSLATION.LOCALE_SELECTION.TITLE">
      {locales.map(locale => (
        <ChoiceRow key={locale} translate={languageName(locale)} disabled={disabled} onPress={() => choose(locale)} />
      ))}
    </SelectionLayout>
  );
}
