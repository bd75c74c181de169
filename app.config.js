const { IOSConfig, withAndroidManifest, withXcodeProject } = require('expo/config-plugins');

// What every build of the app shares, and the settings that make it the build of one market or environment.
const settings = [
  'PRODUCTION',
  'BUILD_FOR_MARKET',
  'LOCALE',
  'AUTHENTICATION_METHOD',
  'AUTHENTICATION_PASSWORD_RESET_URL',
  'AUTHENTICATION_BANKID_REDIRECT_URL',
  'API_ROOT',
  'API_V2_ROOT',
  'AUTH_API_ROOT',
  'DEBUG_INFO',
  'STRIPE_PUBLISHABLE_KEY',
  'SENTRY_DSN',
  'SEGMENT_WRITE_KEY',
  'OPTIMIZELY_SDK_KEY',
  'ADJUST_APP_TOKEN',
  'FIREBASE',
  'PAGES_ROOT',
  'SHOP_ROOT',
  'BOOKING_ROOT',
  'APP_STORE_URL',
  'PLAY_STORE_URL',
  'INVITE_URL_ACTIVITIES',
  'INVITE_URL_SETTINGS',
  'INVITE_URL_HEALTH_QUESTIONS',
];
const addresses = ['API_ROOT', 'API_V2_ROOT', 'AUTH_API_ROOT', 'PAGES_ROOT', 'BOOKING_ROOT'];
const choices = {
  BUILD_FOR_MARKET: ['US', 'UK'],
  LOCALE: ['en-US', 'en-GB', 'fr-FR', 'sv-SE', 'en-SE', 'en', 'es-US', 'cimode'],
  AUTHENTICATION_METHOD: ['email', 'bankid'],
};

/** A wrong setting stops the build here, by name, and not the patient's app later. */
function check(env) {
  const tools = ['DEBUG_INFO', 'CATALOGUE'].filter(name => env[name]);
  if (env.PRODUCTION && tools.length) throw new Error(`PRODUCTION is for patients: it cannot go together with ${tools.join(' and ')}`);
  for (const [name, allowed] of Object.entries(choices)) {
    if (env[name] && !allowed.includes(env[name])) throw new Error(`${name} is "${env[name]}": it must be one of ${allowed.join(', ')}`);
  }
  for (const name of addresses) {
    if (env[name] ? !/^https?:\/\/[^\s]+$/.test(env[name]) : env.PRODUCTION) {
      throw new Error(`${name} is ${env[name] ? `"${env[name]}"` : 'missing'}: it must be an address such as https://api.example.com/web`);
    }
  }
}

/** Android tells whether an app is installed only for the links named here: BankID decides how patients sign in. */
const linksToApps = ['bankid', 'instagram'];
const withLinksToApps = config =>
  withAndroidManifest(config, mod => {
    const [queries] = mod.modResults.manifest.queries;
    const action = [{ $: { 'android:name': 'android.intent.action.VIEW' } }];
    queries.intent = [...(queries.intent ?? []), ...linksToApps.map(scheme => ({ action, data: [{ $: { 'android:scheme': scheme } }] }))];
    return mod;
  });

const microphone = 'Korvana uses the microphone for calls with your physiotherapist.';
const camera = 'Korvana uses the camera for video calls and for photos that you share.';
const photos = 'Korvana shows the photos that you choose to share.';
const motion = 'Korvana turns the exercise film when you turn the phone.';

