import { act, render } from '@testing-library/react';
import { createRef } from 'react';

import * as reducedMotion from '~/platform/reduced-motion/prefers-reduced-motion';

import { LumoInputs, RiveModelNames, type ArtboardName } from './names';
import { RiveAnimation, type RiveAnimationHandle, type RiveAnimationProps } from './RiveAnimation';

const STATE_MACHINE = 'State Machine 1';

async function open(artboardName: ArtboardName, props: Partial<RiveAnimationProps> = {}) {
  const ref = createRef<RiveAnimationHandle>();
  const events: string[] = [];
  const isLumo = artboardName === 'Artboard' || artboardName === 'Cowboy';
  const picture = () => (
    <RiveAnimation
      ref={ref}
      modelName={isLumo ? RiveModelNames.Lumo : RiveModelNames.CoreLoop}
      artboardName={artboardName}
      onRiveEventReceived={({ name }) => events.push(name)}
      {...props}
    />
  );
  const view = render(picture());
  await act(async () => void (await jest.advanceTimersByTimeAsync(0)));
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const awaited = () => events.filter((name) => !name.startsWith('haptic'));
  const redraw = () => view.rerender(picture());
  return { animation: ref.current!, awaited, events, redraw, unmount: view.unmount, wait };
}

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const fire = (input: string) => (animation: RiveAnimationHandle) => animation.fireState(STATE_MACHINE, input);
const set = (input: string, value: number) => (animation: RiveAnimationHandle) =>
  animation.setInputState(STATE_MACHINE, input, value);

it.each<[ArtboardName, (animation: RiveAnimationHandle) => void, string[]]>([
  ['Artboard', fire(LumoInputs.StartFootTap), ['foottapStarted']],
  ['Artboard', fire(LumoInputs.PlayJump), ['HighestPoint']],
  ['Cowboy', (animation) => animation.fireStateAtPath(LumoInputs.PlayJump, 'Artboard'), ['HighestPoint']],
  ['StreakFeedback', set('rewardRating', 4), ['hasReachedPeak', 'hasFinished']],
  ['IngredientFeedback', set('rewardRating', 2), ['hasFinished']],
  ['MealScoreFeedback', fire('playAnimation'), ['hasFinished']],
  ['MealScoreWave', set('scoreValue', 70), ['hasFinished']],
  ['EdgeGlow', fire('playEdgeGlow'), ['hasFinished']],
])('%s fires its events once, in time, and only after an input', async (artboardName, start, expected) => {
  const { animation, awaited, wait } = await open(artboardName);
  await wait(3000);
  expect(awaited()).toEqual([]);
  start(animation);
  await wait(2000);
  expect(awaited()).toEqual(expected);
  await wait(20_000);
  expect(awaited()).toEqual(expected);
});

it('events also fire with reduced motion, and at once if the clip is interrupted or unmounted', async () => {
  jest.spyOn(reducedMotion, 'prefersReducedMotion').mockReturnValue(true);
  const { animation, events, awaited, unmount, wait } = await open('StreakFeedback');
  set('rewardRating', 4)(animation);
  await wait(2000);
  expect(awaited()).toEqual(['hasReachedPeak', 'hasFinished']);

  events.length = 0;
  set('rewardRating', 5)(animation);
  set('rewardRating', 3)(animation);
  expect(events).toEqual(['hasReachedPeak', 'hasFinished']);
  unmount();
  expect(events).toEqual(['hasReachedPeak', 'hasFinished', 'hasReachedPeak', 'hasFinished']);
});

it('the bean jar fires a haptic event for each bean, and more of them for better rewards', async () => {
  const pulses = async (rating: number) => {
    const { animation, events, wait } = await open('BeanJar');
    set('currencyAmount', rating)(animation);
    await wait(5000);
    expect(events.at(-1)).toBe('hapticHeavy');
    return events.length;
  };
  expect(await pulses(5)).toBeGreaterThan(await pulses(1));
});

it('an animation that is paused in the air stays there until the next input', async () => {
  const states: string[] = [];
  const onPlay = jest.fn();
  const { animation, wait } = await open('Artboard', {
    onPlay,
    onStateChanged: (_stateMachine, state) => states.push(state),
    onRiveEventReceived: () => animation.pause(),
  });
  fire(LumoInputs.PlayJump)(animation);
  await wait(60_000);
  expect(states).toEqual(['idle', 'jump']);
  expect(onPlay).toHaveBeenCalledTimes(1);

  fire(LumoInputs.PlayWave)(animation);
  await wait(3000);
  expect(states).toEqual(['idle', 'jump', 'wave', 'idle']);
  expect(onPlay).toHaveBeenCalledTimes(2);
});

it('an input that is fired before the drawing has loaded still starts its clip', async () => {
  const { awaited, wait } = await open('EdgeGlow', {
    ref: (animation) => animation?.fireState(STATE_MACHINE, 'playEdgeGlow'),
  });
  await wait(2000);
  expect(awaited()).toEqual(['hasFinished']);
});

it('after a re-render, a new clip replaces the running one', async () => {
  const running = new Set<object>();
  jest.spyOn(Element.prototype, 'animate').mockImplementation(() => {
    const animation = { cancel: () => running.delete(animation) } as unknown as Animation;
    running.add(animation);
    return animation;
  });
  const { animation, redraw } = await open('Artboard');
  fire(LumoInputs.PlayWave)(animation);
  const moves = running.size;
  redraw();
  fire(LumoInputs.PlayWave)(animation);
  expect(running.size).toBe(moves);
});
