import type { Artboard } from './artboard';
import { lumoArtboards } from './lumo/lumo';
import {
  CoreLoopArtboardNames,
  LumoArtboardNames,
  LumoInputs,
  RiveModelNames,
  type ArtboardName,
} from './names';

type Artboards = { [name in ArtboardName]?: Artboard };

/**
 * The artboards of each model. Lumo's are available at once, those of `CoreLoop` load when they are first
 * shown.
 */
export const RiveModels = {
  [RiveModelNames.Lumo]: {
    source: (): Artboards | Promise<Artboards> => lumoArtboards,
    inputs: LumoInputs,
    artboards: LumoArtboardNames,
  },
  [RiveModelNames.CoreLoop]: {
    source: (): Artboards | Promise<Artboards> =>
      import('./core-loop/artboards').then(({ coreLoopArtboards }) => coreLoopArtboards),
    artboards: CoreLoopArtboardNames,
  },
};
