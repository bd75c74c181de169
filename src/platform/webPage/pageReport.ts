import type { PageState } from './types';

type PageReport = { kind: 'navigation'; page: PageState } | { kind: 'download'; address: string } | { kind: 'message' };

function parse(text: string): Record<string, unknown> {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {};
  } catch {
    return {};
  }
}

/** The service's pages tell where they are and what they offer as JSON texts; every other text is for the screen. */
export function readPageReport(text: string): PageReport {
  const { url, canGoBack, downloadUrl } = parse(text);
  if (typeof downloadUrl === 'string') return { kind: 'download', address: downloadUrl };
  if (typeof url === 'string' && typeof canGoBack === 'boolean') return { kind: 'navigation', page: { address: url, canGoBack } };
  return { kind: 'message' };
}

export const isWebAddress = (address: string): boolean => /^https?:\/\//i.test(address);
