/** Tells the seconds that are left, each as it begins. Late ticks and a hidden app cost no time. Gives what stops it. */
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
