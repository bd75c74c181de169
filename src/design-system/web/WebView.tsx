import { useIsFocused } from '@react-navigation/native';
import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsOffline } from '@/core/device/useIsOffline';
import type { WebViewParams } from '@/core/navigation/routes';
import { network } from '@/platform/network';
import { WebPage, type WebPageHandle, type WebPageProps } from '@/platform/webPage';

import { GenericOfflineMessage } from '../content/GenericOfflineMessage';
import { LoadFailed } from '../layout/LoadFailed';

interface WebViewProps
  extends
    Pick<WebViewParams, 'enableApplePay' | 'onMessage' | 'onFileDownload'>,
    Pick<WebPageProps, 'topInset' | 'bottomInset' | 'onNavigate'> {
  ref?: Ref<WebPageHandle>;
  url: string;
}

/**
 * A web page inside the app. Without a connection, a message covers it. A page that had loaded stays below the message, with all that the
 * patient has entered; any other is loaded once there is a connection.
 */
export function WebView({ ref, url, enableApplePay, onFileDownload, ...page }: WebViewProps) {
  const isOffline = useIsOffline();
  const isFocused = useIsFocused();
  const [loaded, setLoaded] = useState<string>();
  const [failed, setFailed] = useState<string>();
  const isLoaded = loaded === url;
  if (isOffline && failed) setFailed(undefined); // so that it is loaded again once there is a connection
  if (failed === url) return <LoadFailed onRetry={() => setFailed(undefined)} />;
  return (
    <View style={styles.page}>
      {(isLoaded || !isOffline) && (
        <WebPage
          {...page}
          ref={isOffline ? null : ref} // below the message nobody would see the page go back, and lose what was entered
          address={url}
          isHidden={!isFocused}
          allowPayments={enableApplePay}
          onDownload={onFileDownload}
          onLoad={() => setLoaded(url)}
          onFailed={() => {
            setLoaded(undefined);
            setFailed(url);
          }}
        />
      )}
      {isOffline && (
        <View style={StyleSheet.absoluteFill}>
          <GenericOfflineMessage onRetry={network.reachable} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
