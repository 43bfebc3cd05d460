import { useEffect, useState } from 'react';

import type { Artboard } from './artboard';
import { RiveModels } from './models';
import type { ArtboardName, RiveModelNames } from './names';

/** Returns an artboard of a model, or `undefined` until the model has loaded. */
export function useArtboard(modelName: RiveModelNames, artboardName: ArtboardName): Artboard | undefined {
  const [model, setModel] = useState(() => RiveModels[modelName].source());

  useEffect(() => {
    if (!(model instanceof Promise)) return;
    // If loading fails, the view stays empty and fires no events. Code that waits for them needs a time
    // limit.
    model.then(setModel, () => undefined);
  }, [model]);

  return model instanceof Promise ? undefined : model[artboardName];
}
