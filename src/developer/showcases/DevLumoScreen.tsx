import {
  DSBorderRadius,
  DSBottomActions,
  DSColors,
  DSGrid,
  DSScreen,
  DSText,
  DSTopNavigation,
  Touchable,
} from 'design-system';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { LumoInputs, RiveModelNames, STATE_MACHINE } from '~/shared/animation/names';
import { RiveAnimation, type RiveAnimationHandle } from '~/shared/animation/RiveAnimation';
import { useAppNavigation } from '~/utils/navigation';

/** Shows the animated character Lumo, with a button for each of its inputs. */
export function DevLumoScreen() {
  const navigation = useAppNavigation();
  const lumo = useRef<RiveAnimationHandle>(null);
  return (
    <DSScreen
      stickyHeader={
        <DSTopNavigation colorVariant="white" title="Rive Lumo Screen" back={navigation.goBack} />
      }
      stickyFooter={
        <DSBottomActions
          buttons={[
            { text: 'Play', size: 'l', variant: 'primary', onPress: () => lumo.current?.play() },
            { text: 'Pause', size: 'l', variant: 'secondary', onPress: () => lumo.current?.pause() },
          ]}
        />
      }
    >
      <RiveAnimation ref={lumo} modelName={RiveModelNames.Lumo} style={styles.lumo} />
      <View style={styles.inputs}>
        {Object.values(LumoInputs).map((input) => (
          <Touchable
            key={input}
            accessibilityRole="button"
            onPress={() => lumo.current?.fireState(STATE_MACHINE, input)}
            style={styles.input}
          >
            <DSText typography="p4Regular" textAlign="center" accessibilityRole="none">
              {input}
            </DSText>
          </Touchable>
        ))}
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  input: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[8],
    // Three buttons per line.
    flexBasis: '30%',
    flexGrow: 1,
    justifyContent: 'center',
    minHeight: DSGrid[48],
  },
  inputs: { flexDirection: 'row', flexWrap: 'wrap', gap: DSGrid[8] },
  lumo: { height: 300 },
});
