import type { AppConfig } from '@/core/config/appConfig';
import { getAppContactSupportUrl } from '@/core/config/marketRules';
import { push, type Navigation } from '@/core/navigation/go';

/** The support's page within the app. */
export function openSupport(navigation: Navigation, appConfig: AppConfig, location?: string) {
  const url = getAppContactSupportUrl(appConfig);
  const title = 'TRANSLATION.PROFILE.ITEMS.SUPPORT';
  push(navigation, 'WebView', {
    url,
    title,
    showBackButton: true,
    showCloseButton: false,
    analyticsParams: location ? { title, url, location } : undefined,
  });
}
