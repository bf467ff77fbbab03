import { NavigationService } from '@/navigation/NavigationService';

/** Names of the open routes, from the lowest to the one in sight. */
export const getOpenRoutes = () => NavigationService.getState()?.routes.map(({ name }) => name);
