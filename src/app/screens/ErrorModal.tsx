import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useRef, useState } from 'react';

import type { RootRoutes } from '@/core/navigation/routes';
import { GenericDialog } from '@/design-system/dialogs/GenericDialog';
import { ExclamationIcon } from '@/design-system/icons/ExclamationIcon';
import { red } from '@/design-system/tokens/colors';

/**
 * Tells that something went wrong. A later failure replaces the dialog. Each caller's `onClose` is called when the patient closes the last
 * one: if it were called earlier, two callers that try again would replace each other for ever.
 */
export default function ErrorModal({ route }: NativeStackScreenProps<RootRoutes, 'Error'>) {
  const { params } = route;
  const { actions = [], onPressOk, onClose: _onClose, analyticsParams: _analyticsParams, header, message, ...dialog } = params;
  const [shown, setShown] = useState({ params, number: 0 });
  if (shown.params !== params) setShown({ params, number: shown.number + 1 });

  const waiting = useRef(new Set<() => void>());
  useEffect(() => {
    if (params.onClose) waiting.current.add(params.onClose);
  }, [params]);

  function tellClosed() {
    const told = [...waiting.current];
    waiting.current.clear();
    told.forEach(tell => tell());
  }

  return (
    <GenericDialog
      key={shown.number} // a new dialog takes the keyboard and is read out
      headerColor={red._10}
      iconCenter={<ExclamationIcon />}
      onModalHide={tellClosed}
      buttons={[
        { translateLabel: 'TRANSLATION.OK', onPress: onPressOk },
        ...actions.map(({ translateLabel, onPress }) => ({ translateLabel, onPress: () => onPress() })),
      ]}
      {...dialog}
      {...(header !== undefined && { header, translateHeader: undefined })}
      {...(message !== undefined && { message, translateMessage: undefined })}
    />
  );
}
