import type settings from '../../../config/appSettings.json';

/** The texts that are fixed when a build is made. Everybody who has the app can read them: no secrets here. */
export type SettingName = keyof typeof settings;
