const { X509Certificate } = require('node:crypto');
const { existsSync, readFileSync } = require('node:fs');
const { join, relative, resolve } = require('node:path');

const root = join(__dirname, '..');

/** The settings that the app itself reads. Everybody who has the app can read them too. */
const names = Object.keys(require('./appSettings.json'));

const always = () => true;
const never = () => false;
const servesSweden = env => !env.BUILD_FOR_MARKET;
/** Addresses, and which builds for patients need each: without it the app would lead them to a made-up place. */
const addresses = {
  API_ROOT: always,
  API_V2_ROOT: always,
  AUTH_API_ROOT: always,
  PAGES_ROOT: always,
  BOOKING_ROOT: always,
  STATUS_PAGE_ROOT: always,
  SHOP_ROOT: servesSweden,
  AUTHENTICATION_BANKID_REDIRECT_URL: env => (env.AUTHENTICATION_METHOD ? env.AUTHENTICATION_METHOD === 'bankid' : servesSweden(env)),
  AUTHENTICATION_PASSWORD_RESET_URL: env => env.AUTHENTICATION_METHOD === 'email',
  INVITE_URL_ACTIVITIES: never,
  INVITE_URL_SETTINGS: never,
  INVITE_URL_HEALTH_QUESTIONS: never,
};
const isOnThisMachine = address => /^http:\/\/(localhost|127\.0\.0\.1|10\.0\.2\.2)(:\d+)?(\/\S*)?$/.test(address);
const missingAddresses = env => Object.keys(addresses).filter(name => !env[name] && addresses[name](env));

const choices = {
  BUILD_FOR_MARKET: ['US', 'UK'],
  LOCALE: ['en-US', 'en-GB', 'fr-FR', 'sv-SE', 'en-SE', 'en', 'es-US', 'cimode'],
  AUTHENTICATION_METHOD: ['email', 'bankid'],
};
const forms = {
  STRIPE_PUBLISHABLE_KEY: [/^pk_/, 'the publishable key, which begins with "pk_"'],
  // With another address Android's package ends the app at every start.
  SENTRY_DSN: [/^https:\/\/\w+@[^\s/]+\/(\S+\/)?\d+$/, 'an address such as https://<key>@reports.example.com/1'],
  ADJUST_APP_TOKEN: [/^[a-z\d]{12}$/, 'a token of 12 small letters and digits'],
  FACEBOOK_APP_ID: [/^\d+$/, 'the number that Facebook gave the app'],
  LINK_DOMAINS: [/^[a-z\d-]+(\.[a-z\d-]+)+(,[a-z\d-]+(\.[a-z\d-]+)+)*$/, 'names such as app.example.com, with commas between them'],
  APP_STORE_URL: [/^(https|itms-appss?):\/\/\S+$/, 'an address that begins with https:// or itms-apps://'],
  PLAY_STORE_URL: [/^(https|market):\/\/\S+$/, 'an address that begins with https:// or market://'],
  UPDATES_URL: [/^https:\/\/\S+$/, 'an address that begins with https://'],
};

