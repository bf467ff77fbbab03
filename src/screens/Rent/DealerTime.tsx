import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type DealerTimeProps = { city?: string; timezone?: number | null };

/** By whose clock a rent's dates go. Nothing is drawn as long as that is not known. */
export function DealerTime({ city, timezone }: DealerTimeProps) {
  const { getLocale } = useLocale();
  const cityKey = `${city}_prepositional`;
  const cityName: string = getLocale(cityKey);
  if (typeof timezone !== 'number' || cityName === cityKey) return null;
  return (
    <TextVelmora
      size={11}
      lineHeight={16}
      color={APP_COLORS.TEXT_DARK_GRAY_3}
      position="center"
      style={{ marginTop: scaleHorizontal(4) }}
    >
      {`${getLocale('time_of')} ${cityName} (GMT +${timezone})`}
    </TextVelmora>
  );
}
