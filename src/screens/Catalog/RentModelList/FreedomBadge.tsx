/*
 * Draws a pressable card with a heart and a line about the bonuses, and opens the bonus page of
 * the web site on a press. Showing and pressing are each reported to analytics, the press before
 * the link opens.
 */
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { CARVESTA_WEB_SITE_BONUSES } from '@/base/contacts';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BannerCard } from '@/shared/banners/BannerCard';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { links } from '@platform/links';

/** Tells of the loyalty programme where the backend has no banner for it. */
export function FreedomBadge({ style }: { style?: StyleProp<ViewStyle> }) {
  // The empty dependency list reports once per mount, not at each render. The void matters: React
  // takes what an effect returns for its clean-up, so the event's result must not get through.
  useEffect(() => void APP_ANALYTIC_EVENTS.loyalty_banner_shown(), []);

  function openProgramme() {
    APP_ANALYTIC_EVENTS.loyalty_banner_pressed();
    links.open(CARVESTA_WEB_SITE_BONUSES);
  }

  return (
    <BannerCard
      color={APP_COLORS.DARK_BLUE_3}
      height={80}
      picture={<Heart />}
      pictureWidth={80}
      accessibilityRole="link"
      style={style}
      onPress={openProgramme}
    >
      <TextVelmora look="headerTitle" locale="loyality_badge" color={APP_COLORS.WHITE} />
    </BannerCard>
  );
}

/**
 * The same outline is painted twice, first as a faint shadow moved by 3 and 5 units, then in blue
 * on top; a white arc adds the gloss. All share the tilt of -7 degrees about the centre 40, 40, so
 * a new angle has to be set in all three.
 */
const Heart = () => (
  <Svg width="100%" height="100%" viewBox="0 0 80 80">
    <Path d={HEART} transform="translate(3 5) rotate(-7 40 40)" fill="#001633" opacity={0.25} />
    <Path d={HEART} transform="rotate(-7 40 40)" fill={APP_COLORS.VELMORA_BLUE} />
    <Path
      d="M20 36C19 28 24 22 31 22"
      transform="rotate(-7 40 40)"
      stroke={APP_COLORS.WHITE}
      strokeWidth={4}
      strokeLinecap="round"
      fill="none"
    />
  </Svg>
);

const HEART =
  'M40 68C22 55 11 45 11 32C11 22 19 15 27 15C33 15 38 18 40 23C42 18 47 15 53 15C61 15 69 22 69 32C69 45 58 55 40 68Z';
