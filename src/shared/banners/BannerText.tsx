import { TextVelmora } from '@/shared/texts/TextVelmora';

type BannerTextProps = { isTitle?: boolean; size?: number; color?: string; children?: string };

/** A line of a banner card. The server may leave it empty. */
export const BannerText = ({ isTitle = false, size = 14, color, children }: BannerTextProps) =>
  children ? (
    <TextVelmora
      font={isTitle ? 'VelmoraSansHeadBold' : 'VelmoraSansTextRegular'}
      size={size}
      lineHeight={size < 16 || isTitle ? 20 : 22}
      color={color}
    >
      {children}
    </TextVelmora>
  ) : null;
