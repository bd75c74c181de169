import { FlashList } from '@shopify/flash-list';
import { render, screen, waitFor } from '@testing-library/react';
import { Activity } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';

import { HeldRows } from './HeldRows';

test('a list that gets shorter during maintenance has its new rows afterwards', async () => {
  vi.spyOn(Element.prototype, 'clientHeight', 'get').mockReturnValue(500);
  vi.spyOn(Element.prototype, 'clientWidth', 'get').mockReturnValue(300);
  Element.prototype.getBoundingClientRect = () => new DOMRect(0, 0, 300, 50);
  const onLoad = vi.fn();
  const app = (mode: 'visible' | 'hidden', ...rows: string[]) => (
    <Activity mode={mode}>
      <HeldRows>
        <FlashList data={rows} keyExtractor={row => row.toLowerCase()} renderItem={({ item }) => <Text>{item}</Text>} onLoad={onLoad} />
      </HeldRows>
    </Activity>
  );
  const { rerender } = render(app('visible', 'first', 'second'));
  await waitFor(() => expect(onLoad).toHaveBeenCalled());

  rerender(app('hidden', 'first', 'second'));
  rerender(app('visible', 'new'));
  expect(screen.getByText('new')).toBeDefined();
  expect(screen.queryByText('second')).toBeNull();
});