/** What iOS says when it asks for a right. Naming a language here also lets the system's own words in the app speak it. */
const reasons = (NSMicrophoneUsageDescription, NSCameraUsageDescription, NSPhotoLibraryUsageDescription, NSMotionUsageDescription) => ({
  ios: { NSMicrophoneUsageDescription, NSCameraUsageDescription, NSPhotoLibraryUsageDescription, NSMotionUsageDescription },
});
const locales = {
  en: reasons(microphone, camera, photos, motion),
  sv: reasons(
    'Korvana använder mikrofonen för samtal med din fysioterapeut.',
    'Korvana använder kameran för videosamtal och för bilder som du delar.',
    'Korvana visar de bilder som du väljer att dela.',
    'Korvana vrider övningsfilmen när du vrider telefonen.',
  ),
  fr: reasons(
    'Korvana utilise le micro pour les appels avec votre kinésithérapeute.',
    'Korvana utilise la caméra pour les appels vidéo et les photos que vous partagez.',
    'Korvana affiche les photos que vous choisissez de partager.',
    'Korvana fait pivoter la vidéo de l’exercice lorsque vous tournez le téléphone.',
  ),
  es: reasons(
    'Korvana usa el micrófono para las llamadas con su fisioterapeuta.',
    'Korvana usa la cámara para las videollamadas y las fotos que usted comparte.',
    'Korvana muestra las fotos que usted elige compartir.',
    'Korvana gira el video del ejercicio cuando usted gira el teléfono.',
  ),
};
/** As the configuration's own "locales" would do, which also end up in every browser's first page. */
const withReasonsInOwnLanguage = config =>
  withXcodeProject(config, async mod => {
    const { modRequest, modResults } = mod;
    mod.modResults = await IOSConfig.Locales.setLocalesAsync({ locales }, { projectRoot: modRequest.projectRoot, project: modResults });
    return mod;
  });
const idSuffix = { US: '.us', UK: '.uk' };

module.exports = () => {
  const { env } = process;
  check(env);
  // The catalogue of components is an app of its own, which stands beside the patients' one on a phone. It knows itself by its name.
  const [name, kind] = env.CATALOGUE ? ['Korvana Catalogue', 'catalogue'] : ['Korvana', 'patient'];
  const id = `com.korvana.${kind}${idSuffix[env.BUILD_FOR_MARKET] ?? ''}`;
  return {
    name,
    slug: 'korvana',
    scheme: 'korvana',
    version: '3.45.0',
    orientation: 'portrait',
    icon: './assets/icon.png',
    userInterfaceStyle: 'light',
    ios: {
      bundleIdentifier: id,
      buildNumber: '1',
      supportsTablet: false,
      infoPlist: {
        LSApplicationQueriesSchemes: [...linksToApps, 'instagram-stories'],
        // The app stands upright, but the exercise films turn with the phone.
        UISupportedInterfaceOrientations: ['Portrait', 'LandscapeLeft', 'LandscapeRight'].map(name => `UIInterfaceOrientation${name}`),
        ITSAppUsesNonExemptEncryption: false,
      },
    },
    android: {
      package: id,
      versionCode: 1,
      adaptiveIcon: {
        backgroundColor: '#1B7F8C',
        foregroundImage: './assets/android-icon-foreground.png',
        monochromeImage: './assets/android-icon-monochrome.png',
      },
      predictiveBackGestureEnabled: false,
    },
    web: { favicon: './assets/favicon.png', bundler: 'metro', output: 'single' },
    plugins: [
      ['expo-splash-screen', { image: './assets/splash-icon.png', imageWidth: 160, backgroundColor: '#EEF7F7' }],
      ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
      'expo-localization',
      ['expo-secure-store', { faceIDPermission: false }],
      ['expo-notifications', { sounds: ['./src/assets/sounds/ringing_sound.mp3'], enableBackgroundRemoteNotifications: true }],
      ['expo-audio', { microphonePermission: microphone, enableBackgroundPlayback: false }],
      'expo-video',
      'expo-image',
      [
        'expo-image-picker',
        {
          cameraPermission: camera,
          photosPermission: photos,
          microphonePermission: microphone,
        },
      ],
      withLinksToApps,
      withReasonsInOwnLanguage,
      ['expo-sensors', { motionPermission: motion }],
    ],
    experiments: { reactCompiler: true },
    extra: {
      buildNumber: '1',
      ...Object.fromEntries(settings.filter(name => env[name] !== undefined).map(name => [name, env[name]])),
    },
  };
};
