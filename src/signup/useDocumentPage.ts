import { useNavigation } from '@react-navigation/native';

import { go } from '@/core/navigation/go';
import type { TranslationKey } from '@/localisation/textKeys';

/** Opens a legal document over the form, which stays as it is. */
export function useDocumentPage() {
  const navigation = useNavigation();
  return (title: TranslationKey, url: string) => {
    if (!url) return;
    go(navigation, 'WebView', { analyticsParams: { title, url }, title, url, showCloseButton: true, showBackButton: false });
  };
}
