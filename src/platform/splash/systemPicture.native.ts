import { hide, preventAutoHideAsync } from 'expo-splash-screen';

// While the module loads: later the system may have taken its picture away already.
preventAutoHideAsync().catch(() => {});

export const releaseSystemPicture = (): void => hide();
