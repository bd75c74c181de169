/**
 * How a screen appears in the analytics: a text or a record names it, and false leaves it out. With null it does not count as a screen at
 * all: the patient is still on the one below. It belongs into the options of the screen.
 */
export interface ScreenTracking {
  trackScreen?: false | null | string | { name: string; analyticsParams?: Record<string, unknown> };
}
