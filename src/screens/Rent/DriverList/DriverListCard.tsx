/*
 * Shows one driver as a card: initials in a circle, short name and phone, and at the right a
 * status badge above a date. It formats the name and the number itself, but takes the status and
 * the date as finished texts, so the caller deals with language and calendar. The right column
 * appears only if there is at least one of them.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AdditionalDriver } from '@/api/drivers';
import { formatPhone } from '@/base/formatPhone';
import { getShortUserName } from '@/base/getShortUserName';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Card } from '@/shared/cards/Card';
import { Badge } from '@/shared/texts/Badge';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

/**
 * Single fields rather than the whole driver: memo compares props one by one, so a list that was
 * loaded anew with the same values doesn't draw the card again.
 */
type DriverListCardProps = Pick<AdditionalDriver, 'number' | 'first_name' | 'last_name'> & {
  /** A day as it is shown. */
  accepted_date?: string;
  /**
   * Already in the user's language.
   */
  status?: string;
};

/** Somebody who may drive the car, or has been asked to. */
export const DriverListCard = memo(function DriverListCard({
  number,
  first_name,
  last_name,
  accepted_date,
  status,
}: DriverListCardProps) {
  // A missing name gives undefined, which join turns into nothing: 'ann' and 'lee' make AL, 'ann'
  // alone makes A.
  const initials = [first_name, last_name].map((name) => name?.charAt(0).toUpperCase()).join('');
  return (
    <Card style={styles.card}>
      <View style={styles.avatar}>
        <TextVelmora font="VelmoraSansHeadMedium" size={14} lineHeight={20} color={APP_COLORS.VELMORA_BLUE}>
          {initials}
        </TextVelmora>
      </View>
      <View style={styles.texts}>
        <TextVelmora look="textStrong">{getShortUserName({ first_name, last_name })}</TextVelmora>
        <TextVelmora look="secondLine" numberOfLines={1}>
          {formatPhone(`+${number}`)}
        </TextVelmora>
      </View>
      {(status || accepted_date) && (
        <View style={styles.state}>
          {status && (
            <Badge kind="current" style={styles.badge}>
              {status}
            </Badge>
          )}
          {accepted_date && (
            <TextVelmora look="caption" color={APP_COLORS.TEXT_DARK_GRAY_3}>
              {accepted_date}
            </TextVelmora>
          )}
        </View>
      )}
    </Card>
  );
});

/**
 * The texts take the width that is left and the state column keeps its own, so a long number is
 * cut to one line instead of pushing the badge out.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(12) },
  avatar: {
    ...scaleCircle(40),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.SMOKE_LIGHT,
  },
  texts: { flex: 1, gap: scaleHorizontal(4) },
  state: { alignItems: 'flex-end', gap: scaleHorizontal(4) },
  badge: { alignSelf: 'flex-end' },
});
