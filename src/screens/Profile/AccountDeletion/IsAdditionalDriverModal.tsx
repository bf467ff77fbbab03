/*
 * Tells a customer who may drive another's car why the account stays, and where that can be
 * changed. The text is a translated template filled with the plate and a path through the menus;
 * the button only closes the sheet.
 */
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { StepButton } from '@/shared/buttons/StepButton';
import { HandHoldingPhone } from '@/shared/pictures/HandHoldingPhone';
import { printPlate } from '@/shared/texts/printPlate';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';

import { DeletionPicture } from './DeletionPicture';
import { DeletionSheet } from './DeletionSheet';
import type { DeletionModalProps } from './DeletionSheet';

type IsAdditionalDriverModalProps = DeletionModalProps & {
  /** The plate of the car that the customer may drive. */
  vehicleLicense: string;
};

/** Another customer's car keeps the account. */
export function IsAdditionalDriverModal({ vehicleLicense, ...rest }: IsAdditionalDriverModalProps) {
  const { getLocale } = useLocale();
  // Three translated texts become one path of the form "[A – B – C]", so it follows the chosen
  // language.
  const pathToButton = `[${getLocale('to_the_drive')} – ${getLocale('active_subscribes')} – ${getLocale('delete_from_session')}]`;
  // The plate can be an empty string: the sheet is rendered while closed, too, before a driven car
  // is known.
  const request = stringTemplateParser(getLocale('delete_deny_additional_driver_1'), {
    vehicleLicense: printPlate(vehicleLicense),
    pathToButton,
  });
  return (
    <DeletionSheet {...rest}>
      <TextVelmora look="text">{request}</TextVelmora>
      <TextVelmora look="text" locale="delete_deny_additional_driver_2" />
      <DeletionPicture>
        <HandHoldingPhone />
      </DeletionPicture>
      <StepButton kind="side" locale="clear" isGestureHandlerNeeded onPress={rest.closeModal} />
    </DeletionSheet>
  );
}
