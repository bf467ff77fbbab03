import { NavigationService } from '@/navigation/NavigationService';

/** The first screen of a start does not come in: it is simply there. */
export const isFirstScreen = () => !NavigationService.getPreviousRouteName();
