let presses = 0;

/**
 * Runs what the customer has just pressed for. Until it ends, nobody waits for the network: what it reads first would
 * otherwise let it go on when the network returns, and change something that nobody asks for any more.
 */
export async function withoutWaiting<Result>(act: () => Promise<Result>): Promise<Result> {
  presses += 1;
  try {
    return await act();
  } finally {
    presses -= 1;
  }
}

export const isWaitingAllowed = () => presses === 0;
