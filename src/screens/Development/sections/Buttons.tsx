/*
 * Sets out the shared buttons, one section for each component, in their plain, disabled and
 * waiting states where these are shown. No handler is passed to them, so the page shows looks and
 * not actions.
 */
import { Button } from '@/shared/buttons/Button';
import { ButtonLogIn } from '@/shared/buttons/ButtonLogIn';
import { ButtonMain } from '@/shared/buttons/ButtonMain';
import { StepButton } from '@/shared/buttons/StepButton';
import { TransparentButton } from '@/shared/buttons/TransparentButton';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { Section } from '../Section';

/**
 * The props differ between components. Waiting is `pending` on `StepButton` and `Button` but
 * `loading` on `ButtonMain` and `TransparentButton`, whose `text` comes with `isTextIsLocale` when
 * it is a key. The pending `Button` holds an indicator in place of text, so it gets an
 * `accessibilityLabel`: the test of these sections demands a name for whatever can be pressed.
 */
export const Buttons = () => (
  <>
    <Section title="StepButton">
      <StepButton locale="continue" />
      <StepButton locale="additional_driver" kind="side" />
      <StepButton locale="cancel" kind="out" />
      <StepButton locale="continue" disabled />
      <StepButton locale="continue" pending />
      <StepButton locale="continue_with_new_org" />
    </Section>
    <Section title="Button">
      <Button>
        <TextVelmora locale="continue" />
      </Button>
      <Button disabled>
        <TextVelmora locale="continue" />
      </Button>
      <Button pending accessibilityLabel="Button">
        <AppActivityIndicator />
      </Button>
    </Section>
    <Section title="ButtonMain">
      <ButtonMain text="continue" isTextIsLocale />
      <ButtonMain text="continue" isTextIsLocale disabled />
      <ButtonMain text="continue" isTextIsLocale loading />
      <ButtonMain text="create_new_application" isTextIsLocale />
    </Section>
    <Section title="TransparentButton">
      <TransparentButton text="cancel" isTextIsLocale />
      <TransparentButton text="cancel" isTextIsLocale disabled />
      <TransparentButton text="cancel" isTextIsLocale loading />
      <TransparentButton text="call_to_support" isTextIsLocale />
    </Section>
    <Section title="ButtonLogIn">
      <ButtonLogIn />
    </Section>
  </>
);
