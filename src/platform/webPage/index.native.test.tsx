import { render } from '@testing-library/react';
import { act } from 'react';
import type { WebViewProps } from 'react-native-webview';

import { WebPage } from './index.native';

/** Each load of the page, as the package draws it. */
const loads = vi.hoisted((): WebViewProps[] => []);
vi.mock('react-native-webview', async () => {
  const { useState } = await import('react');
  return { WebView: (props: WebViewProps) => useState(() => loads.push(props)) && null };
});

test('a page that the phone has ended comes back once the patient sees it', () => {
  const page = (isHidden: boolean) => <WebPage address="https://shop.example.com/" isHidden={isHidden} />;
  const { rerender } = render(page(true));
  act(() => loads[0]?.onRenderProcessGone?.({} as never));
  expect(loads).toHaveLength(1);
  rerender(page(false));
  expect(loads).toHaveLength(2);
  act(() => loads[1]?.onContentProcessDidTerminate?.({} as never));
  expect(loads).toHaveLength(3);
});
