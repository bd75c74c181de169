import { useEffect, useRef } from 'react';
import { AccessibilityInfo, View, type ViewProps } from 'react-native';

/** What the toolkit's views can do as well; their types do not tell. */
type Readable = View & { children: Iterable<{ textContent: string }> };

/** VoiceOver does not look for changes: it has to be told what to say. */
export function LiveMessage(props: ViewProps) {
  const view = useRef<View>(null);
  const last = useRef('');

  useEffect(() => {
    const parts = Array.from((view.current as Readable).children, part => part.textContent);
    const text = parts.filter(Boolean).join('. ');
    if (text && text !== last.current) AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
    last.current = text;
  });

  return <View ref={view} {...props} />;
}
