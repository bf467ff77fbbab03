import { ButtonLogIn } from '@/shared/ButtonLogIn';
import { ButtonMain } from '@/shared/ButtonMain';
import { StepButton } from '@/shared/StepButton';
import { TransparentButton } from '@/shared/TransparentButton';

import { Section } from '../Section';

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
    <Section title="ButtonMain">
      <ButtonMain text="continue" isTextIsLocale />
      <ButtonMain text="continue" isTextIsLocale disabled />
      <ButtonMain text="continue" isTextIsLocale loading />
      <TransparentButton text="cancel" isTextIsLocale />
      <TransparentButton text="cancel" isTextIsLocale disabled />
      <TransparentButton text="cancel" isTextIsLocale loading />
      <ButtonLogIn />
    </Section>
  </>
);
