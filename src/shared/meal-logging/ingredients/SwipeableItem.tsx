import { DSColors, DSGrid, DSRow } from 'design-system';
import type { IconName } from 'design-system/blocks/icon/DSIcon';
import { RightActionView } from 'design-system/blocks/lists/RightActionView';
import { DebouncedPressable } from 'design-system/base/DebouncedPressable';
import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwipeableRow, type SwipeableRowHandle } from '~/shared/freemium-list/SwipeableRow';
import { watchSwipes } from '~/shared/freemium-list/watch-swipes';

export interface ItemAction {
  icon: IconName;
  text: string;
  onPress: () => void;
}

interface Props {
  ref?: Ref<SwipeableRowHandle>;
  /** Name of the item, which screen readers add to each action. */
  name: string;
  actions: readonly ItemAction[];
  onPress: () => void;
  /** An additional control at the end of the row. */
  accessory?: ReactNode;
  children: ReactNode;
}

/** A row that can be pressed. A swipe to the left uncovers further actions. */
export function SwipeableItem({ ref, name, actions, onPress, accessory, children }: Props) {
  const [swipes] = useState(watchSwipes);
  return (
    <SwipeableRow
      ref={ref}
      corners={{}}
      marginHorizontal={0}
      swipeHandlers={swipes.handlers}
      actions={
        <DSRow>
          {actions.map((action, index) => (
            <RightActionView
              key={action.icon}
              iconName={action.icon}
              text={action.text}
              accessibilityLabel={`${action.text}, ${name}`}
              backgroundColor="transparent"
              paddingHorizontal={DSGrid[12]}
              borderRight={index < actions.length - 1}
              onPress={action.onPress}
            />
          ))}
        </DSRow>
      }
    >
      <DSRow style={styles.row}>
        <DebouncedPressable
          accessibilityRole="button"
          onPressIn={swipes.beginPress}
          onPress={() => swipes.isPress() && onPress()}
          style={styles.item}
        >
          {children}
        </DebouncedPressable>
        {accessory ? <View style={styles.accessory}>{accessory}</View> : null}
      </DSRow>
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  accessory: { paddingHorizontal: DSGrid[16] },
  item: { flex: 1, paddingVertical: DSGrid[8] },
  row: { alignItems: 'center', backgroundColor: DSColors.surfacePrimary },
});
