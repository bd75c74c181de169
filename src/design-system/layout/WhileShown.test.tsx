import { FlashList } from '@shopify/flash-list';
import { render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';

import { WhileShown } from './WhileShown';

test('a list that is hidden while it comes up, and gets shorter meanwhile, is whole once its screen is back', async () => {
  const isVisible = vi.fn(() => true);
  Element.prototype.checkVisibility = isVisible;
  const onLoad = vi.fn();
  const list = (...rows: string[]) => (
    <WhileShown>
      <FlashList data={rows} keyExtractor={row => row.toLowerCase()} renderItem={({ item }) => <Text>{item}</Text>} onLoad={onLoad} />
    </WhileShown>
  );
  const { rerender } = render(list('first', 'second'));
  screen.getByText('second');

  isVisible.mockReturnValue(false);
  rerender(list('first', 'second'));
  rerender(list('new'));
  expect(screen.queryByText('new')).toBeNull();

  isVisible.mockReturnValue(true);
  rerender(list('new'));
  expect(screen.getByText('new')).toBeDefined();
  expect(screen.queryByText('second')).toBeNull();
  await waitFor(() => expect(onLoad).toHaveBeenCalled());
});
