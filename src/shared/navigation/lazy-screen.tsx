import { use, type FunctionComponent } from 'react';

import { trackPromise } from '~/utils/tracked-promise';

/** The code of a screen didn't arrive. Forgetting the attempt lets the screen try again when it is next drawn. */
export class ScreenLoadError extends Error {
  constructor(
    cause: unknown,
    readonly forgetAttempt: () => void,
  ) {
    super('The screen could not be loaded', { cause });
  }
}

export interface Loadable<Value> {
  /** The same promise each time, for `use`. */
  load: () => Promise<Value>;
  preload: () => void;
}

/** Something that comes when it is first drawn, or ahead of that with `preload`. */
export function lazyValue<Value>(load: () => Promise<Value>): Loadable<Value> {
  let loading: Promise<Value> | undefined;

  const start = () => {
    loading ??= trackPromise(
      load().catch((cause: unknown) => {
        throw new ScreenLoadError(cause, () => {
          loading = undefined;
        });
      }),
    );
    return loading;
  };
  return { load: start, preload: () => void start() };
}

export type LazyScreen<Props = object> = FunctionComponent<Props> & { preload: () => void };

/**
 * A screen whose code and texts come when it is first drawn.
 * React.lazy would leave it blank for a quarter of a second even when it is loaded already.
 */
export function lazyScreen<Props extends object = object>(
  load: () => Promise<FunctionComponent<Props>>,
): LazyScreen<Props> {
  const screen = lazyValue(load);

  function Screen(props: Props) {
    const Loaded = use(screen.load());
    return <Loaded {...props} />;
  }

  Screen.preload = screen.preload;
  return Screen;
}
