import { useEffect } from 'react';

import { useAppDispatch } from '@/store/useAppDispatch';

import { readSensors } from './readSensors';

/** Milliseconds between two questions to the car. */
const POLL_INTERVAL = 20000;

/** Draws nothing. While it is there, the digital key knows how the car is. */
export function CarEventsListener({ simID }: { simID: string }) {
  const dispatch = useAppDispatch();

  useEffect(() => {
    const poll = () => void dispatch(readSensors(simID));
    poll();
    const timer = setInterval(poll, POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [dispatch, simID]);

  return null;
}
