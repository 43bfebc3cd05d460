import { coreLoopArtboards } from './core-loop/artboards';
import { lumoArtboards } from './lumo/lumo';
import { namedParts, standStill } from './motion';
import { LumoInputs } from './names';

const drawings = Object.entries({ ...coreLoopArtboards, Lumo: lumoArtboards.Artboard });

// In browsers, `animate` throws if a step is out of order.
it.each(drawings)(
  'the steps of every clip of %s are in order and within its duration',
  (_name, { drawing }) => {
    const parts = namedParts(drawing.figure).map(({ name }) => name);
    for (const source of Object.values(drawing.clips)) {
      for (const value of [0, 1, 3, 5, 100]) {
        const values = {
          rewardRating: value,
          mealScoreRange: value % 4,
          scoreValue: value,
          currencyAmount: value,
        };
        const clip = typeof source === 'function' ? source(values) : source;
        const tracksOf = ({ parts: moved }: typeof clip) =>
          Object.values(moved).flatMap((moves) => Object.values(moves ?? {}));

        for (const steps of tracksOf(clip)) {
          const times = steps.flatMap(([from, to]) => [from, to]);
          expect(times).toEqual(times.toSorted((a, b) => a - b));
          expect(times.at(-1)).toBeLessThanOrEqual(clip.lasts);
        }
        expect(Object.keys(clip.events ?? {}).every((at) => Number(at) <= clip.lasts)).toBe(true);
        expect(clip.next === undefined || clip.next in drawing.clips).toBe(true);
        expect(parts).toEqual(expect.arrayContaining(Object.keys(clip.parts)));
        expect(
          tracksOf(standStill(clip))
            .flat()
            .every(([from, to]) => from === to),
        ).toBe(true);
      }
    }
  },
);

it('every input of the character starts a clip', () => {
  const { clips, inputs } = lumoArtboards.Artboard.drawing;
  expect(Object.values(LumoInputs).filter((input) => !clips[inputs[input] ?? ''])).toEqual([]);
});
