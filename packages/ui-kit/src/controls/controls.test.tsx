/*
 * Puts three controls through one scenario: begin on, press, render again, press again. The
 * handler's calls are then compared in order, as each control reports in its own way.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';

import { CheckBox } from './CheckBox';
import { RadioButton } from './RadioButton';
import { ToggleSwitch } from './ToggleSwitch';

type Report = (isOn: boolean) => void;

test.each<[string, (report: Report) => ReactElement, boolean[]]>([
  ['checkbox', (report) => <CheckBox active handleOnPress={report} />, [true, false]],
  ['switch', (report) => <ToggleSwitch value handleOnPress={report} />, [true, false]],
  // It tells how it begins, and then each new state.
  ['radio', (report) => <RadioButton value handleOnPress={report} />, [true, false, true]],
])('a %s keeps its own state and reports it in its own way', (role, renderWith, reports) => {
  const report = jest.fn();
  const { rerender } = render(renderWith(report));
  fireEvent.click(screen.getByRole(role, { checked: true }));
  // Passes the starting value of true once more; the next query finds the control only if it has
  // stayed off.
  rerender(renderWith(report));
  fireEvent.click(screen.getByRole(role, { checked: false }));
  // Serves as an assertion, since getByRole throws when nothing matches.
  screen.getByRole(role, { checked: true });
  expect(report.mock.calls.flat()).toEqual(reports);
});
