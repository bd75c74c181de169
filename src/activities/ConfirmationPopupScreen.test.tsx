import { screen, waitFor } from '@testing-library/react';

import { openApp } from '../../test/openApp';
import { playServer } from '../../test/playServer';

test('thanks with something to read stay until the patient has read it', async () => {
  const onClose = vi.fn();
  const patient = await openApp(playServer(), 'today', 'ConfirmationPopup', {
    analyticsScreenName: 'Attestation Completed',
    activityType: 'attestation_form',
    translateBody: 'TRANSLATION.ATTESTATION.COMPLETED_BODY.NO_PROVIDER_OR_REFERRAL',
    onClose,
  });
  await screen.findByText('Tack');
  await new Promise(resolve => setTimeout(resolve, 2600));
  expect(screen.getByText('Tack')).toBeTruthy();

  await patient.press('OK');

  await waitFor(() => expect(screen.queryByText('Tack')).toBeNull());
  expect(onClose).not.toHaveBeenCalled();
});
