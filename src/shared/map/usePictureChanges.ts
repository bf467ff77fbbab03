import { useEffect, useState } from 'react';

const DRAWING_TIME = 500;

/**
 * For a marker's `tracksViewChanges`. Phones show a picture of its content; taking it again and again would make the
 * map stumble, so they do it only for a moment after `look` has changed.
 */
export function usePictureChanges(look: string | number): boolean {
  const [taken, setTaken] = useState<string | number>();
  useEffect(() => {
    const timer = setTimeout(() => setTaken(look), DRAWING_TIME);
    return () => clearTimeout(timer);
  }, [look]);
  return taken !== look;
}
