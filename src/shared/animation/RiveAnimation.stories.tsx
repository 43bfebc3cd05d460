import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { DSButton, DSColors, DSGrid, DSText } from 'design-system';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  CoreLoopArtboardNames,
  LumoArtboardNames,
  LumoInputs,
  RiveModelNames,
  STATE_MACHINE,
  type ArtboardName,
} from './names';
import { RiveAnimation, type RiveAnimationHandle } from './RiveAnimation';

const meta = { title: 'Animation/RiveAnimation', component: RiveAnimation } satisfies Meta<
  typeof RiveAnimation
>;

export default meta;
type Story = StoryObj<typeof meta>;

/** Shows an animation with a button for each input, and the names of the last three events. */
function Player({
  model,
  artboard,
  inputs,
}: {
  model: RiveModelNames;
  artboard: ArtboardName;
  inputs: string[];
}) {
  const animation = useRef<RiveAnimationHandle>(null);
  const [events, setEvents] = useState<string[]>([]);

  function ask(input: string) {
    const [name = '', value] = input.split(' = ');
    if (value === undefined) animation.current?.fireState(STATE_MACHINE, name);
    else animation.current?.setInputState(STATE_MACHINE, name, Number(value));
  }

  return (
    <View style={styles.page}>
      <RiveAnimation
        ref={animation}
        modelName={model}
        artboardName={artboard}
        style={artboard === 'BeanJar' || artboard === 'EdgeGlow' ? styles.screen : styles.picture}
        onRiveEventReceived={({ name }) => setEvents((before) => [name, ...before].slice(0, 3))}
      />
      <DSText typography="p4Regular">{events.join(' · ') || 'No event yet'}</DSText>
      <View style={styles.inputs}>
        {inputs.map((input) => (
          <DSButton key={input} variant="secondary" size="s" text={input} onPress={() => ask(input)} />
        ))}
      </View>
    </View>
  );
}

const play = (model: RiveModelNames, artboard: ArtboardName, inputs: string[]): Story => ({
  args: { modelName: model },
  render: () => <Player model={model} artboard={artboard} inputs={inputs} />,
});

const { Lumo, CoreLoop } = RiveModelNames;

export const Character = play(Lumo, LumoArtboardNames.Default, Object.values(LumoInputs));
export const Cowboy = play(Lumo, LumoArtboardNames.Cowboy, Object.values(LumoInputs));
export const StreakFeedback = play(
  CoreLoop,
  CoreLoopArtboardNames.StreakFeedback,
  [3, 4, 5].map((rating) => `rewardRating = ${rating}`),
);
export const IngredientFeedback = play(CoreLoop, CoreLoopArtboardNames.IngredientFeedback, [
  'rewardRating = 2',
]);
export const MealScoreFeedback = play(CoreLoop, CoreLoopArtboardNames.MealScoreFeedback, [
  ...[0, 1, 2, 3].map((range) => `mealScoreRange = ${range}`),
  'playAnimation',
]);
export const MealScoreWave = play(
  CoreLoop,
  CoreLoopArtboardNames.MealScoreWave,
  [20, 50, 80, 100].map((score) => `scoreValue = ${score}`),
);
export const BeanCounter = play(CoreLoop, CoreLoopArtboardNames.BeanCounter, ['twoCircles', 'threeCircles']);
export const EdgeGlow = play(CoreLoop, 'EdgeGlow', ['playEdgeGlow']);
export const BeanJar = play(
  CoreLoop,
  'BeanJar',
  [1, 2, 3, 4, 5].map((rating) => `currencyAmount = ${rating}`),
);

export const Framings: Story = {
  args: { modelName: Lumo },
  render: () => (
    <View style={styles.inputs}>
      {Object.values(LumoArtboardNames).map((name) => (
        <View key={name}>
          <RiveAnimation modelName={Lumo} artboardName={name} style={styles.framing} />
          <DSText typography="p4Regular">{name}</DSText>
        </View>
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  framing: { backgroundColor: DSColors.surfaceSecondary, height: 160, overflow: 'hidden', width: 160 },
  inputs: { flexDirection: 'row', flexWrap: 'wrap', gap: DSGrid[8] },
  page: { backgroundColor: DSColors.surfaceSecondary, gap: DSGrid[16], padding: DSGrid[16] },
  picture: { height: 320, width: '100%' },
  screen: { height: 640, width: '100%' },
});
