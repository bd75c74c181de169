/**
 * How a screen appears in the analytics: false leaves it out, a text or record names it. Screens put it into their options
 * beside what the navigator itself knows.
 */
export interface ScreenTracking {
  trackScreen?: false | string | { name: string; analyticsParams?: Record<string, unknown> };
}
