import { withSideMenu } from './withSideMenu';
import { ScreenPlaceholder } from '@/shared/pages/ScreenPlaceholder';

export const RentWaitScreenWithDrawer = withSideMenu('RentStartStack', () => ScreenPlaceholder);
