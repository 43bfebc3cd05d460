import { DSGrid, DSRow, DSScreen, DSText, DSTopNavigation, ToggleSwitch } from 'design-system';
import { StyleSheet } from 'react-native';

import {
  selectShowAddNewItemInAFewStepsScreenSeen,
  setAddNewItemInAFewStepsScreenSeen,
  unsetAddNewItemInAFewStepsScreenSeen,
} from '~/store/slices/add-food-to-database';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

const SCREEN_SEEN = '"Add New Item In A Few Steps Screen" Seen';

/** Resets screens that the app only shows once. */
export function DevPersistedStateScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const isSeen = useAppSelector(selectShowAddNewItemInAFewStepsScreenSeen);
  return (
    <DSScreen stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}>
      <DSText typography="p1Regular" accessibilityRole="header" style={styles.heading}>
        Add Food to Database
      </DSText>
      <DSRow style={styles.row}>
        <DSText typography="p2Light" style={styles.label}>{`${SCREEN_SEEN} : `}</DSText>
        <ToggleSwitch
          testID="addNewFoodSplashScreenToggle"
          accessibilityLabel={SCREEN_SEEN}
          isActive={isSeen}
          onToggle={() =>
            dispatch(isSeen ? unsetAddNewItemInAFewStepsScreenSeen() : setAddNewItemInAFewStepsScreenSeen())
          }
        />
      </DSRow>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: DSGrid[16] },
  row: { alignItems: 'center', gap: DSGrid[16], justifyContent: 'space-between' },
  label: { flexShrink: 1 },
});
