const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const firebase = ['app', 'analytics', 'messaging', 'remote-config'].map(name => `@react-native-firebase/${name}`);

/**
 * The packages for cards and for web pages share files under the same name, and Android takes only one of them. Web pages need it for
 * photos.
 */
const withoutFilesOfCards = config =>
  withAndroidManifest(config, mod => {
    AndroidConfig.Manifest.ensureToolsAvailable(mod.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    const unused = { 'android:name': 'com.reactnativestripesdk.StripeFileProvider', 'tools:node': 'remove' };
    application.provider = [...(application.provider ?? []), { $: unused }];
    return mod;
  });

/**
 * Pods that include React's headers, which they find only outside a framework. Expo sees by itself which others do; the one for video
 * calls names React in a way of its own.
 */
const podsWithoutFramework = ['RNFBApp', 'RNFBAnalytics', 'RNFBMessaging', 'RNFBRemoteConfig', 'twilio-video-react-native-sdk'];

/**
 * The native code of a vendor comes into a phone build with its key alone: its packages, and what they change in the projects. Calls are
 * missing here, since they have no key: the server sends their tokens.
 */
const vendors = {
  FIREBASE: {
    packages: firebase,
    plugins: [
      // Its pods have to be linked statically, which Swift packages cannot be.
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      // Remote configuration demands this package. It never runs (firebase.json), and so needs no advertising id.
      ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
      '@react-native-firebase/messaging',
      ['expo-build-properties', { ios: { useFrameworks: 'static', forceStaticLinking: podsWithoutFramework } }],
    ],
  },
  // No merchant id: patients pay by card, never with Apple Pay or Google Pay.
  STRIPE_PUBLISHABLE_KEY: {
    packages: ['@stripe/stripe-react-native'],
    plugins: [['@stripe/stripe-react-native', { enableGooglePay: false }], withoutFilesOfCards],
  },
  // Without its plugin, which would have every release build ask for an upload token.
  SENTRY_DSN: { packages: ['@sentry/react-native'], plugins: [] },
  SEGMENT_WRITE_KEY: { packages: ['@segment/analytics-react-native', '@segment/sovran-react-native'], plugins: [] },
  ADJUST_APP_TOKEN: { packages: ['react-native-adjust'], plugins: ['@config-plugins/react-native-adjust'] },
};

const entries = Object.entries(vendors);
const pluginsOfVendors = env => entries.flatMap(([key, { plugins }]) => (env[key] ? plugins : []));
const packagesLeftOut = env => entries.flatMap(([key, { packages }]) => (env[key] ? [] : packages));

module.exports = { packagesLeftOut, pluginsOfVendors };
