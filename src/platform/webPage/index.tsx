import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
// oxlint-disable-next-line no-restricted-imports -- the design system lies above this layer
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';

import { hostWords } from '../host/words';
import { links } from '../links';
import { network } from '../network';
import { isWebAddress, readPageReport } from './pageReport';
import type { WebPageComponent } from './types';

export type { PageState, WebPageHandle, WebPageProps } from './types';

const isForeign = (address: string) => new URL(address).hostname !== location.hostname;

export const WebPage: WebPageComponent = function WebPage({ ref, ...props }) {
  const { address, topInset = 0, bottomInset = 0, allowPayments = false, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [loaded, setLoaded] = useState<string>();
  const words = hostWords();
  const isShown = isWebAddress(address);

  // Nothing to do: the browser's own back button also goes back within the frame.
  useImperativeHandle(ref, () => ({ goBack() {} }));

  const hear = useEffectEvent((event: MessageEvent<unknown>) => {
    if (event.source !== frame.current?.contentWindow || event.origin !== new URL(address).origin) return;
    if (typeof event.data !== 'string') return;
    const report = readPageReport(event.data);
    if (report.kind === 'download') props.onDownload?.(report.address);
    else if (report.kind === 'message') props.onMessage?.(event.data, event.origin);
    else props.onNavigate?.({ ...report.page, canGoBack: false });
  });

  useLayoutEffect(() => {
    if (!isShown) {
      links.open(address).catch(() => {});
      return;
    }
    const listener = (event: MessageEvent<unknown>) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, [address, isShown]);

  if (!isShown) return null;
  return (
    <View style={[styles.page, { paddingTop: topInset, paddingBottom: bottomInset }]} testID={testID}>
      <View style={styles.page}>
        <iframe
          key={address}
          ref={frame}
          src={address}
          title={new URL(address).hostname}
          allow={allowPayments ? 'payment' : undefined}
          onLoad={() => {
            setLoaded(address);
            // A browser's own page about a missing connection counts as loaded, too.
            void network.reachable().then(isOnline => isOnline && props.onLoad?.());
          }}
          style={{ flex: 1, width: '100%', border: 0 }}
        />
        {loaded !== address && (
          <View style={styles.loading}>
            <ActivityIndicator size="large" color="#1F5FBF" aria-label={words.loading} />
          </View>
        )}
      </View>
      {isForeign(address) && (
        <Pressable role="link" style={styles.newTab} onPress={() => void links.open(address).catch(() => {})}>
          <Text style={styles.newTabText}>{words.newTab}</Text>
        </Pressable>
      )}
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
  newTab: { minHeight: 48, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFFFFF' },
  newTabText: { fontSize: 16, lineHeight: 24, color: '#1F5FBF', textDecorationLine: 'underline' },
});
