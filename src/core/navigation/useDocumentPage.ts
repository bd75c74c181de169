import { useNavigation } from '@react-navigation/native';

import type { TranslationKey } from '@/localisation/textKeys';

import { go } from './go';

/** Opens a page of the service over the form, which stays as it is. */
export function useDocumentPage() {
  const navigation = useNavigation();
  return (title: TranslationKey | '', url: string) => {
    if (!url) return;
    go(navigation, 'WebView', { analyticsParams: { title, url }, title, url, showCloseButton: true, showBackButton: false });
  };
}
