import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Only this page needs the stories. */
const Catalogue = lazy(() => {
  console.info('Loading the catalogue');
  return import('../catalogue/Catalogue');
});

export function CatalogueScreen() {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ flex: 1, marginBottom: bottom }}>
      <Suspense fallback={null}>
        <Catalogue />
      </Suspense>
    </View>
  );
}
