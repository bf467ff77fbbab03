import CameraIcon from 'lucide-react-native/icons/camera';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { Touchable } from '@/shared/buttons/Touchable';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Icon } from '@/shared/Icon';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';
import type { PhotoFile } from '@platform/photo.types';

type KYCDocumentIFrameProps = {
  documentPhoto: PhotoFile | null;
  documentDescriptionLocale: LocaleKey;
  /** The photo is being prepared. */
  pending?: boolean;
  disabled?: boolean;
  innerStyle?: StyleProp<ViewStyle>;
  onDocumentFramePress: () => void;
  onRemoveDocumentPhoto: () => void;
};

/** The photo of one document, or the place to take it. */
export function KYCDocumentIFrame({
  documentPhoto,
  documentDescriptionLocale,
  pending,
  disabled,
  innerStyle,
  onDocumentFramePress,
  onRemoveDocumentPhoto,
}: KYCDocumentIFrameProps) {
  const { getLocale } = useLocale();
  return (
    <View style={innerStyle}>
      <Touchable disabled={disabled || pending} onPress={onDocumentFramePress}>
        <View style={[styles.card, documentPhoto && styles.filled]}>
          {pending && <AppActivityIndicator />}
          {!pending && !documentPhoto && <Icon of={CameraIcon} size={32} color={APP_COLORS.VELMORA_BLUE} />}
          {!pending && documentPhoto && (
            <CustomFastImage
              source={{ uri: documentPhoto.uri }}
              resizeMode="cover"
              cachePolicy="memory" // a copy on the disk would outlive the photo
              style={styles.photo}
            />
          )}
        </View>
        <TextVelmora look="caption" locale={documentDescriptionLocale} style={styles.caption} />
      </Touchable>
      {documentPhoto && !pending && (
        <Touchable
          accessibilityLabel={`${getLocale('delete')}: ${getLocale(documentDescriptionLocale)}`}
          disabled={disabled}
          hitSlop={12}
          style={styles.remove}
          onPress={onRemoveDocumentPhoto}
        >
          <Icon of={X} size={14} color={APP_COLORS.WHITE} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleHorizontal(80),
    borderWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_GRAY,
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.WHITE,
    overflow: 'hidden',
  },
  filled: { borderWidth: 0 },
  photo: { width: '100%', height: '100%' },
  caption: { marginTop: scaleHorizontal(4) },
  remove: {
    ...scaleCircle(24),
    position: 'absolute',
    top: 6,
    right: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.MAIN_DARK,
  },
});
