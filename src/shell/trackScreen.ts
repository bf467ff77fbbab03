import { isProductionEnvironment } from '@/base/environment';
import { isReleaseBuild } from '@/base/isReleaseBuild';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

/** Tells the analysts how customers move through the application. */
export async function trackScreen(screenName: string, prevScreenName?: string) {
  if (isReleaseBuild && isProductionEnvironment)
    await APP_ANALYTIC_EVENTS.track_screen(screenName, prevScreenName);
}
