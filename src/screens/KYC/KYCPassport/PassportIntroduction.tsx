import { StyleSheet, View } from 'react-native';

import { CARVESTA_USER_STATUSES } from '@/api/CARVESTA_USER_STATUSES';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { RouteParams } from '@/base/ScreenProps';
import { Paragraph } from '@/shared/texts/Paragraph';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAppSelector } from '@/store/useAppSelector';
import { pickText, useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type PassportIntroductionProps = Pick<NonNullable<RouteParams['KYCPassport']>, 'label' | 'badge'>;

/** Why the photos are wanted. Without a reason of its own, who may use the service. */
export function PassportIntroduction({ label, badge }: PassportIntroductionProps) {
  const { lang } = useLocale();
  const labelText = label && pickText(label, lang);
  const badgeText = badge && pickText(badge, lang);
  const status = useAppSelector((state) => state.profile.origin.status);
  if (!labelText)
    return status === CARVESTA_USER_STATUSES.REGISTRATION_RETAKE_PHOTO ? (
      <Paragraph locale="documents_captured_clearly_please_take_a_photo_again" />
    ) : (
      <Paragraph
        locale="the_service_is_provided_to_the_citizens_of_the_russian_federation_aged_25_years_and_driving_experience_of_3_years"
        size={14}
        color={APP_COLORS.TEXT_DARK_GRAY_3}
      />
    );
  return (
    <View style={styles.row}>
      <Paragraph style={styles.label}>{labelText}</Paragraph>
      {badgeText && (
        <View style={styles.badge}>
          <TextVelmora size={11} lineHeight={24} color={APP_COLORS.WHITE}>
            {badgeText}
          </TextVelmora>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: scaleHorizontal(12) },
  label: { flex: 1 },
  badge: {
    paddingHorizontal: scaleHorizontal(8),
    borderRadius: scaleVertical(12),
    backgroundColor: APP_COLORS.FIRE_RED_3,
  },
});
