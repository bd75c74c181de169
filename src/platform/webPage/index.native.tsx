import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { links } from '../links';
import { isWebAddress, readPageReport } from './pageReport';
import type { PageState, WebPageComponent } from './types';

const isPdf = (address: string) => /^[^?#]*pdf(?:[?#]|$)/i.test(address);

const Loading = () => (
  <View style={styles.loading}>
    <ActivityIndicator size="large" color="#1F5FBF" />
  </View>
);

export const WebPage: WebPageComponent = function WebPage({ ref, ...props }) {
  const { address, topInset = 0, bottomInset = 0, allowPayments = false, isHidden = false, onDownload, testID } = props;
  const view = useRef<WebView>(null);
  const last = useRef<PageState>(undefined);
  const isShown = isWebAddress(address);
  // Phones end a page that has been hidden for a while. Its view stays blank, and on Android cannot load again, so a new one is made.
  const [isGone, setIsGone] = useState(false);
  const [life, setLife] = useState(0);
  // Not while it is hidden: a phone that is short of memory would only end it again.
  if (isGone && !isHidden) {
    setIsGone(false);
    setLife(life + 1);
  }

  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }));

  useEffect(() => {
    if (!isShown) links.open(address).catch(() => {});
  }, [address, isShown]);

  /** Reports each navigation once, since both the view and the page itself tell of it. */
  function navigated(page: PageState) {
    if (last.current?.address === page.address && last.current.canGoBack === page.canGoBack) return;
    last.current = page;
    props.onNavigate?.(page);
  }

  function heard(text: string, from: string) {
    const report = readPageReport(text);
    if (report.kind === 'download') onDownload?.(report.address);
    else if (report.kind === 'message') props.onMessage?.(text, from);
    else navigated(report.page);
  }

  function mayLoad({ url, isTopFrame }: { url: string; isTopFrame?: boolean }): boolean {
    if (isTopFrame === false || url.startsWith('about:')) return true;
    if (!isWebAddress(url)) {
      links.open(url).catch(() => {});
      return false;
    }
    // Android does not tell of downloads.
    if (Platform.OS === 'android' && onDownload && isPdf(url)) {
      onDownload(url);
      return false;
    }
    return true;
  }

  /** Links that open a new tab: Android would load them out of sight; iPhones open them in the same page anyway. */
  function openHere(url: string) {
    if (mayLoad({ url }) && isWebAddress(url)) view.current?.injectJavaScript(`location.assign(${JSON.stringify(url)})`);
  }

  if (!isShown || isGone) return null;
  return (
    <View style={[styles.page, { paddingTop: topInset, paddingBottom: bottomInset }]} testID={testID}>
      <WebView
        key={`${address} ${life}`}
        ref={view}
        source={{ uri: address }}
        originWhitelist={['*']} // else the package opens other addresses itself, unchecked
        startInLoadingState
        renderLoading={Loading}
        enableApplePay={allowPayments}
        sharedCookiesEnabled={false}
        decelerationRate={Platform.OS === 'ios' ? 'normal' : undefined} // else it stops scrolling sooner than the app's own screens
        onLoad={() => props.onLoad?.()}
        onError={() => props.onFailed?.()}
        onContentProcessDidTerminate={() => setIsGone(true)}
        onRenderProcessGone={() => setIsGone(true)}
        onMessage={({ nativeEvent }) => heard(nativeEvent.data, nativeEvent.url)}
        onNavigationStateChange={({ url, canGoBack, loading }) => {
          if (!loading) navigated({ address: url, canGoBack });
        }}
        onShouldStartLoadWithRequest={mayLoad}
        onOpenWindow={Platform.OS === 'android' ? ({ nativeEvent }) => openHere(nativeEvent.targetUrl) : undefined}
        onFileDownload={onDownload && (({ nativeEvent }) => onDownload(nativeEvent.downloadUrl))}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
  },
});
