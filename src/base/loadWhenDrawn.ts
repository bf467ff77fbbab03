import { createElement, useEffect, useState } from 'react';
import type { FunctionComponent } from 'react';

/**
 * A view whose code comes when it is first drawn, so that no start reads it. Until then the placeholder stands there,
 * or nothing: for a moment on phones, which have the code at hand, for longer where a browser has to fetch it.
 */
export function loadWhenDrawn<Props extends object>(
  load: () => Promise<FunctionComponent<Props>>,
  Placeholder?: FunctionComponent<Props>,
) {
  let Loaded: FunctionComponent<Props> | undefined;

  return function LoadedWhenDrawn(props: Props) {
    const [isLoaded, setIsLoaded] = useState(Boolean(Loaded));

    useEffect(() => {
      if (isLoaded) return;
      let timer: ReturnType<typeof setTimeout>;
      let isAwaited = true;
      async function fetchCode() {
        Loaded = await load().catch(() => undefined);
        if (!isAwaited) return;
        if (Loaded) setIsLoaded(true);
        else timer = setTimeout(fetchCode, 1000); // the browser is without a network
      }
      void fetchCode();
      return () => {
        isAwaited = false;
        clearTimeout(timer);
      };
    }, [isLoaded]);

    const View = isLoaded && Loaded ? Loaded : Placeholder;
    return View ? createElement(View, props) : null;
  };
}
