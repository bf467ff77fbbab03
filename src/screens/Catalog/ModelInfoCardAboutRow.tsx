/*
 * Wraps `AboutLink` for the cards of models and decides where it leads. The promotion car has a
 * page of its own, opened without parameters, while other models share `RentPromotion` and are
 * passed to it. The caller says which case applies, as the name isn't checked here.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import type { CatalogModel } from '@/api/catalog';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { useLocale } from '@packages/localisation';

import { AboutLink } from './AboutLink';
import { getModelName } from './getModelName';

type ModelInfoCardAboutRowProps = {
  model: CatalogModel;
  /** Of the screen that shows the card. */
  navigation: Pick<ScreenProps<'RentModelList'>['navigation'], 'navigate'>;
  innerStyle?: StyleProp<ViewStyle>;
  isPromotionCar?: boolean;
};

/** Leads to the page about a model. */
export function ModelInfoCardAboutRow({
  model,
  navigation,
  innerStyle,
  isPromotionCar = false,
}: ModelInfoCardAboutRowProps) {
  const { getLocale } = useLocale();
  // Without a promotion `color` is undefined, which leaves the choice to `AboutLink`. `subject` is
  // the translated name, the same one `ModelCard` shows as its title.
  return (
    <AboutLink
      subject={getModelName(model.model, getLocale)}
      color={isPromotionCar ? APP_COLORS.PROMOTION_YELLOW : undefined}
      style={innerStyle}
      onPress={() =>
        isPromotionCar
          ? navigation.navigate('RentPromotionCar')
          : navigation.navigate('RentPromotion', { model })
      }
    />
  );
}
