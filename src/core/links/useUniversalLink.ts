import { useEffect, useState } from 'react';

import { links } from '@/platform/links';

import { reportError } from '../telemetry/trace';
import { resolveUniversalLink, UniversalLinkScreens } from './universalLinks';
import type { UniversalLink } from './universalLinks';

/** Each side opens only its own links and leaves those of the other where they are. */
const serves = {
  signIn: (link: UniversalLink) => link.name === UniversalLinkScreens.EMAIL,
  signedIn: (link: UniversalLink) => link.name !== UniversalLinkScreens.EMAIL,
};

function resolve(address: string): UniversalLink | undefined | 'unreadable' {
  try {
    return resolveUniversalLink(address);
  } catch (error) {
    reportError(error, 'warn');
    return 'unreadable';
  }
}

/**
 * The link to open now. Each new link is a new record, so act whenever it changes. A link is forgotten once it is taken: it would otherwise
 * open again for the next patient, or on the next screen.
 */
export function useUniversalLink(side: keyof typeof serves): UniversalLink | undefined {
  const [current, setCurrent] = useState<UniversalLink>();

  useEffect(() => {
    let superseded = false; // by a newer link, or because the screen has gone

    const open = (address: string) => {
      const link = resolve(address);
      if (link === 'unreadable') return;
      const ours = link && serves[side](link) ? link : undefined;
      if (ours) links.forgetNewestLink();
      setCurrent(ours);
    };
    const unsubscribe = links.onLink(address => {
      if (!address.trim()) return;
      superseded = true;
      open(address);
    });
    links.newestLink().then(
      address => {
        if (address?.trim() && !superseded) open(address);
      },
      (error: unknown) => reportError(error, 'warn'),
    );

    return () => {
      superseded = true;
      unsubscribe();
    };
  }, [side]);

  return current;
}
