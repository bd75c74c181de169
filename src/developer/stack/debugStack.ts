/** The screens within "Debug". */
export type DebugStack = {
  Contents: undefined;
  Miscellaneous: undefined;
  Backend: undefined;
  FeatureFlags: undefined;
  QuickOnboarding: undefined;
  Performance: undefined;
  Locale: undefined;
  Catalogue: undefined;
};
