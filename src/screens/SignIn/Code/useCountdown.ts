import { useEffect, useState } from 'react';

const SECOND = 1000;

/** Seconds left until a moment, counted while the screen is open. `startCountdown(0)` ends it. */
export function useCountdown() {
  const [end, setEnd] = useState(0);
  const [timeLeft, setTimeLeft] = useState(0);

  function startCountdown(seconds: number) {
    setEnd(Date.now() + seconds * SECOND);
    setTimeLeft(seconds);
  }

  const isRunning = timeLeft > 0;
  useEffect(() => {
    if (!isRunning) return undefined;
    // Timers rest while the application is in the background: the clock tells how much is really left.
    const tick = () => setTimeLeft(Math.max(0, Math.round((end - Date.now()) / SECOND)));
    const timer = setInterval(tick, SECOND);
    return () => clearInterval(timer);
  }, [isRunning, end]);

  return { timeLeft, startCountdown };
}
