/*
 * Shows the last step of an accepted invitation: a picture, a short title and the plate of the
 * car. It names no button text and leaves that to `AnswerModal`; what a press does comes from the
 * caller along with the other props.
 */
import { StyleSheet, View } from 'react-native';

import { stringTemplateParser } from '@/base/stringTemplateParser';
import { Fiesta } from '@/shared/pictures/Fiesta';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { AnswerModal } from '../AnswerModal';
import type { AnswerModalProps } from '../AnswerModal';

/**
 * `vehicleLicense` goes into the text as it is, so the caller has to format it for reading first.
 */
type AdditionalDriverCongratulationsModalProps = AnswerModalProps & { vehicleLicense: string };

export function AdditionalDriverCongratulationsModal({
  vehicleLicense,
  ...rest
}: AdditionalDriverCongratulationsModalProps) {
  const { getLocale } = useLocale();
  return (
    <AnswerModal
      {...rest}
      picture={
        <View style={styles.picture}>
          <Fiesta />
        </View>
      }
      title={getLocale('done')}
      text={stringTemplateParser(getLocale('you_are_an_additional_driver_of_the_car'), { vehicleLicense })}
    />
  );
}

const styles = StyleSheet.create({
  picture: {
    alignSelf: 'center',
    width: scaleHorizontal(213),
    height: scaleHorizontal(213),
    marginBottom: scaleVertical(24),
  },
});
