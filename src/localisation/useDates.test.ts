import { fireEvent, renderHook } from '@testing-library/react';

import { useDates } from './useDates';

test('times are written anew only for who comes back in another time zone', () => {
  const { result } = renderHook(() => useDates().localizedDateFormatHM); // some components hold no more than the function
  const first = result.current;
  const comeBack = () => fireEvent(document, new Event('visibilitychange'));
  comeBack();
  expect(result.current).toBe(first);

  const zone = vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-840);
  comeBack();
  expect(result.current).not.toBe(first);
  zone.mockRestore();
});
