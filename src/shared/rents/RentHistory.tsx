/*
 * Loads the customer's rents and shows them as a list of cards. `useAnswer` yields either the
 * rents or what `Loading` needs to stand in for them; once there, they are sorted and each becomes
 * a `RentCard`. The card works out its badge and its days, and hands the documents to
 * `CollapseBox`. A press on a document travels back up to `RentHistory`, which alone knows the
 * navigation and opens the link page.
 */
import type { NavigationProp } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getRentDocumentUrl } from '@/api/documents';
import { getOrdersHistory } from '@/api/rentHistory';
import type { RentHistoryItem } from '@/api/rentHistory';
import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { DRIVING_STATUSES } from '@/base/rents';
import { showTariffTitle } from '@/base/tariffs';
import { Card } from '@/shared/cards/Card';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Loading } from '@/shared/Loading';
import { EmptyList } from '@/shared/pages/EmptyList';
import { Badge } from '@/shared/texts/Badge';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { VehicleLicense } from '@/shared/texts/VehicleLicense';
import { useAnswer } from '@/shared/useAnswer';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { CollapseBox } from './CollapseBox';
import { usePrintDay } from './usePrintDay';

/**
 * Only `navigate` is asked for, so a screen, a tab or a test can pass any object that has it.
 */
type RentHistoryProps = { navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate'> };

/** Every rent of the customer, those as an additional driver too. It fills a screen or a tab. */
export function RentHistory({ navigation }: RentHistoryProps) {
  const { getLocale } = useLocale();
  // Added to the list's lower padding of 16, so that the last card can be scrolled clear of the
  // system's bar.
  const { bottom } = useSafeAreaInsets();
  const { answer: rents, ...loading } = useAnswer(getOrdersHistory, []);

  // An empty array is truthy and goes on to the list, where `EmptyList` answers for it. Only a
  // missing answer stops here, whether it is still on its way or has failed.
  if (!rents) return <Loading {...loading} />;
  // Sorting works on a copy, so the answer held by `useAnswer` keeps its order. The difference in
  // `isActive` decides first: for an active `other` and an inactive `one` it is 1 - 0 = 1, which
  // puts `other` ahead. Only when it is 0 do the start dates count, the later first.
  return (
    <FlatList
      data={sortRents(rents)}
      keyExtractor={(_rent, index) => `orders-history-item-${index}`}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.list, { paddingBottom: scaleVertical(16) + bottom }]}
      ListEmptyComponent={<EmptyList locale="you_do_not_have_to_vavova" />}
      renderItem={({ item }) => (
        <RentCard
          rent={item}
          onOpenDocument={(typeDoc, url) =>
            navigation.navigate('OpenLink', { url: getRentDocumentUrl(url), title: getLocale(typeDoc) })
          }
        />
      )}
    />
  );
}

/** Current ones first, then the later ones. */
const sortRents = (rents: RentHistoryItem[]) =>
  [...rents].sort(
    (one, other) =>
      Number(other.isActive ?? false) - Number(one.isActive ?? false) ||
      Date.parse(other.dateStart) - Date.parse(one.dateStart),
  );

type RentCardProps = { rent: RentHistoryItem; onOpenDocument: (typeDoc: string, url: string) => void };

/**
 * A rent as an additional driver shows the car's licence plate and no documents; the customer's
 * own rent shows documents and no plate.
 */
function RentCard({ rent, onOpenDocument }: RentCardProps) {
  const badge = getBadge(rent);
  // Gives an empty text for a missing date, which the card filters out. A rent without an end thus
  // prints its first day alone, with no dash after it.
  const printDay = usePrintDay();
  return (
    <Card>
      <View style={styles.header}>
        <TextVelmora look="blockTitle" style={styles.fill}>
          {showTariffTitle(rent.typeOrder)}
        </TextVelmora>
        {badge && <Badge {...badge} />}
      </View>
      <View style={styles.car}>
        <View style={styles.fill}>
          <TextVelmora look="text">
            {[rent.dateStart, rent.dateEnd].map(printDay).filter(Boolean).join(' — ')}
          </TextVelmora>
          <View style={styles.model}>
            <TextVelmora look="secondLine" color={APP_COLORS.TEXT_DARK_GRAY_3}>
              {rent.model}
            </TextVelmora>
            {rent.isAdditionalDriver && <VehicleLicense license={rent.license} size={12} />}
          </View>
        </View>
        {rent.image && (
          <CustomFastImage source={{ uri: getSizedImageUrl(rent.image) }} style={styles.picture} />
        )}
      </View>
      {!rent.isAdditionalDriver && (
        <View style={styles.documents}>
          <CollapseBox docs={rent.documents} onPress={onOpenDocument} />
        </View>
      )}
    </Card>
  );
}

const { CREATED, WAIT_HALF_SESSION_START, WAIT_PROLONGED_SESSION_START, STARTED, CANCEL } = DRIVING_STATUSES;
/**
 * Typed as plain strings so that `includes` accepts any status the history brings, also one that
 * is not in this list.
 */
const UPCOMING: string[] = [CREATED, WAIT_HALF_SESSION_START, WAIT_PROLONGED_SESSION_START];

/**
 * The first match wins, so the order matters. A shared rent says so whatever its status. A booked
 * one with `isActive` set is still upcoming, because that check comes before the one for current
 * rents. An ended rent matches nothing and gets `undefined`, for which the card draws no badge.
 */
function getBadge({ isAdditionalDriver, isActive, status_session: status }: RentHistoryItem) {
  if (isAdditionalDriver) return { kind: 'other', locale: 'additional_driver' } as const;
  if (UPCOMING.includes(status)) return { kind: 'upcoming', locale: 'upcoming_rent_session' } as const;
  if (status === STARTED || isActive) return { kind: 'current', locale: 'active_rent_session' } as const;
  if (status === CANCEL) return { kind: 'over', locale: 'canceled_rent_session' } as const;
  return undefined;
}

/**
 * `flexGrow` lets the content fill the height even when the list is empty, so `EmptyList` has the
 * whole page to stand in.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: scaleHorizontal(12), padding: scaleHorizontal(16) },
  fill: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(8) },
  car: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(8), marginTop: scaleHorizontal(8) },
  model: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(8),
    marginTop: scaleHorizontal(4),
  },
  picture: { width: scaleHorizontal(76), height: scaleHorizontal(36) },
  // The last row's own height is the card's lower margin.
  documents: {
    marginTop: scaleHorizontal(12),
    marginBottom: scaleHorizontal(-8),
    paddingTop: scaleHorizontal(4),
    borderTopWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
