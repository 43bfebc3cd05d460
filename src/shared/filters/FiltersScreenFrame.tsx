import { DSButton, DSGrid, DSRow, DSScreen, DSTopNavigation } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Action {
  text: string;
  onPress: () => void;
}

interface Props {
  title: string;
  onClose: () => void;
  /** The button that clears the filters. Missing if there is nothing to clear. */
  clear?: Action;
  confirm: Action;
  children: ReactNode;
}

/** A screen with all filters of a search. `children` are a `FilterChipGroup` for each kind of filter. */
export const FiltersScreenFrame = ({ title, onClose, clear, confirm, children }: Props) => (
  <DSScreen
    backgroundColor="surfaceSecondary"
    stickyHeader={<DSTopNavigation colorVariant="transparent" title={title} close={onClose} />}
    stickyFooter={
      <DSRow style={styles.buttons}>
        {clear ? (
          <View style={styles.button}>
            <DSButton variant="tertiary" size="xl" {...clear} />
          </View>
        ) : null}
        <View style={styles.button}>
          <DSButton variant="primary" size="xl" {...confirm} />
        </View>
      </DSRow>
    }
  >
    <View style={styles.groups}>{children}</View>
  </DSScreen>
);

const styles = StyleSheet.create({
  button: { flex: 1 },
  buttons: { gap: DSGrid[12] },
  groups: { gap: DSGrid[40], paddingBottom: DSGrid[20], paddingTop: DSGrid[24] },
});
