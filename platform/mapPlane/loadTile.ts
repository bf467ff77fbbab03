const waiting = new Map<HTMLImageElement, { address: string; onLoad: () => void }>();
let isLoading = false;

function loadNext() {
  const [next] = waiting;
  if (!next || isLoading) return;
  const [image, { address, onLoad }] = next;
  waiting.delete(image);
  isLoading = true;
  const finish = () => {
    isLoading = false;
    onLoad();
    requestAnimationFrame(loadNext);
  };
  image.addEventListener('load', finish, { once: true });
  image.addEventListener('error', finish, { once: true });
  image.src = address;
}

/**
 * Loads one tile after the other. Each costs the browser a moment in which nothing moves; with a frame between them the
 * map stays fluent. Returns what takes a waiting tile out of the line.
 */
export function loadTile(image: HTMLImageElement, address: string, onLoad: () => void) {
  waiting.set(image, { address, onLoad });
  loadNext();
  return () => void waiting.delete(image);
}