function isRecord(text) {
  try {
    return /^\s*{/.test(text) && Boolean(JSON.parse(text));
  } catch {
    return false;
  }
}

/** Whether a certificate's key may sign, which Node does not tell: the highest bit of the extension 2.5.29.15. */
const digitalSignature = /0603551d0f(0101ff)?04..03....[89a-f]/;
/** With any other certificate phones refuse every update. The file goes into the app as it is, so a key must not be in it. */
function isToSignUpdates(text) {
  try {
    const { issuer, keyUsage, publicKey, raw, subject, validFrom, validTo } = new X509Certificate(text);
    const signsCode = keyUsage?.includes('1.3.6.1.5.5.7.3.3') && digitalSignature.test(raw.toString('hex'));
    const isValid = new Date(validFrom) <= new Date() && new Date(validTo) > new Date();
    return signsCode && isValid && publicKey.asymmetricKeyType === 'rsa' && issuer === subject && !text.includes('PRIVATE KEY');
  } catch {
    return false;
  }
}

const naming = wanted => ({ wanted, isRight: text => text.includes(wanted) });
/** Files that a phone build takes in, and what the right one holds. */
const files = {
  GOOGLE_SERVICES_ANDROID: id => naming(`"${id}"`),
  GOOGLE_SERVICES_IOS: id => naming(`<string>${id}</string>`),
  UPDATES_CERTIFICATE: () => ({ wanted: 'a valid RSA certificate to sign code with, and nothing else', isRight: isToSignUpdates }),
};
const pairs = [
  ['GOOGLE_SERVICES_ANDROID', 'GOOGLE_SERVICES_IOS'],
  ['UPDATES_URL', 'UPDATES_CERTIFICATE'],
];

const idSuffix = { US: '.us', UK: '.uk' };
/** The catalogue of components is an app of its own, which stands beside the patients' one on a phone. */
const appId = env => `com.korvana.${env.CATALOGUE ? 'catalogue' : 'patient'}${idSuffix[env.BUILD_FOR_MARKET] ?? ''}`;

/** A wrong or half setting stops the build here, by name, and not the patient's app later. */
function check(env) {
  const tools = ['DEBUG_INFO', 'CATALOGUE'].filter(name => env[name]);
  if (env.PRODUCTION && tools.length) throw new Error(`PRODUCTION is for patients: it cannot go together with ${tools.join(' and ')}`);
  for (const [name, allowed] of Object.entries(choices)) {
    if (env[name] && !allowed.includes(env[name])) throw new Error(`${name} is "${env[name]}": it must be one of ${allowed.join(', ')}`);
  }
  const missing = env.PRODUCTION ? missingAddresses(env) : [];
  if (missing.length) throw new Error(`A build for patients needs addresses of the service that are missing: ${missing.join(', ')}`);
  const form = env.PRODUCTION ? /^https:\/\/\S+$/ : /^https?:\/\/\S+$/;
  for (const name of Object.keys(addresses)) {
    if (env[name] && !form.test(env[name]) && !isOnThisMachine(env[name])) {
      throw new Error(`${name} is "${env[name]}": it must be an address such as https://www.example.com`);
    }
  }
  for (const [name, [form, wanted]] of Object.entries(forms)) {
    // Its value stays untold: it may be a secret that was put in by mistake.
    if (env[name] && !form.test(env[name])) throw new Error(`${name} is wrong: it must be ${wanted}`);
  }
  if (env.REMOTE_CONFIG && !isRecord(env.REMOTE_CONFIG)) {
    throw new Error('REMOTE_CONFIG is wrong: it must be a record such as {"feature_flag_store_enabled":{"SE":true}}');
  }
  for (const pair of pairs) {
    const [missing, ...rest] = pair.filter(name => !env[name]);
    if (missing && !rest.length) throw new Error(`${missing} is missing: ${pair.join(' and ')} go together`);
  }
  for (const [name, content] of Object.entries(files)) {
    if (!env[name]) continue;
    const path = resolve(root, env[name]);
    if (!existsSync(path)) throw new Error(`${name} is "${env[name]}": there is no such file`);
    const { wanted, isRight } = content(appId(env));
    if (!isRight(readFileSync(path, 'utf8'))) throw new Error(`${name} is "${env[name]}": that file does not hold ${wanted}`);
  }
  if (env.FIREBASE && !env.GOOGLE_SERVICES_ANDROID) {
    throw new Error('FIREBASE follows from GOOGLE_SERVICES_ANDROID and GOOGLE_SERVICES_IOS: set these');
  }
  const back = env.AUTHENTICATION_BANKID_REDIRECT_URL ?? '';
  if (env.LINK_DOMAINS && back.startsWith('https:') && !env.LINK_DOMAINS.split(',').includes(new URL(back).hostname)) {
    throw new Error(`LINK_DOMAINS lacks the domain of AUTHENTICATION_BANKID_REDIRECT_URL: iPhones would not come back from BankID`);
  }
}

/** The checked settings of this build. Files are named as seen from the project's folder. */
function readSettings() {
  const env = { ...process.env };
  check(env);
  for (const name of Object.keys(files)) if (env[name]) env[name] = relative(root, resolve(root, env[name]));
  if (env.GOOGLE_SERVICES_ANDROID) env.FIREBASE = 'true';
  return env;
}

/** What the app gets to read of them. It is in every browser's first page: nothing comes here that only a phone build needs. */
const forApp = env => Object.fromEntries(names.filter(name => env[name] !== undefined).map(name => [name, env[name]]));

module.exports = { appId, forApp, missingAddresses, readSettings };
