import { network } from '@platform/network';

/** Fails as soon as the network has gone. An upload may take minutes, and may not notice by itself. */
export async function whileOnline<Result>(upload: Promise<Result>): Promise<Result> {
  let timer: ReturnType<typeof setInterval> | undefined;
  const loss = new Promise<never>((_, fail) => {
    timer = setInterval(async () => {
      if (!(await network.isConnected())) fail(new TypeError('The network has gone.'));
    }, 1000);
  });
  return Promise.race([upload, loss]).finally(() => clearInterval(timer));
}
