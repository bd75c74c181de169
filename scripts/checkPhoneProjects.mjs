// Makes the native projects of the phones twice, in folders of their own, and reads what came out: once as for the stores, with a sample of
// every setting, and once without any. Then nothing of a vendor may be in them but the calls.
import { execFile } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { promisify } from 'node:util';

import { packagesLeftOut } from '../config/vendors.js';
import { settings, vendorKeys } from './forPatients.mjs';

const id = 'com.korvana.patient';
const sampleFiles = {
  'google-services.json': JSON.stringify({ client: [{ client_info: { android_client_info: { package_name: id } } }] }),
  'GoogleService-Info.plist': `<plist version="1.0"><dict><key>BUNDLE_ID</key><string>${id}</string></dict></plist>`,
  'certificate.pem': readFileSync('scripts/sampleCertificate.pem', 'utf8'),
};
const sampleSettings = {
  ...settings,
  ...vendorKeys,
  GOOGLE_SERVICES_ANDROID: 'google-services.json',
  GOOGLE_SERVICES_IOS: 'GoogleService-Info.plist',
  UPDATES_URL: 'https://updates.example.com',
  UPDATES_CERTIFICATE: 'certificate.pem',
  LINK_DOMAINS: 'app.example.com,www.example.com',
  AUTHENTICATION_BANKID_REDIRECT_URL: 'https://app.example.com/',
};

const main = 'android/app/src/main';
const korvana = 'ios/Korvana';
const manifest = `${main}/AndroidManifest.xml`;
const application = `${main}/java/com/korvana/patient/MainApplication.kt`;
const activity = `${main}/java/com/korvana/patient/MainActivity.kt`;

