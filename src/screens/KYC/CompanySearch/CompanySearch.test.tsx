/*
 * Renders the company search with prepared answers and follows where the customer is led. The
 * cases cover the way back and what is sent on it, a lookup answered after the number has changed,
 * and typing without a network.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { _navigator } from '@/navigation/NavigationService';
import { hideScreens } from '@/shell/testing/hideScreens';
import { press } from '@/shell/testing/press';
import { renderScreen } from '@/shell/testing/renderScreen';
import { login } from '@/store/auth/authSlice';

/**
 * The name contains the number, so a test can tell by the text on screen which search was
 * answered.
 */
const company = (inn: string) => ({ value: `Company ${inn}`, data: { inn } });
const first = '7705123452';
const second = '7840011226';

beforeEach(() => hideScreens(['CompanySearch']));
// The last test switches the network off, and the tests after it must not inherit that.
afterEach(() => phone.network.online());

// The last column lists the types that have to be sent. Only the first profile, which has no
// `org`, is turned back into a person.
test.each<[string, object, string[]]>([
  ['a person, who has only looked', { type: 'org' }, ['person']],
  ['a company, also when its registration was not answered', { type: 'org', org: { status: 2 } }, []],
  ['a company of a new customer', { status: 1, type: 'org', org: { status: 2 } }, []],
])('the way back leads home as %s', async (_case, profile, types) => {
  // The profile is spread after the default status 4, so the third row's status 1 wins.
  const { sent } = await renderScreen('CompanySearch', {
    answers: { 'client/profile': { status: 4, ...profile } },
    actions: [login({ accessToken: 'token' })],
  });
  await press('Back');
  await waitFor(() => expect(_navigator.getCurrentRoute()?.name).toBe('HomeDrawer'));
  // An empty array adds nothing in `flatMap`, so requests of other methods drop out and only the
  // sent types remain.
  expect(sent.flatMap(({ method, params }) => (method === 'client/setType' ? params?.type : []))).toEqual(
    types,
  );
});

test('who types another number while the first is looked up is not led on with the first', async () => {
  // Receives the resolver of the held request, so the test decides when the answer arrives.
  let answerFirst: (found: unknown) => void = () => undefined;
  // While false, the first number is answered at once and its suggestion can appear; afterwards
  // the same query waits for `answerFirst`.
  let isLookedUp = false;
  await renderScreen('CompanySearch', {
    answers: {
      'organization/getInfo': ({ query }: { query: string }) =>
        query === first && isLookedUp ? new Promise((resolve) => (answerFirst = resolve)) : [company(query)],
    },
  });
  const field = await screen.findByRole('textbox', { name: 'TIN' });
  fireEvent.change(field, { target: { value: first } });
  await screen.findByText(`Company ${first}`);
  isLookedUp = true;
  await press('Continue');
  fireEvent.change(field, { target: { value: second } });
  await screen.findByText(`Company ${second}`);
  // The old answer arrives only now, with the second number already in the field. It must neither
  // replace that number nor navigate.
  await act(async () => answerFirst([company(first)]));
  expect(field).toHaveProperty('value', second);
  expect(_navigator.getCurrentRoute()?.name).toBe('CompanySearch');

  // The dropped answer must not block the way either: the next press goes on with the second
  // company.
  await press('Continue');
  await waitFor(() =>
    expect(_navigator.getCurrentRoute()).toMatchObject({
      name: 'KYCLegalEntityCard',
      params: { company: company(second) },
    }),
  );
});

test('who types on without a network is told so, also above the companies found before', async () => {
  await renderScreen('CompanySearch', {
    answers: { 'organization/getInfo': ({ query }: { query: string }) => [company(query)] },
  });
  const field = await screen.findByRole('textbox', { name: 'TIN' });
  fireEvent.change(field, { target: { value: first } });
  await screen.findByText(`Company ${first}`);
  // Switched off only after a company is shown, so earlier results are there when the message
  // appears.
  phone.network.offline();
  fireEvent.change(field, { target: { value: '78400' } });
  expect(await screen.findByText('No internet connection')).toBeTruthy();
});
