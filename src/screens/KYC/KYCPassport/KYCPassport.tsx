/*
 * Shows a frame for each entry of DOCUMENTS, a count of the photos taken and a button that sends
 * them. useDocumentPhotos supplies the photos and the way to the camera, useDocumentUpload the
 * sending with its pending and problem states. The button stays disabled until the series is full,
 * and leads to the email page instead of sending when the profile has no email. A problem with the
 * upload brings up an alert, whose retry takes the same path as the button.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/base/ScreenProps';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { StepButton } from '@/shared/buttons/StepButton';
import { Page } from '@/shared/pages/Page';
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
  // An entry of series tells whether that document has its photo. With three of five taken, count
  // is 3, 3 < 5 holds and the button is disabled; while an upload is pending this check is set
  // aside.
  const count = series.filter(Boolean).length;

  // void makes the effect return undefined, since React would take a returned value for a cleanup
  // function. The empty list keeps later renders from reporting the page again.
  useEffect(() => void APP_ANALYTIC_EVENTS.documents_upload_shown(), []);

  // Without an email nothing is uploaded yet; the photos stay in the store while the customer is
  // on KYCEmail.
  const onRegistrationPress = () => (email ? upload() : navigation.navigate('KYCEmail'));

  return (
    <>
      <Page
        contentContainerStyle={styles.content}
        bottom={
          <StepButton
            locale="continue"
            disabled={count < series.length && !pending}
            pending={pending}
            onPress={onRegistrationPress}
          />
        }
      >
        <PassportIntroduction {...params} />
        <View style={styles.progress}>
          <TextVelmora look="cardTitle">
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
      </Page>
      {problem && (
        <UploadFailedRetryAlert
          problem={problem}
          retryAction={() => {
            // The alert is rendered for as long as problem is set, so clearing it takes the alert
            // down before the next attempt.
            forgetProblem();
            // Goes through the button's handler and not straight to upload, so the email is
            // checked again.
            void onRegistrationPress();
          }}
          cancelAction={forgetProblem}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // All five documents are in sight above the button.
  content: { gap: scaleVertical(12), paddingBottom: scaleVertical(4) },
  progress: { gap: scaleHorizontal(8) },
  documents: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleVertical(12),
  },
  document: { width: scaleHorizontal(165) },
});
