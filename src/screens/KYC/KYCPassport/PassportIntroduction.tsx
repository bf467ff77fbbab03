/*
 * Puts a text above the photo frames, chosen in this order: the label from the route's params with
 * its badge, a request to take the photos again if the profile's status asks for it, and otherwise
 * the terms of the service. The params win over the status, so a caller's label hides the request
 * for new photos.
 */
import { StyleSheet, View } from 'react-native';

import { CARVESTA_USER_STATUSES } from '@/api/CARVESTA_USER_STATUSES';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { RouteParams } from '@/base/ScreenProps';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAppSelector } from '@/store/useAppSelector';
import { pickText, useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/**
 * The route's params may be missing as a whole; NonNullable takes that case away so that Pick can
 * name the fields.
 */
type PassportIntroductionProps = Pick<NonNullable<RouteParams['KYCPassport']>, 'label' | 'badge'>;

/** Why the photos are wanted. Without a reason of its own, who may use the service. */
export function PassportIntroduction({ label, badge }: PassportIntroductionProps) {
  const { lang } = useLocale();
  // Without a label pickText isn't called, and the falsy value leads to the standard texts below.
  const labelText = label && pickText(label, lang);
  const badgeText = badge && pickText(badge, lang);
  const status = useAppSelector((state) => state.profile.origin.status);
  if (!labelText)
    return status === CARVESTA_USER_STATUSES.REGISTRATION_RETAKE_PHOTO ? (
      <TextVelmora look="text" locale="documents_captured_clearly_please_take_a_photo_again" />
    ) : (
      <TextVelmora
        look="secondLine"
        locale="the_service_is_provided_to_the_citizens_of_the_russian_federation_aged_25_years_and_driving_experience_of_3_years"
        color={APP_COLORS.TEXT_DARK_GRAY_3}
      />
    );
  // A badge without a label is not shown, as the function has returned by then.
  return (
    <View style={styles.row}>
      <TextVelmora look="text" style={styles.label}>
        {labelText}
      </TextVelmora>
      {badgeText && (
        <View style={styles.badge}>
          <TextVelmora look="pill">{badgeText}</TextVelmora>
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
    borderRadius: scaleHorizontal(12),
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
