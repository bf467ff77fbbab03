import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { stringTemplateParser } from '@/base/stringTemplateParser';
import { styles as commonStyles } from '@/base/look/styles';
import type { ScreenProps } from '@/base/ScreenProps';
import { EDGES_WITHOUT_TOP } from '@/shared/edges';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { DOCUMENTS } from '../DOCUMENTS';
import { PhotoSeries } from '../PhotoSeries';
import { UploadFailedRetryAlert } from '../upload/UploadFailedRetryAlert';
import { useDocumentUpload } from '../upload/useDocumentUpload';
import { KYCDocumentIFrame } from './KYCDocumentIFrame';
import { PassportIntroduction } from './PassportIntroduction';
import { useDocumentPhotos } from './useDocumentPhotos';

/** The customer photographs five documents and sends them. */
export function KYCPassport({ navigation, route: { params = {} } }: ScreenProps<'KYCPassport'>) {
  const { getLocale } = useLocale();
  const email = useAppSelector((state) => state.profile.origin.email);
  const { photos, series, prepared, openCamera, removePhoto } = useDocumentPhotos(navigation);
  const { upload, pending, problem, forgetProblem } = useDocumentUpload();
  const count = series.filter(Boolean).length;

  useEffect(() => void APP_ANALYTIC_EVENTS.documents_upload_shown(), []);

  const onRegistrationPress = () => (email ? upload() : navigation.navigate('KYCEmail'));

  return (
    <SafeAreaView style={commonStyles.fill} edges={EDGES_WITHOUT_TOP}>
      <ScrollView contentContainerStyle={styles.content} alwaysBounceVertical={false}>
        <PassportIntroduction {...params} />
        <View style={styles.progress}>
          <TextVelmora font="VelmoraSansHeadBold" size={16} lineHeight={20}>
            {stringTemplateParser(getLocale('photos_ready'), { count, total: series.length })}
          </TextVelmora>
          <PhotoSeries series={series} />
        </View>
        <View style={styles.documents}>
          {DOCUMENTS.map((document) => (
            <KYCDocumentIFrame
              key={document.entry}
              documentPhoto={photos[document.entry]}
              documentDescriptionLocale={document.caption}
              pending={document === prepared}
              disabled={pending}
              innerStyle={styles.document}
              onDocumentFramePress={() => openCamera(document)}
              onRemoveDocumentPhoto={() => removePhoto(document)}
            />
          ))}
        </View>
      </ScrollView>
      <StepButton
        locale="continue"
        disabled={count < series.length && !pending}
        pending={pending}
        style={styles.button}
        onPress={onRegistrationPress}
      />
      {problem && (
        <UploadFailedRetryAlert
          problem={problem}
          retryAction={() => {
            forgetProblem();
            void onRegistrationPress();
          }}
          cancelAction={forgetProblem}
        />
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: scaleVertical(12),
    paddingHorizontal: scaleHorizontal(16),
    paddingTop: scaleVertical(16),
    paddingBottom: scaleVertical(4),
  },
  progress: { gap: scaleVertical(8) },
  documents: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleVertical(12),
  },
  document: { width: scaleHorizontal(165) },
  button: {
    marginHorizontal: scaleHorizontal(16),
    marginTop: scaleVertical(12),
    marginBottom: scaleVertical(16),
  },
});