/** What each file holds in both projects. */
const always = [
  [`${korvana}/Supporting/en.lproj/InfoPlist.strings`, /NSMicrophoneUsageDescription = "Korvana uses/],
  [`${korvana}/Supporting/sv.lproj/InfoPlist.strings`, /NSMicrophoneUsageDescription = "Korvana använder/],
  [`${korvana}/Supporting/fr.lproj/InfoPlist.strings`, /NSMicrophoneUsageDescription = "Korvana utilise/],
  [`${korvana}/Supporting/es.lproj/InfoPlist.strings`, /NSMicrophoneUsageDescription = "Korvana usa/],
  [`${korvana}/Info.plist`, /<string>audio<\/string>\s*<string>voip<\/string>/],
  [`${korvana}/Info.plist`, /LSApplicationQueriesSchemes[^]*<string>bankid<[^]*<string>fb</],
  ['ios/Podfile', /^end\n[^]*sub\('logLevel = TVOLogLevelTrace'/m],
  [application, /VoiceApplicationProxy\(this\)[^]*super\.onCreate\(\)\n\s*voiceCalls\.onCreate\(\)/],
  [manifest, /VoiceFirebaseMessagingService" tools:node="remove"/],
  [manifest, /<queries>[^]*android:scheme="bankid"[^]*android:scheme="fb"[^]*<\/queries>/],
  [manifest, /USE_FULL_SCREEN_INTENT" tools:node="remove"/],
  [manifest, /camera\.autofocus" android:required="false" tools:replace/],
  [`${main}/res/drawable-mdpi/notification_icon.png`, /PNG/],
  ['android/app/build.gradle', /^dependencies \{\n\s*implementation\('com\.twilio:voice-android:6\.10\.3'\)/m],
  ['android/build.gradle', /"expo-root-project"\next\.TwilioVoiceReactNative_compileSdkVersion = compileSdkVersion\n/],
  ['android/gradle.properties', /^org\.gradle\.jvmargs=-Xmx4096m -XX:MaxMetaspaceSize=1024m$/m],
];
/** What only the settings bring. */
const withSettings = [
  [`${korvana}/Korvana.entitlements`, /applinks:app\.example\.com[^]*applinks:www\.example\.com/],
  [`${korvana}/Korvana.entitlements`, /<key>aps-environment<\/key>\s*<string>production/],
  [`${korvana}/Info.plist`, /<string>remote-notification/],
  [
    `${korvana}/Supporting/Expo.plist`,
    /-----BEGIN CERTIFICATE-----[^]*<key>EXUpdatesEnabled<\/key>\s*<true\/>[^]*https:\/\/updates\.example\.com/,
  ],
  [`${korvana}/GoogleService-Info.plist`, /BUNDLE_ID/],
  [`${korvana}/AppDelegate.swift`, /FirebaseApp\.configure\(\)/],
  ['ios/Podfile', /RNFirebaseDisableSPM = true/],
  [
    'ios/Podfile.properties.json',
    /"ios\.useFrameworks": "static"[^]*RNFBApp.*RNFBAnalytics.*RNFBMessaging.*RNFBRemoteConfig.*twilio-video-react-native-sdk/,
  ],
  ['ios/Korvana.xcodeproj/project.pbxproj', /AdServices\.framework/],
  ['android/app/google-services.json', /package_name/],
  ['android/app/build.gradle', /com\.google\.gms\.google-services/],
  ['android/app/build.gradle', /installreferrer/],
  [
    manifest,
    /autoVerify="true"[^]*android:host="app\.example\.com" android:path="\/"[^]*android:host="www\.example\.com" android:path="\/"/,
  ],
  [manifest, /StripeFileProvider" tools:node="remove"/],
  // Without "replace" the colour is in dispute between two packages, and Android's build stops.
  [manifest, /messaging\.default_notification_color" android:resource="@color\/notification_icon_color" tools:replace/],
  [
    manifest,
    /CODE_SIGNING_CERTIFICATE" android:value="-----BEGIN[^]*updates\.ENABLED" android:value="true"[^]*https:\/\/updates\.example\.com/,
  ],
];
/** The proxy that shows the patient's data on a locked phone. */
const never = [[activity, /Voice/]];

const calls = ['@twilio/video-react-native-sdk', '@twilio/voice-react-native-sdk'];
const vendors = [...packagesLeftOut({}), ...calls];
const isOfVendor = name => /adjust|firebase|optimizely|segment|sentry|stripe|twilio/.test(name);

const run = promisify(execFile);
const needed = [
  'app.config.js',
  'react-native.config.js',
  'firebase.json',
  'package.json',
  'config',
  'modules',
  'assets',
  'src/assets/sounds',
];

/** Gives what is wrong with the projects that these settings make. */
async function check(name, given, present, absent, packages) {
  const folder = mkdtempSync(join(tmpdir(), 'korvana-'));
  try {
    for (const path of needed) cpSync(path, join(folder, path), { recursive: true });
    for (const [path, content] of Object.entries(sampleFiles)) writeFileSync(join(folder, path), content);
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');

    // The settings of one's own shell stay out.
    const { PATH, HOME } = process.env;
    const options = {
      cwd: folder,
      env: { PATH, HOME, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1', ...given },
    };
    const expo = (command, ...args) => run(process.execPath, [`node_modules/expo/bin/${command}`, ...args], options);
    const link = platform => expo('autolinking', 'react-native-config', '--json', '--platform', platform);
    const [android, ios, own] = await Promise.all([
      link('android'),
      link('ios'),
      expo('autolinking', 'resolve', '--json', '--platform', 'android'),
      expo('cli', 'prebuild', '--no-install'),
    ]);

    const holds = ([path, text]) => existsSync(join(folder, path)) && text.test(readFileSync(join(folder, path), 'utf8'));
    const faults = [
      ...present.filter(row => !holds(row)).map(([path, text]) => `${path} lacks ${text}`),
      ...absent.filter(holds).map(([path, text]) => `${path} holds ${text}`),
    ];
    if (!own.stdout.includes('com.korvana.ongoingcall.OngoingCallModule')) faults.push('modules/ongoing-call is not linked');
    for (const { stdout } of [android, ios]) {
      const linked = Object.keys(JSON.parse(stdout).dependencies).filter(isOfVendor);
      if (String(linked.toSorted()) !== String(packages.toSorted()))
        faults.push(`of vendors' packages these are linked: ${linked.join(', ')}`);
    }
    return faults.map(fault => `${name}: ${fault}`);
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

const faults = await Promise.all([
  check('with settings', sampleSettings, [...always, ...withSettings], never, vendors),
  check('without settings', {}, always, [...withSettings, ...never], calls),
]);
console.log(faults.flat().join('\n') || 'The projects of both phones are as they should be.');
process.exitCode = faults.flat().length ? 1 : 0;
