import { fireEvent, render, screen } from '@testing-library/react';

import { updateTranslationLocale } from '@/localisation/translate';

import { ErrorMessage } from './ErrorMessage';
import { LinkLabelCheckBox } from './LinkLabelCheckBox';

beforeEach(() => updateTranslationLocale('cimode')); // every text is its key

test('a double tap on the terms opens them once, and does not accept them', () => {
  const [changed, opened] = [vi.fn(), vi.fn()];
  render(
    <LinkLabelCheckBox
      startLabel="TRANSLATION.HELLO"
      linkFirstLabel="TRANSLATION.YES"
      middleLabel="TRANSLATION.OK"
      linkSecondLabel="TRANSLATION.NO"
      linkThirdLabel="TRANSLATION.DONE"
      onThirdLinkPressed={opened}
      onSelectChanged={changed}
    />,
  );
  const box = screen.getByRole('checkbox');
  expect(box.getAttribute('aria-label')?.replaceAll('TRANSLATION.', ' ')).toBe(' HELLO YES OK NO OK DONE');

  for (const _tap of [1, 2]) fireEvent.click(screen.getByRole('link', { name: /DONE/ }));
  expect(opened).toHaveBeenCalledTimes(1);
  expect(changed).not.toHaveBeenCalled();

  fireEvent.click(box);
  expect(changed.mock.calls).toEqual([[true]]);
  expect(box.getAttribute('aria-checked')).toBe('true');
});

test('finished words win over a key, and a hidden message says nothing', () => {
  const view = render(<ErrorMessage visible message="Wrong code" translateMessage="TRANSLATION.TRY_AGAIN" />);
  expect(screen.getByRole('alert').textContent).toBe('Wrong code');
  view.rerender(<ErrorMessage visible message="" translateMessage="TRANSLATION.TRY_AGAIN" />);
  expect(screen.getByRole('alert').textContent).toBe('TRANSLATION.TRY_AGAIN');
  view.rerender(<ErrorMessage visible={false} message="Wrong code" />);
  expect(screen.getByRole('alert').textContent).toBe('');
});
