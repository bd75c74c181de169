import { useIsOffline } from '@/core/device/useIsOffline';
import type { WebViewParams } from '@/core/navigation/routes';
import { WebPage } from '@/platform/webPage';

import { GenericOfflineMessage } from '../content/GenericOfflineMessage';

type WebViewProps = Pick<WebViewParams, 'enableApplePay' | 'onMessage' | 'onFileDownload'> & { url: string };

/** A web page inside the app. Without a connection it says so, and loads the page anew once there is one. */
export function WebView({ url, enableApplePay, onMessage, onFileDownload }: WebViewProps) {
  if (useIsOffline()) return <GenericOfflineMessage />;
  return <WebPage address={url} allowPayments={enableApplePay} onMessage={onMessage} onDownload={onFileDownload} />;
}
