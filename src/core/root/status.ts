/** How far the app has got with starting up. The order counts: NORMAL and above means loaded, below LOADING that no load has begun. */
export enum Status {
  FATAL_ERROR,
  FORCE_UPDATE,
  AUTHENTICATION_LOST,
  UNDER_MAINTENANCE,
  RESET,
  NONE,
  LOADING,
  TRANSIENT_LOAD_ERROR,
  NORMAL,
  REFRESHING,
}
