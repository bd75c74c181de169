import { useNavigation } from '@react-navigation/native';
import { useEffect, useState, type ComponentType, type FunctionComponent } from 'react';
import { StyleSheet, View } from 'react-native';

import { reportError } from '@/core/telemetry/trace';

import { TextButton } from '../buttons/TextButton';
import { ActivityIndicator } from '../content/ActivityIndicator';
import { Colors } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { LoadFailed } from './LoadFailed';
import { SafeAreaView } from './SafeAreaView';

type Load<Props> = () => Promise<{ default: ComponentType<Props> }>;

const fetches: (() => Promise<unknown>)[] = [];

/** The latest fetch that a patient waits for. */
let wanted: Promise<unknown> = Promise.resolve();

let letOthersFollow = () => {};
const firstScreenStands = new Promise<void>(done => {
  letOthersFollow = done;
});

/** For code that no screen waits for. */
export async function fetchAfterScreens<T>(load: () => Promise<T>): Promise<T> {
  await firstScreenStands;
  await wanted;
  return load();
}

/** Fetches the code of all patients' screens not yet opened, one after the other, so that they open at once later on. */
export async function fetchOtherScreens() {
  letOthersFollow();
  for (const fetch of fetches) {
    await wanted;
    await fetch().catch(() => {}); // it is fetched again when the screen is opened
  }
}

/** A screen whose code is fetched when it is first opened. A fetch that fails offers to try again. */
export function lazyScreen<Props extends object>(load: Load<Props>, { isForPatients = true } = {}): FunctionComponent<Props> {
  let Loaded: ComponentType<Props> | undefined;
  const fetch = async () => {
    Loaded ??= (await load()).default;
    return Loaded;
  };
  if (isForPatients) fetches.push(fetch);

  return function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => Loaded);
    const [failed, setFailed] = useState(false);

    useEffect(() => {
      if (Screen || failed) return;
      let gone = false;
      wanted = fetch().then(
        found => gone || setScreen(() => found),
        (error: unknown) => {
          reportError(error, 'warn'); // a mistake in the screen's own code would look the same to the patient
          if (!gone) setFailed(true);
        },
      );
      return () => {
        gone = true;
      };
    }, [Screen, failed]);

    if (Screen) return <Screen {...props} />;
    if (failed) return <FetchFailed onRetry={() => setFailed(false)} />;
    return <Waiting />;
  };
}

/** Stands in the screen's own place, which may lie dimmed over another. */
function FetchFailed({ onRetry }: { onRetry: () => void }) {
  const navigation = useNavigation();
  return (
    <SafeAreaView edges={['bottom']} testID="codeFetchFailed" style={styles.failed}>
      <LoadFailed onRetry={onRetry} />
      {navigation.canGoBack() && <TextButton translate="TRANSLATION.CLOSE" onPress={() => navigation.goBack()} style={styles.close} />}
    </SafeAreaView>
  );
}

/** Most screens stand before anybody would notice a wait. */
const patience = 300;

function Waiting() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLong(true), patience);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View testID="codeAwaited" style={styles.waiting}>
      {isLong && <ActivityIndicator size="large" />}
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { flex: 1, backgroundColor: Colors.white },
  close: { alignSelf: 'center', marginBottom: SpacingScale.xl },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
