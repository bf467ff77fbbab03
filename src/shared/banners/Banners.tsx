import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { selectClientBannersCount } from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';

/** What the service wants this customer to see before the tariffs. */
export function Banners() {
  const count = useAppSelector(selectClientBannersCount);
  return count > 0 && <BannerColumn />;
}

const BannerColumn = loadWhenDrawn(async () => (await import('./BannerColumn')).BannerColumn);
