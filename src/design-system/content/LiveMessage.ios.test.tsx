import { render } from '@testing-library/react';
import { AccessibilityInfo, Text } from 'react-native';

import { LiveMessage } from './LiveMessage.ios';

test('VoiceOver says what comes and what changes, but nothing twice', () => {
  const say = vi.fn<typeof AccessibilityInfo.announceForAccessibilityWithOptions>();
  AccessibilityInfo.announceForAccessibilityWithOptions = say;
  const { rerender } = render(<LiveMessage />);
  for (const words of ['Too short', 'Too short', 'Too long']) {
    rerender(
      <LiveMessage>
        <Text>{words}</Text>
        <Text>Try again</Text>
      </LiveMessage>,
    );
  }
  expect(say.mock.calls.map(([text]) => text)).toEqual(['Too short. Try again', 'Too long. Try again']);
});
