const getRealTime = Date.now;

/** `Date.now` goes on from this time, so that animations run. `new Date()` still tells the real one. */
export function setClock(time: string) {
  const difference = Date.parse(time) - getRealTime();
  jest.spyOn(Date, 'now').mockImplementation(() => getRealTime() + difference);
}
