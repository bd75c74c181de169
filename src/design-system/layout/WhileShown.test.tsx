import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';

import { WhileShown } from './WhileShown';

test('rows that come just as their screen is hidden wait until it is back', () => {
  const isVisible = vi.fn(() => true);
  Element.prototype.checkVisibility = isVisible;
  const list = (row: string) => (
    <WhileShown>
      <Text>{row}</Text>
    </WhileShown>
  );
  const { rerender } = render(list('first'));
  expect(screen.getByText('first').style.display).toBe('');

  isVisible.mockReturnValue(false);
  rerender(list('second'));
  expect(screen.getByText('second').style.display).toBe('none');
});
