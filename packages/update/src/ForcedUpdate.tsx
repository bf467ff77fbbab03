import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { pickText, useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { APP_FONTS } from '@packages/ui-kit';
import { DefaultButton } from '@packages/ui-kit/DefaultButton';
import { ImageCashed } from '@packages/ui-kit/ImageCashed';
import { OutlineButton } from '@packages/ui-kit/OutlineButton';
import { RegularText } from '@packages/ui-kit/RegularText';

import type { AppUpdateLocalesInfo, AppUpdateVersionInfo, UpdateDesign, UpdateText } from './appUpdate.types';
import { EAppUpdateType } from './EAppUpdateType';
import { ForcedUpdateHeader } from './ForcedUpdateHeader';
import { missingLocales } from './missingLocales';
import { UpdatePicture } from './UpdatePicture';

type ForcedUpdateProps = {
  versions: AppUpdateVersionInfo;
  locales?: AppUpdateLocalesInfo;
  onPressUpdate: () => void;
  onPressUpdateLater: () => void;
  customDesign?: UpdateDesign;
};

/** Asks the customer to get the new version from the store. Only an optional one can be put off. */
export function ForcedUpdate({
  versions: { status, title, description },
  locales = {},
  onPressUpdate,
  onPressUpdateLater,
  customDesign: design = {},
}: ForcedUpdateProps) {
  const { lang } = useLocale();
  const isRequired = status === EAppUpdateType.REQUIRED_UPDATE;
  const picture = isRequired ? design.requiredUpdateImage : design.optionalUpdateImage;

  const getText = (text: UpdateText | undefined, missing: keyof typeof missingLocales) =>
    pickText(text ?? {}, lang) || pickText(missingLocales[missing], lang);

  return (
    <SafeAreaView style={[styles.page, design.rootStyle]}>
      <ForcedUpdateHeader
        title={getText(locales.header, 'header')}
        hideBackButton={isRequired}
        onPressBack={onPressUpdateLater}
        backImage={design.backUpdateImage}
        backImageStyle={design.backUpdateImageStyle}
        innerStyle={design.headerStyle}
        textStyle={design.text?.header}
      />
      <View style={[styles.container, design.containerStyle]}>
        <View style={[styles.content, design.contentStyle]}>
          <RegularText
            fontFamily={APP_FONTS.VELMORA_SANS_HEAD_REGULAR}
            fontSizeScaled={24}
            lineHeightScaled={30}
            innerStyle={design.text?.title}
          >
            {getText(title, 'title')}
          </RegularText>
          <RegularText
            fontFamily={APP_FONTS.VELMORA_SANS_HEAD_LIGHT}
            fontSizeScaled={14}
            lineHeightScaled={24}
            innerStyle={design.text?.description}
          >
            {getText(description, 'description')}
          </RegularText>
        </View>
        <View style={[styles.picture, design.mainImageStyle]}>
          {picture ? (
            <ImageCashed source={picture} resizeMode="contain" style={StyleSheet.absoluteFill} />
          ) : (
            <UpdatePicture isRequired={isRequired} />
          )}
        </View>
        <View style={[styles.buttons, design.buttonsContainerStyle]}>
          <DefaultButton
            title={getText(isRequired ? locales.update_button : locales.update_now_button, 'primary')}
            action={onPressUpdate}
            innerStyle={design.button?.primary?.container}
            textStyle={design.button?.primary?.text}
          />
          {!isRequired && (
            <OutlineButton
              title={getText(locales.update_later_button, 'secondary')}
              action={onPressUpdateLater}
              innerStyle={design.button?.secondary?.container}
              textStyle={design.button?.secondary?.text}
            />
          )}
        </View>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  container: { flex: 1, paddingTop: scaleVertical(80), paddingBottom: scaleVertical(20) },
  content: { gap: scaleVertical(8), paddingHorizontal: scaleHorizontal(20) },
  picture: { flex: 1, marginTop: scaleVertical(20) },
  buttons: { gap: scaleVertical(12), paddingHorizontal: scaleHorizontal(20), marginTop: scaleVertical(20) },
});
