import { useEffect, useRef } from 'react';

/** For so many milliseconds after a touch, a wheel or a key, a scroll counts as the patient's. */
const handNear = 300;
/** Scrolling has ended after so many milliseconds without a scroll event. */
const atRest = 200;

interface PatientScroll {
  onBegin?: () => void;
  onEnd: () => void;
}

/** Reports only scrolling by the patient, not by the app. Pass `around` to a view around the list, and `onScroll` to the list. */
export function usePatientScroll({ onBegin, onEnd }: PatientScroll) {
  const movedAt = useRef(0);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  const onMove = () => {
    movedAt.current = Date.now();
  };
  return {
    around: { onTouchMove: onMove, onWheel: onMove, onKeyDown: onMove },
    onScroll: () => {
      if (rest.current === undefined) {
        if (Date.now() - movedAt.current > handNear) return;
        onBegin?.();
      }
      clearTimeout(rest.current);
      rest.current = setTimeout(() => {
        rest.current = undefined;
        onEnd();
      }, atRest);
    },
  };
}
