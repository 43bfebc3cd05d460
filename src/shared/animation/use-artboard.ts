import { useEffect, useState } from 'react';

import type { Artboard } from './artboard';
import { RiveModels } from './models';
import type { ArtboardName, RiveModelNames } from './names';

/** An artboard of a model; nothing until the model is there. */
export function useArtboard(modelName: RiveModelNames, artboardName: ArtboardName): Artboard | undefined {
  const [model, setModel] = useState(() => RiveModels[modelName].source());

  useEffect(() => {
    if (!(model instanceof Promise)) return;
    // Without its drawing the view stays empty: whoever waits for its events has a time limit.
    model.then(setModel, () => undefined);
  }, [model]);

  return model instanceof Promise ? undefined : model[artboardName];
}
