import type { SensorsData } from '@/store/zentrik/zentrikSlice';

type MessageTime = SensorsData['lastMessageTimestamp'];

export type Operation = 'doorOpen' | 'doorClose' | 'manageOperation';

/** What the digital key is doing. */
export type KeyState = {
  /** What was begun in the last seconds. Nothing else begins before this is empty again. */
  operationInProgress: Operation | null;
  /** On its way until the car has taken it and has reported since. */
  command: { lastMessage: MessageTime; isTaken: boolean; hasReported: boolean } | null;
};

export type KeyEvent =
  | { type: 'begun'; operation: Operation; lastMessage: MessageTime }
  | { type: 'reported'; message: MessageTime }
  | { type: 'taken' | 'failed' | 'unlocked' };

export const idle: KeyState = { operationInProgress: null, command: null };

export function advance(state: KeyState, event: KeyEvent): KeyState {
  const { operationInProgress, command } = state;
  switch (event.type) {
    case 'begun': {
      const { operation, lastMessage } = event;
      if (operationInProgress || command) return state;
      return {
        operationInProgress: operation,
        command: { lastMessage, isTaken: false, hasReported: false },
      };
    }
    case 'unlocked':
      return { ...state, operationInProgress: null };
    case 'failed':
      // The customer may try again at once, and is never told that doors are closing when they are not.
      return idle;
    case 'taken':
      return { ...state, command: command && endIfConfirmed({ ...command, isTaken: true }) };
    case 'reported': {
      // Lost telemetry has no time, and says nothing about the command.
      if (!command || !event.message || event.message === command.lastMessage) return state;
      return { ...state, command: endIfConfirmed({ ...command, hasReported: true }) };
    }
  }
}

const endIfConfirmed = (command: NonNullable<KeyState['command']>) =>
  command.isTaken && command.hasReported ? null : command;
