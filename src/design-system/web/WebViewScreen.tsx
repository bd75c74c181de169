import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet } from 'react-native';

import type { RootRoutes } from '@/core/navigation/routes';

import { NavigationBar, type NavigationBarButton } from '../layout/NavigationBar';
import { SafeAreaView } from '../layout/SafeAreaView';
import { Colors } from '../tokens/colors';
import { WebView } from './WebView';

/** The in-app browser: one page below a title bar. */
export default function WebViewScreen({ route, navigation }: NativeStackScreenProps<RootRoutes, 'WebView'>) {
  const { url, title, showBackButton, showCloseButton, ...page } = route.params;
  const button = (icon: 'back' | 'close'): NavigationBarButton => ({ icon, onPress: () => navigation.goBack(), testID: `${icon}Button` });

  return (
    <SafeAreaView testID="webViewScreen" style={styles.screen}>
      <StatusBar style="dark" />
      <NavigationBar
        translateTitle={title}
        leftButton={showBackButton ? button('back') : undefined}
        rightButton={showCloseButton ? button('close') : undefined}
        showBottomEdge
      />
      {url ? <WebView {...page} url={url} /> : null}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });
