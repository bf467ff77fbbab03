import type { CommandOutcome } from '@/api/getCommandOutcome';
import type { SensorsData } from '@/store/zentrik/zentrikSlice';

export type Operation = 'doorOpen' | 'doorClose' | 'manageOperation';

export type Command = {
  /** What the car reports once it has obeyed. */
  wanted: Partial<SensorsData>;
  /** The time of the car's last report before the command. */
  lastMessage: SensorsData['lastMessageTimestamp'];
};

/** What the digital key is doing. */
export type KeyState = {
  /** What was begun in the last seconds. Nothing else begins before this is empty again. */
  operationInProgress: Operation | null;
  /** On its way until the car has reported, or cannot be waited for any longer. */
  command: Command | null;
  isTaken: boolean;
};

export type KeyEvent =
  | { type: 'begun'; operation: Operation; command: Command }
  | { type: CommandOutcome | 'ended' | 'unlocked' };

export const idle: KeyState = { operationInProgress: null, command: null, isTaken: false };

export function advance(state: KeyState, event: KeyEvent): KeyState {
  switch (event.type) {
    case 'begun':
      return { operationInProgress: event.operation, command: event.command, isTaken: false };
    case 'taken':
      return { ...state, isTaken: true };
    case 'lost':
      return state; // the car has the last word
    case 'timedOut': // it may still obey, and is left in peace for as long as after any command
    case 'ended':
      return { ...state, command: null };
    case 'unlocked':
      return { ...state, operationInProgress: null };
    case 'refused':
      // The customer may try again at once, and is never told that doors are closing when they are not.
      return idle;
  }
}

/** Whether the car has reported since, and as it was told to be. */
export const hasObeyed = ({ wanted, lastMessage }: Command, sensors: SensorsData | null) =>
  hasReported(lastMessage, sensors) &&
  (Object.keys(wanted) as (keyof SensorsData)[]).every((field) => wanted[field] === sensors?.[field]);

/** Any report ends a command that the car has taken, as a door may stand ajar. Without its word only obedience does. */
export const isOver = ({ command, isTaken }: KeyState, sensors: SensorsData | null) =>
  command !== null && (isTaken ? hasReported(command.lastMessage, sensors) : hasObeyed(command, sensors));

/** Lost telemetry has no time, and says nothing about a command. */
const hasReported = (lastMessage: Command['lastMessage'], sensors: SensorsData | null) =>
  Boolean(sensors?.lastMessageTimestamp) && sensors?.lastMessageTimestamp !== lastMessage;
