import { act, fireEvent, render, screen } from '@testing-library/react';

import { loadTexts } from '@/localisation/tables';

import { Body } from '../typography/Body';
import { Avatar } from './Avatar';
import { Fade, FadeVariant } from './Fade';
import { FormattedText } from './FormattedText';
import { HTML } from './HTML';
import { LoadingView } from './LoadingView';

beforeAll(() => loadTexts('en-US', { signedIn: false }));

describe('texts with markup', () => {
  test('a name with markup in it reads as written and brings no link', () => {
    const name = `Ann <a href="https://evil.example">& "Bo"</a>`;
    const { container } = render(<FormattedText translate="TRANSLATION.HELLO_NAME" translateParams={{ name }} />);

    expect(container.textContent).toContain(name);
    expect(screen.queryByRole('link')).toBeNull();
  });

  test('links hand their target over, by mouse and by keyboard, unless it would run as script', () => {
    const open = vi.fn();
    const html = '<a href="SUPPORT">Help</a> <a href="https://x.example/?a=1&amp;b=2">Page</a> <a href=" java\nscript:alert(1)">Trap</a>';
    render(<HTML source={{ html }} onLinkPress={open} />);

    fireEvent.click(screen.getByRole('link', { name: 'Help' }));
    fireEvent.keyDown(screen.getByRole('link', { name: 'Page' }), { key: 'Enter' });
    fireEvent.click(screen.getByRole('link', { name: 'Trap' }));

    expect(open.mock.calls).toEqual([['SUPPORT'], ['https://x.example/?a=1&b=2']]);
  });

  test('only known elements are drawn, and never as HTML', () => {
    const html = '<p>Rest <b>well</b></p><script>alert(1)</script><img src=x onerror="alert(1)"><ul><li>Sleep</li></ul><i>quietly</i>';
    const { container, rerender } = render(<HTML source={{ html }} />);
    expect(container.textContent).toBe('Rest well•Sleepquietly');
    expect(container.querySelector('script, img, [onerror]')).toBeNull();

    rerender(<HTML source={{ html }} only={['p', 'b', 'ul', 'li']} />);
    expect(container.textContent).toBe('Rest well•Sleep');
  });
});

describe('waiting', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());
  const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

  const messages = [
    { translateMessage: 'TRANSLATION.LOADING.SHORTER_DELAY', displayAfter: 2000 },
    { translateMessage: 'TRANSLATION.LOADING.LONGER_DELAY', displayAfter: 5000 },
  ] as const;

  test('messages come in their time, and none after loading has ended', async () => {
    const view = (loading: boolean) => (
      <LoadingView loading={loading} message={messages}>
        <Body>Content</Body>
      </LoadingView>
    );
    const { rerender } = render(view(true));
    expect(screen.getByText('Content')).toBeTruthy();
    expect(screen.queryByText('Please wait...')).toBeNull();
    await wait(2000);
    expect(screen.getByText('Please wait...')).toBeTruthy();
    await wait(3000);
    expect(screen.getByText('Almost done....')).toBeTruthy();

    rerender(view(false));
    expect(screen.queryByText('Almost done....')).toBeNull();
    rerender(view(true));
    await wait(1900);
    expect(screen.queryByText('Please wait...')).toBeNull();
  });

  test('content that comes back while it fades out stays', async () => {
    const view = (visible: boolean, variant?: FadeVariant) => (
      <Fade visible={visible} duration={500} variant={variant}>
        <Body>Controls</Body>
      </Fade>
    );
    const { rerender } = render(view(true));
    await wait(600);
    rerender(view(false));
    await wait(200);
    rerender(view(true));
    await wait(1000);
    expect(screen.getByText('Controls')).toBeTruthy();

    rerender(view(false));
    await wait(600);
    expect(screen.queryByText('Controls')).toBeNull();
  });
});

test('the initials of a long name stand in their circle', () => {
  render(<Avatar appearance="small" fullName="Anna Maria von der Berg" />);
  const { fontSize } = screen.getByText('AMVDB').style;
  expect(parseFloat(fontSize) * 5).toBeLessThan(50); // in a circle of 36, with letters narrower than high
});
