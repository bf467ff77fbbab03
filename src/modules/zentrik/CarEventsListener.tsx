import { useEffect } from 'react';

import { useAppDispatch } from '@/store/useAppDispatch';

import { readSensors } from './readSensors';

/** Milliseconds between two questions to the car. */
const POLL_INTERVAL = 20000;

/** Draws nothing. While it is there, the digital key knows how the car is. */
export function CarEventsListener({ simID }: { simID: string }) {
  const dispatch = useAppDispatch();

  useEffect(() => {
    let isAsking = false;
    async function poll() {
      if (isAsking) return; // without a network, a question waits: one is enough
      isAsking = true;
      await dispatch(readSensors(simID));
      isAsking = false;
    }
    void poll();
    const timer = setInterval(poll, POLL_INTERVAL);
    return () => clearInterval(timer);
  }, [dispatch, simID]);

  return null;
}
