/*
 * Connects the card that asks for photos with the steps behind it. A press calls `begin`; when the
 * hook then sets `isAsking`, a dialog opens, whose two buttons call `confirm` and `decline`. The
 * steps and their state live in `useDocumentsUpload`, and this code only passes them to the card
 * and the dialog.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { ClientBanner } from '@/api/banners';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { alternativeModalContentStyles } from '@/shared/dialogs/alternativeModalContentStyles';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { selectClientBannerDocumentsRequired } from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';

import { NeedUploadDocumentsBannerContent } from './NeedUploadDocumentsBannerContent';
import { useBannerTexts } from './useBannerTexts';
import { useDocumentsUpload } from './useDocumentsUpload';

type NeedUploadDocumentsBannerProps = { style?: StyleProp<ViewStyle>; variant?: 'default' | 'sidebar' };

/** Asks for new photos of the customer's documents. */
export function NeedUploadDocumentsBanner(props: NeedUploadDocumentsBannerProps) {
  const banner = useAppSelector(selectClientBannerDocumentsRequired);
  // The card is a component of its own so that its hooks run only with a banner at hand. When the
  // banner leaves the store, the card unmounts, and an open dialog goes with it.
  return banner && <UploadCard banner={banner} {...props} />;
}

type UploadCardProps = NeedUploadDocumentsBannerProps & { banner: ClientBanner };

function UploadCard({ banner, style, variant = 'default' }: UploadCardProps) {
  const { title, description } = useBannerTexts(banner);
  // `pending` goes to the card, which shows a spinner and takes no presses meanwhile.
  const { pending, isAsking, begin, confirm, decline } = useDocumentsUpload(banner);
  // The dialog is a sibling of the card and not its child, so its buttons are not nested in the
  // touchable. The zero margin comes last in the style list to override the shared one.
  return (
    <>
      <NeedUploadDocumentsBannerContent
        title={title}
        badge={description}
        variant={variant}
        style={style}
        pending={pending}
        onPress={begin}
      />
      <AlternativeModal
        visible={isAsking}
        primaryButtonText="confirm"
        onPrimaryButtonPress={confirm}
        showSecondaryButton
        secondaryButtonText="decline"
        onSecondaryButtonPress={decline}
      >
        <TextVelmora
          locale="confirm_documents_upload"
          style={[alternativeModalContentStyles.modalText, { marginTop: 0 }]}
        />
      </AlternativeModal>
    </>
  );
}
