/*
 * Lists two tariffs as cards, one below the other, and passes a press on with the tariff's id.
 */
import { View } from 'react-native';

import { TARIFFS } from '@/base/tariffs';
import type { TariffId } from '@/base/tariffs';

import { TariffCard } from './TariffCard';

type NewsSheetModalContentVozoderedProps = { onTariffPress: (id: TariffId) => void };

export const NewsSheetModalContentVozodered = ({ onTariffPress }: NewsSheetModalContentVozoderedProps) => (
  <View style={{ gap: 12 }}>
    {cards.map((card) => (
      <TariffCard key={card.id} {...card} onPress={onTariffPress} />
    ))}
  </View>
);

/**
 * The fields are spread into `TariffCard`, so their names must match its props. The id is also the
 * React key and must differ from card to card.
 */
const cards = [
  {
    id: TARIFFS.VOZODERED.ID,
    title: TARIFFS.VOZODERED.TITLE,
    duration: 6,
    limit: 2500,
    fallbackPrice: 39_900,
  },
  { id: TARIFFS.VAVOVA.ID, title: TARIFFS.VAVOVA.TITLE, duration: 1, limit: 5000, fallbackPrice: 50_000 },
];
