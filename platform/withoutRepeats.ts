const DOUBLE_PRESS = 500;

/** The second of two quick presses on a link does nothing: it would open the same page once more. */
export function withoutRepeats(open: (address: string) => void) {
  let last = { address: '', time: 0 };
  return (address: string) => {
    const time = Date.now();
    const isRepeat = address === last.address && time - last.time < DOUBLE_PRESS;
    last = { address, time };
    if (!isRepeat) open(address);
  };
}
