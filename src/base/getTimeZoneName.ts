/** @public The phone's own name of its time zone at a date: "Moscow Standard Time (GMT+3)", or one half of that. */
export function getTimeZoneName(date = new Date(), mode: 'full' | 'long' | 'short' = 'full'): string {
  const print = (timeZoneName: 'long' | 'short') =>
    new Intl.DateTimeFormat(undefined, { timeZoneName })
      .formatToParts(date)
      .find(({ type }) => type === 'timeZoneName')?.value ?? '';

  return mode === 'full' ? `${print('long')} (${print('short')})` : print(mode);
}
