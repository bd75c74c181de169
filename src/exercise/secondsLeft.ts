/**
 * Calls `tell` with the seconds that are left, as each begins. It goes by the clock, so that late timers and a hidden app do not delay the
 * end. Returns a function that stops it.
 */
export function tellSecondsLeft(seconds: number, since: number, tell: (left: number) => void) {
  let timer: ReturnType<typeof setTimeout>;
  function tick() {
    const passed = Math.floor((Date.now() - since) / 1000);
    tell(Math.max(seconds - passed, 0));
    if (passed < seconds) timer = setTimeout(tick, since + (passed + 1) * 1000 - Date.now());
  }
  tick();
  return () => clearTimeout(timer);
}
