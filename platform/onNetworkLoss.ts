import { network } from './network';

/** For uploads, which take minutes and may not notice that the network has gone. Gives what ends the watch. */
export function onNetworkLoss(listener: () => void) {
  const timer = setInterval(async () => {
    if (!(await network.isConnected())) listener();
  }, 1000);
  return () => clearInterval(timer);
}
