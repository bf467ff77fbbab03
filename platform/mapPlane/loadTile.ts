const AT_ONCE = 2;
const waiting = new Map<HTMLImageElement, { address: string; onLoad: () => void }>();
let loading = 0;

function loadNext() {
  for (const [image, { address, onLoad }] of waiting) {
    if (loading === AT_ONCE) return;
    waiting.delete(image);
    loading += 1;
    const finish = () => {
      loading -= 1;
      onLoad();
      requestAnimationFrame(loadNext);
    };
    image.addEventListener('load', finish, { once: true });
    image.addEventListener('error', finish, { once: true });
    image.src = address;
  }
}

/**
 * Loads a few tiles at a time. Each costs the browser a moment in which nothing moves; with a frame between them the
 * map stays fluent. Returns what takes a waiting tile out of the line.
 */
export function loadTile(image: HTMLImageElement, address: string, onLoad: () => void) {
  waiting.set(image, { address, onLoad });
  loadNext();
  return () => void waiting.delete(image);
}
