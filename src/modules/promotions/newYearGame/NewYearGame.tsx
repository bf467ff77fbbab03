/*
 * Draws a picture banner that is one large button, and decides on a press where it leads. A driver
 * who knows the game goes to the screen that accepts the rules. A new one joins first, if that is
 * still to be done, and then goes on to the gift. `hasJoined` remembers a join made here, so
 * coming back and pressing again opens the gift without a second request.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { Touchable } from '@/shared/buttons/Touchable';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useAction } from '@/shared/useAction';
import { joinNewYearGame } from '@/store/newYearGame/playerActions';
import { useAppDispatch } from '@/store/useAppDispatch';
import { scaleHorizontal } from '@packages/scaling';

import { BANNER_SIZE } from './cardSizes';

export type NewYearGameProps = {
  navigateTo?: 'NewYearGameAccept';
  /**
   * Only handed on to the next screen, like `sessionParams`.
   */
  ident?: string;
  /** The car may still join the game. */
  joinPromo?: boolean;
  sessionParams?: { simId?: string; vehicleId?: number };
  /** A driver who is new to the game gets a gift without playing. */
  isNew?: boolean;
  /**
   * The car that joins. It is separate from the one in `sessionParams`, which the join doesn't
   * look at, so a caller who lets a new driver join has to pass it here too.
   */
  vehicleId?: number;
};

/** Invites into the game, or to the gift for a new driver. */
export function NewYearGame({
  navigateTo = 'NewYearGameAccept',
  ident,
  joinPromo = false,
  sessionParams = {},
  isNew = false,
  vehicleId = 0,
}: NewYearGameProps) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Read from `joinPromo` on the first render only. A later change of the prop doesn't reset it.
  const [hasJoined, setHasJoined] = useState(!joinPromo);
  // The answer to a join may come after the user has gone elsewhere. Then the gift must not open
  // over another screen.
  const takePresent = () => navigation.isFocused() && navigation.navigate('NewYearGameTakePresent');
  // `unwrap` makes a rejected action throw. Without it a refused join would look like a finished
  // one, and `onDone` would run.
  const { run: join, isRunning } = useAction(() => dispatch(joinNewYearGame({ vehicleId })).unwrap(), {
    onDone() {
      setHasJoined(true);
      takePresent();
    },
  });

  // With `isNew` and `joinPromo` both true, the first press joins and opens the gift, and the next
  // one just opens it. Without `isNew` nothing is joined here: the next screen learns from
  // `joinPromoAccess` whether it may.
  function onPress() {
    if (!isNew) navigation.navigate(navigateTo, { joinPromoAccess: joinPromo, ident, sessionParams });
    else if (hasJoined) takePresent();
    else void join();
  }

  // The whole banner is disabled while the join runs, so a second press can't send another. The
  // picture comes first and fills the card, which puts the texts on top of it.
  return (
    <Touchable aria-busy={isRunning} disabled={isRunning} style={styles.card} onPress={onPress}>
      <CustomFastImage source={picture} resizeMode="cover" style={StyleSheet.absoluteFill} />
      <TextVelmora
        locale="rent_promotion_banner"
        font="VelmoraSansHeadBold"
        size={25}
        lineHeight={27}
        color={APP_COLORS.WHITE}
        style={styles.title}
      />
      <View style={styles.button}>
        {isRunning ? (
          <AppActivityIndicator color={APP_COLORS.WHITE} />
        ) : (
          <TextVelmora
            locale={isNew ? 'take_present' : 'new_year_2021_accept'}
            font="VelmoraSansHeadMedium"
            size={18}
            lineHeight={22}
            color={APP_COLORS.WHITE}
          />
        )}
      </View>
    </Touchable>
  );
}

/**
 * The path has to be a plain string, because the bundler finds the picture by it at build time.
 */
const picture = require('../../../../assets/images/promo/bannerrent.webp');

/**
 * `overflow` cuts the picture to the round corners. The places are in percent, so the title and
 * the button keep to the same parts of the picture at any banner size.
 */
const styles = StyleSheet.create({
  card: { ...BANNER_SIZE, borderRadius: BORDER_RADIUS_BOX_DEFAULT, overflow: 'hidden' },
  title: {
    position: 'absolute',
    top: '16%',
    left: '8%',
    width: '60%',
    textShadowColor: 'rgba(16, 26, 35, 0.35)',
    textShadowRadius: 8,
  },
  button: {
    position: 'absolute',
    bottom: '8%',
    left: '5%',
    alignItems: 'center',
    justifyContent: 'center',
    width: '90%',
    height: scaleHorizontal(44),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.VELMORA_BLUE,
  },
});
