import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { useSteady } from '@/shared/useSteady';
import { clientBannersSelectors } from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';

/** What the service wants this customer to see before the tariffs. */
export function Banners() {
  const types = useSteady(useAppSelector(clientBannersSelectors.selectIds));
  return types.length > 0 && <BannerColumn types={types} />;
}

const BannerColumn = loadWhenDrawn(async () => (await import('./BannerColumn')).BannerColumn);
