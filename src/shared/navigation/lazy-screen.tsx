import { use, type FunctionComponent } from 'react';

import { loadFeatureTexts } from '~/translations/i18n';

/** Marks the promise as done once it is, so that `use` reads its value without a pause. */
function track<Value>(promise: Promise<Value>): Promise<Value> {
  promise.then(
    (value) => Object.assign(promise, { status: 'fulfilled', value }),
    () => undefined,
  );
  return promise;
}

/** The code of a screen didn't arrive. Forgetting the attempt lets the screen try again when it is next drawn. */
export class ScreenLoadError extends Error {
  constructor(
    cause: unknown,
    readonly forgetAttempt: () => void,
  ) {
    super('The screen could not be loaded', { cause });
  }
}

export type LazyScreen<Props = object> = FunctionComponent<Props> & { preload: () => void };

/**
 * A screen whose code comes when it is first shown, or ahead of that with `preload`.
 * React.lazy would leave it blank for a quarter of a second even when it is loaded already.
 */
export function lazyScreen<Props extends object = object>(
  load: () => Promise<FunctionComponent<Props>>,
): LazyScreen<Props> {
  let loading: Promise<FunctionComponent<Props>> | undefined;

  const start = () => {
    loading ??= track(
      loadFeatureTexts()
        .then(load)
        .catch((cause: unknown) => {
          throw new ScreenLoadError(cause, () => {
            loading = undefined;
          });
        }),
    );
    return loading;
  };

  function Screen(props: Props) {
    const Loaded = use(start());
    return <Loaded {...props} />;
  }

  Screen.preload = () => void start();
  return Screen;
}
