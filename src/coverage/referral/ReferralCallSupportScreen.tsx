import { StyleSheet, View } from 'react-native';

import { getAppContactSupportUrl } from '@/core/config/marketRules';
import { useAppConfig } from '@/core/root/contexts';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { Colors } from '@/design-system/tokens/colors';
import { WebView } from '@/design-system/web/WebView';

export function ReferralCallSupportScreen() {
  const appConfig = useAppConfig();
  const { paddingBottom } = useScreenPadding();
  return (
    <View style={[styles.page, { paddingBottom }]}>
      <WebView url={getAppContactSupportUrl(appConfig)} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
