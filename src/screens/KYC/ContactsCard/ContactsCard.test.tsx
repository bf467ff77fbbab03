/*
 * Checks what the contacts step does when the connection is lost while the application is sent: it
 * asks for the profile and goes on only if that shows an application. Both rows take the same path
 * and differ only in the profile.
 */
import { act, screen, waitFor } from '@testing-library/react';

import { loseConnection } from '@/api/testing/loseConnection';
import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';
import { sleep } from '@packages/ui-kit/sleep';
import { toast } from '@platform/toast';

import { readRequisites } from '../KYCLegalEntityCard/requisites';

const bank = {
  fromDD: { value: 'Bank', data: {} },
  bankName: 'Bank',
  BIK: '044525987',
  paymentAccount: '40702810500000000001',
  correspondentAccount: '30101810900000000987',
};

beforeEach(() => hideScreens(['ContactsCard']));
// Puts the real `toast.show` back after the spy.
afterEach(() => jest.restoreAllMocks());

// An application that is found leads on without a message; a missing one leaves the customer on
// this step with one message.
test.each([
  ['has arrived', { type: 'org', org: { status: 2 } }, 'LegalEntityPaymentWait', 0],
  ['has not arrived', {}, 'ContactsCard', 1],
])(
  'without an answer the service is asked: an application that %s',
  async (_case, changes, route, failures) => {
    const tell = jest.spyOn(toast, 'show');
    const { sent } = await renderScreen('ContactsCard', {
      params: { company: readRequisites({ data: { inn: '7705123452' } }), bank },
      answers: {
        'master-user/customer': { fullName: 'Vera', phoneNumber: '+79000000001', email: 'vera@example.com' },
        'organization/addOrgInfo': loseConnection,
        'client/profile': { status: 1, last_id: 1, ...changes },
      },
      actions: [login({ accessToken: 'token' })],
    });
    // The name comes from an answer, so the press waits until it has filled the form.
    await screen.findByDisplayValue('Vera');
    await press('Continue');
    await waitFor(() => expect(sent).toContainEqual(expect.objectContaining({ method: 'client/profile' })));
    // Leaves time for a late navigation or message. Without it the second row could pass too
    // early, as its route is the one it started on.
    await act(() => sleep(50));
    expect(_navigator.getCurrentRoute()?.name).toBe(route);
    expect(tell).toHaveBeenCalledTimes(failures);
  },
);
