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

/** What each model offers. The character is there at once; the celebrations are fetched when first shown. */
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
