import ImageOff from 'lucide-react-native/icons/image-off';
import { StyleSheet, View } from 'react-native';

import { getUserProfile } from '@/api/client';
import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Icon } from '@/shared/Icon';
import { Loading } from '@/shared/Loading';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAnswer } from '@/shared/useAnswer';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

/** The photos of documents that the customer has uploaded. */
export function ProfileDoc() {
  const { answer: profile, ...loading } = useAnswer(getUserProfile, []);

  if (!profile) return <Loading {...loading} />;
  return (
    <Page showsVerticalScrollIndicator={false}>
      <View style={styles.grid}>
        {PHOTOS.map(({ document, index, caption }) => {
          const path = profile[document]?.photo?.[index];
          return (
            <View key={caption} style={styles.cell}>
              <View style={styles.box}>
                {path ? (
                  <CustomFastImage
                    source={{ uri: getSizedImageUrl(path) }}
                    resizeMode="cover"
                    cachePolicy="memory" // papers of a person don't stay on the phone
                    style={styles.photo}
                  />
                ) : (
                  <Icon of={ImageOff} size={32} color={APP_COLORS.VERY_LIGHT_GRAY_3} />
                )}
              </View>
              <TextVelmora look="caption" locale={caption} />
            </View>
          );
        })}
      </View>
    </Page>
  );
}

/** Two in a row. */
const PHOTOS = [
  { document: 'passport', index: 0, caption: 'page_with_photo_signed' },
  { document: 'dlicense', index: 0, caption: 'id_side_with_photo' },
  { document: 'passport', index: 1, caption: 'a_turn_to_the_registration' },
  { document: 'dlicense', index: 1, caption: 'the_identity_of_the_reverse_side' },
  { document: 'passport', index: 2, caption: 'selfie_with_the_main_razvorotom_passport' },
] as const;

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleVertical(24),
  },
  cell: { width: '48%', gap: scaleHorizontal(8) },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleHorizontal(104),
    borderRadius: scaleHorizontal(12),
    backgroundColor: APP_COLORS.WHITE,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.08)',
  },
  photo: { width: '100%', height: '100%', borderRadius: scaleHorizontal(12) },
});
