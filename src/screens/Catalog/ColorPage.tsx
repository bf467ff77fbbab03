/*
 * Lays out the colours of one trim as cards, under the trim itself and whatever the caller puts on
 * top. The caller loads the colours and decides in `onChosen` what a press means; the page keeps
 * just the colour that was refused. While such a colour is held, `NotifyModal` is open, and
 * agreeing there leads to `NotifyAboutCar`. The photo link of a card goes its own way through
 * `useCarPage` and chooses nothing.
 */
import { useNavigation } from '@react-navigation/native';
import Play from 'lucide-react-native/icons/play';
import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { CatalogModel } from '@/api/catalog';
import type { OrgColor, OrgEngine } from '@/api/orgCatalog';
import { freedomModelColorsAbout } from '@/api/vehicles';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { Button } from '@/shared/buttons/Button';
import { Quiet } from '@/shared/cards/Quiet';
import { Icon } from '@/shared/Icon';
import { Loading } from '@/shared/Loading';
import type { LoadingProps } from '@/shared/Loading';
import { LoadingPart } from '@/shared/loading/LoadingPart';
import { EmptyList } from '@/shared/pages/EmptyList';
import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useCarPage } from '@/shared/useCarPage';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { getFuelName } from './getFuelName';
import { ModelColorCard } from './ModelColorCard';
import { NotifyModal } from './NotifyModal';

type ColorPageProps = {
  model?: CatalogModel;
  /**
   * Here `engine` is a number, the horsepower, while `enum` tells the trim apart in calls and
   * `type` is its fuel.
   */
  engine?: Pick<OrgEngine, 'enum' | 'type'> & { engine?: number };
  /** Absent until they have come. */
  colors?: OrgColor[];
  loading: LoadingProps;
  /** The field by which these calls name a colour. */
  nameField: 'hex' | 'color';
  /**
   * Passed on to the cards, which then put "from" before the price.
   */
  isFrom?: boolean;
  /** Stands above all. */
  children?: ReactNode;
  /** `false`: it can't be had, and the customer is asked whether to be told about it. */
  onChosen: (color: OrgColor) => boolean;
};

/** The colours of a trim, where cars are pre-ordered or ordered by companies. */
export function ColorPage({
  model,
  engine,
  colors,
  loading,
  nameField,
  isFrom,
  children,
  onChosen,
}: ColorPageProps) {
  const navigation = useNavigation();
  // The refused colour, and at once the switch of the modal: `undefined` means closed.
  const [missing, setMissing] = useState<OrgColor>();
  // Model and trim come from the props, so the colour name is the one thing a card has to supply.
  const { openCarPage, awaited } = useCarPage((color?: string) =>
    freedomModelColorsAbout(model?.model, engine?.enum, color),
  );

  function askForNotification() {
    // Closing first loses nothing: `missing` below is still the value of this render, as a state
    // setter doesn't change a variable already read.
    setMissing(undefined);
    navigation.navigate('NotifyAboutCar', { car: model, engine: engine as OrgEngine, color: missing });
  }

  // A problem replaces the whole page, `children` included. Plain waiting doesn't: below,
  // `LoadingPart` stands under the trim until `colors` is there.
  if (loading.problem) return <Loading {...loading} />;
  // `undefined` and an empty list differ: the first shows loading, the second `EmptyList`. Each
  // colour is recast for `ModelColorCard`, which reads `color` and `min_price`, so the overrides
  // must follow the spread. The index in the key keeps two colours of the same name apart.
  return (
    <>
      <Page contentContainerStyle={[styles.page, Boolean(children) && styles.filledTop]}>
        {children}
        {model && engine && <ChosenTrim model={model} engine={engine} />}
        {!colors && <LoadingPart {...loading} />}
        {colors?.length === 0 && <EmptyList locale="no_available_cars" />}
        {colors?.map((color, index) => (
          <ModelColorCard
            key={`${color[nameField]}_${index}`}
            modelColor={{
              ...color,
              color: color[nameField] ?? '',
              min_price: color.price,
              availability_preorder: 0, // the badge speaks of free cars alone
            }}
            isFrom={isFrom}
            onCardPress={() => !onChosen(color) && setMissing(color)}
            onCarPhotoButtonPress={() => openCarPage(color[nameField])}
            isPhotoPending={awaited?.includes(color[nameField])}
          />
        ))}
      </Page>
      <NotifyModal
        modalVisible={missing !== undefined}
        modalClose={() => setMissing(undefined)}
        onNotify={askForNotification}
      />
    </>
  );
}

/**
 * Rendered only when both model and trim are known, hence `Required`. A missing or zero power is
 * filtered out, leaving the fuel name alone; 150 is shown after it with its unit.
 */
function ChosenTrim({ model, engine }: Required<Pick<ColorPageProps, 'model' | 'engine'>>) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  const horsepower = engine.engine && `${engine.engine}${NBSP}${getLocale('horsepower_abbreviation')}`;
  return (
    <Quiet style={styles.trim}>
      <TextVelmora look="pageTitle" upperCase>
        {model.model}
      </TextVelmora>
      <TextVelmora font="VelmoraSansHeadRegular" size={14} lineHeight={20}>
        {[getLocale(getFuelName(engine.type)), horsepower].filter(Boolean).join(' ')}
      </TextVelmora>
      <Button style={styles.about} onPress={() => navigation.navigate('RentPromotion', { model })}>
        <Icon of={Play} size={20} color={APP_COLORS.WHITE} />
        <TextVelmora look="button" locale="to_learn_more_about_the_car" color={APP_COLORS.WHITE} />
      </Button>
    </Quiet>
  );
}

const styles = StyleSheet.create({
  page: { gap: scaleHorizontal(12) },
  // What stands there brings its own distance to the header.
  filledTop: { paddingTop: 0 },
  trim: { gap: scaleHorizontal(4), padding: scaleHorizontal(16), borderRadius: scaleHorizontal(8) },
  about: {
    gap: scaleHorizontal(8),
    marginTop: scaleHorizontal(12),
    backgroundColor: APP_COLORS.VELMORA_BLUE,
  },
});
