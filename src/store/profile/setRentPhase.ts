import type { AppDispatch } from '../RootState';
import { clearRentIsGoing, clearRentIsWait, setRentIsGoing, setRentIsWait } from './profileSlice';

/** Whether the rent in hand waits for its start or goes on. */
export const setRentPhase = (phase: 'waiting' | 'going') => (dispatch: AppDispatch) => {
  const isGoing = phase === 'going';
  dispatch(isGoing ? clearRentIsWait() : clearRentIsGoing());
  dispatch(isGoing ? setRentIsGoing() : setRentIsWait());
};
