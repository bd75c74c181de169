import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { TranslationKey } from '@/localisation/textKeys';

import { LiveMessage } from '../content/LiveMessage';
import { ErrorPicture } from '../inputs/ErrorPicture';
import { blue, dark_blue } from '../tokens/colors';
import { SpacingScale } from '../tokens/spacing';
import { Subtitle } from '../typography/Subtitle';
import type { Translation } from '../typography/translated';

/** A box that says in one line what could not be shown. The translation wins over the children. */
export function GenericErrorBox<Key extends TranslationKey>(props: Translation<Key> & { children?: ReactNode }) {
  const { translate, translateParams, children }: { children?: ReactNode } & Parameters<typeof Subtitle>[0] = props;
  return (
    <LiveMessage style={styles.box}>
      <ErrorPicture />
      <Subtitle translate={translate} translateParams={translateParams} color={dark_blue._70} style={styles.text}>
        {children}
      </Subtitle>
    </LiveMessage>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SpacingScale.sm2,
    padding: SpacingScale.md,
    borderRadius: 12,
    backgroundColor: blue._10,
  },
  text: { flex: 1 },
});
