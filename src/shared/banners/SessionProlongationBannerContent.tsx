/*
 * Lays a title at size 16 and a body text over a card with a two-colour gradient and a picture
 * that fills its own box. The caller's properties are spread first, so the gradient, height and
 * picture set here win over them.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { CustomFastImage } from '@/shared/CustomFastImage';

import { BannerCard } from './BannerCard';
import type { BannerCardProps } from './BannerCard';
import { BannerText } from './BannerText';

type SessionProlongationBannerContentProps = Pick<BannerCardProps, 'style' | 'onPress'> & {
  title?: string;
  text?: string;
};

export const SessionProlongationBannerContent = ({
  title,
  text,
  ...rest
}: SessionProlongationBannerContentProps) => (
  <BannerCard
    {...rest}
    gradient={{ colors: [APP_COLORS.POLO_BLUE, APP_COLORS.LINK_WATER] }}
    height={112}
    picture={<CustomFastImage source={picture} style={StyleSheet.absoluteFill} />}
    pictureWidth={136}
  >
    <BannerText isTitle size={16}>
      {title}
    </BannerText>
    <BannerText>{text}</BannerText>
  </BannerCard>
);

/**
 * It can stand below its use, because the component reads it only when it renders, after the
 * module has loaded.
 */
const picture = require('../../../assets/images/home_banners/session-prolongation.webp');
