import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { useSteady } from '@/shared/useSteady';
import { clientBannersSelectors } from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';

/** What the service wants this customer to see before the tariffs. */
export function Banners() {
  const given = useAppSelector(clientBannersSelectors.selectIds);
  const types = useSteady(given).filter((type) => given.includes(type));
  return types.length > 0 && <BannerColumn types={types} />;
}

const BannerColumn = loadWhenDrawn(async () => (await import('./BannerColumn')).BannerColumn);
