import type { BackSteps, HardwareBackSteps, OnHardwareBack } from './types';

/** The newest first. */
const handlers: (() => boolean)[] = [];

export const onHardwareBack: OnHardwareBack = handler => {
  handlers.unshift(handler);
  queueMicrotask(align); // later: the next handler of the same screen may follow at once
  return () => {
    handlers.splice(handlers.indexOf(handler), 1);
    queueMicrotask(align);
  };
};

/**
 * The tab's history has one entry for each step that the app can go back, so the browser's button takes these steps before it
 * leaves the app. The entries hold their number and nothing else: none can open a screen.
 */
let app: BackSteps | undefined;
/** On the way to another entry, where browsers arrive a little later. */
let travelling = false;

const entry = () => (history.state as { steps?: number } | null)?.steps;

/** A handler takes a press even where the app has nothing to go back to. */
const countSteps = () => Math.max(app?.count() ?? 0, Math.min(handlers.length, 1));

function align() {
  if (!app || travelling) return;
  const steps = countSteps();
  let at = entry() ?? 0;
  travelling = at > steps;
  if (travelling) history.go(steps - at);
  while (at < steps) history.pushState({ steps: ++at }, '');
}

/** Windows like the time wheel lie beside the app's own element, and close with Escape. */
function closeWindow(): boolean {
  const isOpen = document.querySelector('body > :not(#root) [role="dialog"][aria-modal="true"]') !== null;
  if (isOpen) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return isOpen;
}

function onPopState() {
  const steps = countSteps();
  const at = entry();
  if (at === undefined) history.replaceState({ steps }, ''); // a link into the app, opened in the same tab
  else if (travelling) travelling = false;
  else if (at < steps && !closeWindow() && !handlers.some(handle => handle())) app?.goBack();
  align(); // the screen may have stayed where it was, and the forward button must open nothing
}

export const hardwareBackSteps: HardwareBackSteps = {
  lead(steps) {
    if (!app) {
      window.addEventListener('popstate', onPopState);
      // After a reload the entry may hold a number that the old page gave to another one: going back by it could leave the app.
      history.replaceState({ steps: 0 }, '');
    }
    app = steps;
    align();
  },
  moved: align,
};
