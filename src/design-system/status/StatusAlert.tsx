import type { TranslationKey } from '@/localisation/textKeys';

import { AlertBox } from '../forms/AlertBox';
import { dark_blue } from '../tokens/colors';
import { BodyBold } from '../typography/BodyBold';

/** What the service's status page writes, always in English, and the text that says the same in the patient's language. */
const knownMessages: Record<string, TranslationKey> = {
  'We are having some technical issues at the moment but working as quickly as we can to solve them.': 'TRANSLATION.STATUS_PAGE.OUTAGE',
  'We are having some technical issues on iOS devices at the moment but working as quickly as we can to solve them.':
    'TRANSLATION.STATUS_PAGE.OUTAGE_IOS',
  'We are having some technical issues on Android devices at the moment but working as quickly as we can to solve them.':
    'TRANSLATION.STATUS_PAGE.OUTAGE_ANDROID',
};

/** Tells that the service is disturbed, in general words when there is no message. */
export function StatusAlert({ message }: { message?: string }) {
  const key = message ? knownMessages[message] : 'TRANSLATION.STATUS_PAGE.OUTAGE';
  return (
    <AlertBox type="ERROR">
      {key ? <BodyBold translate={key} color={dark_blue._70} /> : <BodyBold color={dark_blue._70}>{message}</BodyBold>}
    </AlertBox>
  );
}
