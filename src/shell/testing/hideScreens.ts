import { routes } from '../routes';

const Nothing = () => null;

/** For tests that ask which way the customer is led: whatever the screens there do stays out of it. */
export function hideScreens(except: (keyof typeof routes)[] = []) {
  for (const name of Object.keys(routes) as (keyof typeof routes)[])
    if (!except.includes(name)) jest.replaceProperty(routes, name, { getComponent: () => Nothing });
}
