/** The screens that a link can open. */
export const UniversalLinkScreens = {
  EMAIL: 'Email',
  HOME: 'Home',
  MESSAGES: 'Messages',
  ACTIVITIES: 'Activities',
  CALL_PREPARATION_GUIDE_VIDEO: 'VideoCallGuide',
  CALL_PREPARATION_GUIDE_VOICE: 'VoiceCallGuide',
  PREMIUM_CAP_RESET_INFO: 'PremiumCapResetInfo',
  GROUPS: 'Groups',
  STORE: 'Store',
  PROFILE: 'Profile',
  UPDATE: 'Update',
  SETTINGS: 'Settings',
  GUIDED_CARE: 'GuidedCare',
} as const;
export type UniversalLinkScreens = (typeof UniversalLinkScreens)[keyof typeof UniversalLinkScreens];

/** Links that open the patient's current activity of a kind rather than a screen. */
export const UniversalLinkActions = {
  COVERAGE: 'Coverage',
  FUNCTIONALITY: 'Functionality',
  MEDICAL_REFERRAL: 'MedicalReferral',
  PHYSICAL_EXAMINATION: 'PhysicalExamination',
  W1_HEALTH: 'W1Health',
  SELF_CARE: 'SelfCare',
  SELF_CARE_ACTIVATION: 'SelfCareActivation',
} as const;
export type UniversalLinkActions = (typeof UniversalLinkActions)[keyof typeof UniversalLinkActions];

export type UniversalLinkTarget = UniversalLinkScreens | UniversalLinkActions;

export interface UniversalLink {
  name: UniversalLinkTarget;
  params: Record<string, string>;
  url: string;
}

/** Beginnings of a link's fragment. The first that fits decides, so a longer one stands before what it begins with. */
export const universalLinks: readonly { path: string; screen: UniversalLinkTarget }[] = [
  { path: '#/page/login', screen: UniversalLinkScreens.EMAIL },
  { path: '#/page/login_email', screen: UniversalLinkScreens.EMAIL },
  { path: '#/app/activities', screen: UniversalLinkScreens.ACTIVITIES },
  { path: '#/app/messages', screen: UniversalLinkScreens.MESSAGES },
  { path: '#/app/groups', screen: UniversalLinkScreens.GROUPS },
  { path: '#/app/store', screen: UniversalLinkScreens.STORE },
  { path: '#/app/profile', screen: UniversalLinkScreens.PROFILE },
  { path: '#/app/settings', screen: UniversalLinkScreens.SETTINGS },
  { path: '#/app/update', screen: UniversalLinkScreens.UPDATE },
  { path: '#/app/videoCallGuide', screen: UniversalLinkScreens.CALL_PREPARATION_GUIDE_VIDEO },
  { path: '#/app/voiceCallGuide', screen: UniversalLinkScreens.CALL_PREPARATION_GUIDE_VOICE },
  { path: '#/app/premiumCapResetInfo', screen: UniversalLinkScreens.PREMIUM_CAP_RESET_INFO },
  { path: '#/app/guidedCare', screen: UniversalLinkScreens.GUIDED_CARE },
  { path: '#/app/activity/coverage', screen: UniversalLinkActions.COVERAGE },
  { path: '#/app/activity/functionality', screen: UniversalLinkActions.FUNCTIONALITY },
  { path: '#/app/activity/w1Health', screen: UniversalLinkActions.W1_HEALTH },
  { path: '#/app/activity/physicalExamination', screen: UniversalLinkActions.PHYSICAL_EXAMINATION },
  { path: '#/app/activity/medicalReferrfal', screen: UniversalLinkActions.MEDICAL_REFERRAL }, // spelt so in the links that are sent
  { path: '#/app/activity/medicalReferral', screen: UniversalLinkActions.MEDICAL_REFERRAL },
  { path: '#/app/activity/selfCareActivation', screen: UniversalLinkActions.SELF_CARE_ACTIVATION },
  { path: '#/app/activity/selfCare', screen: UniversalLinkActions.SELF_CARE },
  { path: '#/app', screen: UniversalLinkScreens.HOME },
];

export const isBlank = (text: string | null | undefined) => !text?.trim();

/** What a link opens, or nothing when it is blank or none of ours. Fails for a link that cannot be parsed. */
export function resolveUniversalLink(link: string | null | undefined): UniversalLink | undefined {
  if (!link || isBlank(link)) return undefined;
  const url = new URL(link);
  const row = universalLinks.find(({ path }) => url.hash.startsWith(path));
  return row && { name: row.screen, params: Object.fromEntries(url.searchParams), url: url.href };
}
