import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CLIENT_RESCORING_STATUS } from '@/api/banners';
import type { RescoringStatus } from '@/api/banners';
import type { VehicleId } from '@/api/VehicleId';
import { CARVESTA_PHONE_NUMBER } from '@/base/contacts';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { Touchable } from '@/shared/buttons/Touchable';
import { callSupport } from '@/shared/callSupport';
import { AlternativeModal } from '@/shared/dialogs/AlternativeModal';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { selectClientBannerDocumentsRequired } from '@/store/clientBanners/clientBannersSlice';
import { setVehicleID } from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { pickText, useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type ReadinessProps = { status: RescoringStatus; vehicleId: VehicleId; typeOrder: string };

/** Whether the rent can be extended at once, or the customer's documents have to be checked before. */
export function Readiness({ status, vehicleId, typeOrder }: ReadinessProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const banner = useAppSelector(selectClientBannerDocumentsRequired);
  const [isAsking, setIsAsking] = useState(false);

  function extend() {
    if (status.scoringRequired) return setIsAsking(true);
    dispatch(setVehicleID(vehicleId));
    navigation.navigate('ExtendSubscribe', { typeOrder });
  }

  function uploadDocuments() {
    setIsAsking(false);
    const texts = banner && !banner.waitPhotoStatus && { label: banner.title, badge: banner.description };
    navigation.navigate('KYCPassport', { title: 'documents_uploading', ...texts });
  }

  const isChecking = status.scoringStatus === CLIENT_RESCORING_STATUS.SCORING_IN_PROGRESS;
  return (
    <>
      {status.scoringRequired && (
        <TextVelmora
          look="textStrong"
          locale={isChecking ? 'extend_subscribe_scoring_waiting' : 'extend_subscribe_require_scoring'}
        />
      )}
      {status.buttonActive && <StepButton locale="great_lets_extend" onPress={extend} />}
      <AlternativeModal
        visible={isAsking}
        onRequestClose={() => setIsAsking(false)}
        primaryButtonText="upload_documents"
        onPrimaryButtonPress={uploadDocuments}
        showSecondaryButton
        secondaryButtonText="close"
        onSecondaryButtonPress={() => setIsAsking(false)}
      >
        {status.documentsExpired ? (
          <ExpiredDocuments title={status.title} />
        ) : (
          <TextVelmora look="text" locale="confirm_documents_upload" />
        )}
      </AlternativeModal>
    </>
  );
}

function ExpiredDocuments({ title }: Pick<RescoringStatus, 'title'>) {
  const { lang } = useLocale();
  return (
    <View style={styles.expired}>
      {title && <TextVelmora look="text">{pickText(title, lang)}</TextVelmora>}
      <TextVelmora look="text" locale="contact_support_for_additional_info" />
      <Touchable onPress={callSupport}>
        <TextVelmora font="VelmoraSansHeadMedium" size={18} lineHeight={24} color={APP_COLORS.VELMORA_BLUE}>
          {CARVESTA_PHONE_NUMBER}
        </TextVelmora>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({ expired: { gap: scaleHorizontal(12) } });
