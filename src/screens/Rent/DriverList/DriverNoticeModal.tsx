/*
 * Turns the name of an outcome into a dialog. The name picks an entry of DRIVER_NOTICES, and that
 * entry decides the title, the texts, the label of the main button and whether support is offered.
 * Nothing is stored here, so the owner shows and hides the dialog through `modal` and acts on the
 * two callbacks.
 */
import { StyleSheet } from 'react-native';

import type { AdditionalDriver } from '@/api/drivers';
import { formatPhone } from '@/base/formatPhone';
import { getShortUserName } from '@/base/getShortUserName';
import { NBSP } from '@/base/NBSP';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { printPlate } from '@/shared/texts/printPlate';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';

import { DRIVER_NOTICES } from './DriverListModalState';
import type { DriverListModal } from './DriverListModalState';

type DriverNoticeModalProps = {
  modal?: DriverListModal;
  /** The invited number. */
  phone: string;
  /** Who has been removed. */
  driver?: AdditionalDriver;
  license?: string;
  onClose: () => void;
  onSupport: () => void;
};

/** What came of an invitation or a removal. */
export function DriverNoticeModal({
  modal,
  phone,
  driver,
  license,
  onClose,
  onSupport,
}: DriverNoticeModalProps) {
  const { getLocale } = useLocale();
  // Without a `modal`, or with one that has no entry in the table, `notice` is falsy and nothing
  // is drawn. The hook stands above that return because React needs the same hooks on each render.
  const notice = modal && DRIVER_NOTICES[modal];
  if (!notice) return null;
  // An entry without `button` gets the key 'close'. `text` is drawn without a condition, and its
  // template is offered both the driver's name and the plate, whichever of them it uses.
  const { title, before, hasPhone, text, button = 'close', hasSupport } = notice;
  return (
    <AlternativeModal
      visible
      primaryButtonText={button}
      onPrimaryButtonPress={onClose}
      showSecondaryButton={hasSupport}
      secondaryButtonText="support"
      onSecondaryButtonPress={onSupport}
      onRequestClose={onClose}
    >
      {title && <TextVelmora style={alternativeModalContentStyles.modalHeaderText} locale={title} />}
      {before && <TextVelmora style={alternativeModalContentStyles.modalText} locale={before} />}
      {hasPhone && (
        <TextVelmora font="VelmoraSansTextMedium" size={18} lineHeight={24} style={styles.phone}>
          {formatPhone(phone).replaceAll(' ', NBSP)}
        </TextVelmora>
      )}
      <TextVelmora style={alternativeModalContentStyles.modalText}>
        {stringTemplateParser(getLocale(text), {
          driverName: getShortUserName(driver),
          vehicleLicense: printPlate(license),
        })}
      </TextVelmora>
    </AlternativeModal>
  );
}

const styles = StyleSheet.create({ phone: { marginTop: scaleVertical(12) } });
