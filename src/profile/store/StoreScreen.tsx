import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useRef, useState } from 'react';
import { Platform } from 'react-native';

import { getAppStoreUrl } from '@/core/config/marketRules';
import { useHardwareBack } from '@/core/device/useHardwareBack';
import type { HomeTabs } from '@/core/navigation/routes';
import { useAppConfig } from '@/core/root/contexts';
import analytics, { AnalyticEvents } from '@/core/telemetry/analytics';
import { TransparentStatusBar } from '@/design-system/layout/TransparentStatusBar';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { WebView } from '@/design-system/web/WebView';
import type { PageState, WebPageHandle } from '@/platform/webPage';

/** The web shop. It keeps its page while the patient is in other tabs. */
export default function StoreScreen({ route }: BottomTabScreenProps<HomeTabs, 'Store'>) {
  const shop = getAppStoreUrl(useAppConfig()) ?? '';
  const product = route.params?.product;
  const { paddingTop, paddingBottom } = useScreenPadding();
  const view = useRef<WebPageHandle>(null);
  const [page, setPage] = useState<PageState>({ address: '', canGoBack: false });

  function onNavigate(next: PageState) {
    setPage(next);
    const isVisit = next.address !== page.address && next.address.startsWith(shop);
    if (isVisit) analytics.track(AnalyticEvents.STORE.PAGE_VISITED, { url: next.address });
  }

  function stepBack() {
    view.current?.goBack();
    return view.current !== null; // null while a message stands in its place
  }
  useHardwareBack(page.canGoBack ? stepBack : undefined);

  const path = product ? `products/${encodeURIComponent(product)}` : 'collections/all';
  return (
    <>
      <TransparentStatusBar />
      <WebView
        ref={view}
        url={`${shop}${path}?utm_source=${Platform.OS}&utm_medium=app&utm_campaign=nav&embedded=true`}
        topInset={paddingTop}
        bottomInset={paddingBottom}
        enableApplePay
        onNavigate={onNavigate}
      />
    </>
  );
}
