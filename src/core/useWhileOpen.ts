import { useCallback, useEffect, useRef } from 'react';

/**
 * Waits for work that matters only while the screen is open. Once the patient has closed it, the result is undefined and a failure is
 * ignored.
 */
export function useWhileOpen() {
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  return useCallback(async <T>(work: Promise<T>): Promise<T | undefined> => {
    try {
      const result = await work;
      return isOpen.current ? result : undefined;
    } catch (error) {
      if (isOpen.current) throw error;
      return undefined;
    }
  }, []);
}
