import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { orientation } from '@/platform/orientation';

/** Turning the phone on its side shows the film in full screen. Leaving the screen brings the phone's usual position back. */
export function useFullscreen() {
  const [fullscreen, setFullscreen] = useState(false);

  useFocusEffect(
    useCallback(() => {
      const stop = orientation.onDeviceTurned(to => {
        orientation.lock(to);
        setFullscreen(to !== 'portrait');
      });
      return () => {
        stop();
        orientation.lock('portrait');
        setFullscreen(false);
      };
    }, []),
  );

  function toggleFullscreen() {
    orientation.lock(fullscreen ? 'portrait' : 'landscape-left');
    setFullscreen(!fullscreen);
  }
  return { fullscreen, toggleFullscreen };
}
