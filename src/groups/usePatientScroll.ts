import { useEffect, useRef } from 'react';

const handNear = 300;
const atRest = 200;

interface PatientScroll {
  onBegin?: () => void;
  onEnd: () => void;
}

/** Tells scrolling by finger, wheel or key from that of the app: browsers report no drags. Its handlers belong around and on the list. */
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
