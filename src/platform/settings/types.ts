/** The texts that are fixed when a build is made. Everybody who has the app can read them: no secrets here. */
export type SettingName =
  | 'PRODUCTION'
  | 'BUILD_FOR_MARKET'
  | 'LOCALE'
  | 'AUTHENTICATION_METHOD'
  | 'AUTHENTICATION_PASSWORD_RESET_URL'
  | 'AUTHENTICATION_BANKID_REDIRECT_URL'
  | 'API_ROOT'
  | 'API_V2_ROOT'
  | 'AUTH_API_ROOT'
  | 'DEBUG_INFO'
  | 'STRIPE_PUBLISHABLE_KEY'
  | 'SENTRY_DSN'
  | 'SEGMENT_WRITE_KEY'
  | 'OPTIMIZELY_SDK_KEY'
  | 'ADJUST_APP_TOKEN'
  | 'FIREBASE';
