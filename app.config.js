const { AndroidConfig, withAndroidManifest, withGradleProperties } = require('expo/config-plugins');

const { camera, microphone, motion, photos, withReasonsInOwnLanguage } = require('./config/permissionReasons');
const { appId, forApp, readSettings } = require('./config/settings');
const { pluginsOfVendors } = require('./config/vendors');
const withVoiceCalls = require('./config/withVoiceCalls');

/** Phones tell whether an app is installed only for the links named here: BankID decides how patients sign in. */
const linksToApps = ['bankid', 'instagram', 'fb'];
const withLinksToApps = config =>
  withAndroidManifest(config, mod => {
    const [queries] = mod.modResults.manifest.queries;
    const action = [{ $: { 'android:name': 'android.intent.action.VIEW' } }];
    queries.intent = [...(queries.intent ?? []), ...linksToApps.map(scheme => ({ action, data: [{ $: { 'android:scheme': scheme } }] }))];
    return mod;
  });

/** Calls ask for a back camera that focuses by itself. The store would hide the app from all phones and tablets without one. */
const withoutNeedOfCamera = config =>
  withAndroidManifest(config, mod => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const optional = { 'android:required': 'false', 'tools:replace': 'android:required' };
    mod.modResults.manifest['uses-feature'] = ['camera', 'camera.autofocus'].map(name => ({
      $: { 'android:name': `android.hardware.${name}`, ...optional },
    }));
    return mod;
  });

/** With the template's half of it, release builds run out of memory. */
const withMemoryForBuild = config =>
  withGradleProperties(config, mod => {
    const memory = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    mod.modResults = AndroidConfig.BuildProperties.updateAndroidBuildProperty(mod.modResults, 'org.gradle.jvmargs', memory);
    return mod;
  });

/** Links name their screen behind "#": the other pages of such a domain belong in the browser. */
const linkFilter = domains => ({
  action: 'VIEW',
  autoVerify: true,
  category: ['BROWSABLE', 'DEFAULT'],
  data: domains.map(host => ({ scheme: 'https', host, path: '/' })),
});

/** Packages and the project's template ask for these rights. Nobody uses them, and the stores want to know why. */
const unusedRights = [
  'ACTIVITY_RECOGNITION',
  'DISABLE_KEYGUARD',
  'FOREGROUND_SERVICE_MEDIA_PROJECTION',
  'PROJECT_MEDIA',
  'SYSTEM_ALERT_WINDOW',
  'USE_FULL_SCREEN_INTENT',
].map(name => `android.permission.${name}`);
/** Only attribution needs it, but another package asks for it, too. */
const advertisingRight = 'com.google.android.gms.permission.AD_ID';

module.exports = () => {
  const env = readSettings();
  const id = appId(env);
  const linkDomains = env.LINK_DOMAINS ? env.LINK_DOMAINS.split(',') : undefined;
  return {
    name: env.CATALOGUE ? 'Korvana Catalogue' : 'Korvana', // the catalogue knows itself by its name
    slug: 'korvana',
    scheme: 'korvana',
    version: '3.45.0',
    orientation: 'portrait',
    icon: './assets/icon.png',
    userInterfaceStyle: 'light',
    // A script goes only to the version of the app that it was made for, and only with the service's signature.
    ...(env.UPDATES_URL && {
      runtimeVersion: { policy: 'appVersion' },
      updates: {
        url: env.UPDATES_URL,
        codeSigningCertificate: env.UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      },
    }),
    ios: {
      bundleIdentifier: id,
      buildNumber: '1',
      supportsTablet: false,
      googleServicesFile: env.GOOGLE_SERVICES_IOS,
      associatedDomains: linkDomains?.map(domain => `applinks:${domain}`),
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
      googleServicesFile: env.GOOGLE_SERVICES_ANDROID,
      intentFilters: linkDomains && [linkFilter(linkDomains)],
      blockedPermissions: env.ADJUST_APP_TOKEN ? unusedRights : [...unusedRights, advertisingRight],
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
      [
        'expo-notifications',
        {
          icon: './assets/notification-icon.png',
          color: '#1B7F8C',
          sounds: ['./src/assets/sounds/ringing_sound.mp3'],
          mode: env.PRODUCTION ? 'production' : 'development',
          enableBackgroundRemoteNotifications: Boolean(env.FIREBASE),
        },
      ],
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
      withoutNeedOfCamera,
      withMemoryForBuild,
      withReasonsInOwnLanguage,
      ['expo-sensors', { motionPermission: motion }],
      withVoiceCalls,
      ...pluginsOfVendors(env),
    ],
    experiments: { reactCompiler: true },
    extra: { buildNumber: '1', ...forApp(env) },
  };
};
