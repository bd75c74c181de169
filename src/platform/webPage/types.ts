import type { FunctionComponent, RefAttributes } from 'react';

export interface WebPageProps {
  address: string;
  topInset?: number;
  bottomInset?: number;
  /** The phone's payment sheet inside the page. On iOS such a page cannot post messages. */
  allowPayments?: boolean;
  /** Another screen is in front. If the phone ends the page meanwhile, it is loaded again once it is in view. */
  isHidden?: boolean;
  /** `from` is the address of the page that posted; check it before you trust the text. */
  onMessage?(text: string, from: string): void;
  /** Called instead of showing the file. */
  onDownload?(address: string): void;
  onNavigate?(page: PageState): void;
  /** Called each time a page has loaded. */
  onLoad?(): void;
  /** The page could not be loaded. Browsers do not tell. */
  onFailed?(): void;
  testID?: string;
}

export interface PageState {
  address: string;
  canGoBack: boolean;
}

export interface WebPageHandle {
  goBack(): void;
}

export type WebPageComponent = FunctionComponent<WebPageProps & RefAttributes<WebPageHandle>>;

/** Clears the cookies of all in-app pages. */
export type ClearPageCookies = () => Promise<void>;

/** First clears the cookies of all in-app pages, then sets these for the one address. */
export type SetPageCookies = (address: string, cookies: Record<string, string>) => Promise<void>;
