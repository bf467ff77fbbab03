import { withSideMenu } from './withSideMenu';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const RentGoingScreenWithDrawer = withSideMenu('RentGoingStack', () => ScreenPlaceholder);
