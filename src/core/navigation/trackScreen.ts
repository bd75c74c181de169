/**
 * How a screen appears in the analytics: a text or record names it, false leaves it out, and with null it is no screen at all: the
 * patient stays on the one below. Screens put it into their options beside what the navigator itself knows.
 */
export interface ScreenTracking {
  trackScreen?: false | null | string | { name: string; analyticsParams?: Record<string, unknown> };
}
