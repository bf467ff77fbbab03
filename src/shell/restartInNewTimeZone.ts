import { foreground } from '@platform/foreground';
import { phoneSettings } from '@platform/phoneSettings';
import { restart } from '@platform/restart';

/**
 * The phones' engine learns its time zone once. After a flight it would go on showing the hours of the place left, and
 * tell them to the service: whoever returns in another zone gets a new start.
 */
export function restartInNewTimeZone() {
  const known = phoneSettings.getTimeZone();
  foreground.onChange((state) => {
    if (state === 'active' && phoneSettings.getTimeZone() !== known) restart();
  });
}
