import { StyleSheet, type TextStyle } from 'react-native';

import { reportError } from '@/core/telemetry/trace';

import { openUrl } from '../links/linking';
import { findWebAddresses } from '../links/webAddresses';
import { Body } from '../typography/Body';
import { TextLink } from './TextLink';

interface LinkedTextProps {
  text: string;
  color?: string;
  linkColor: string;
}

/** What somebody wrote; the web addresses in it can be pressed. */
export const LinkedText = ({ text, color, linkColor }: LinkedTextProps) => (
  <Body color={color}>
    {findWebAddresses(text).map(({ text: words, address }, index) =>
      address ? (
        <TextLink
          key={index}
          onPress={() => void openUrl(address).catch((error: unknown) => reportError(error, 'warn'))}
          style={[styles.link, { color: linkColor }]}
        >
          {words}
        </TextLink>
      ) : (
        words
      ),
    )}
  </Body>
);

const styles = StyleSheet.create({
  link: {
    textDecorationLine: 'underline',
    wordBreak: 'break-word', // browsers would make a message as wide as the whole address
  } as TextStyle,
});
