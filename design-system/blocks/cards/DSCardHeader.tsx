import { StyleSheet, View } from 'react-native';

import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import { DSTextBlock } from '../text/DSTextBlock';
import type { ColorRole } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { OptionalTouchable } from '../utils/OptionalTouchable';

interface PressableIcon {
  iconName: IconName;
  onPress?: () => void;
  iconColour?: ColorRole;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

interface Props {
  title?: string;
  /** Shown above the title. Pass either `subtitle` or `body`: with both, the header shows no text at all. */
  subtitle?: string;
  body?: string;
  /** At the right edge. `pressableIcon2` is to the left of it. */
  pressableIcon1?: PressableIcon;
  pressableIcon2?: PressableIcon;
}

export function DSCardHeader({ title, subtitle, body, pressableIcon1, pressableIcon2 }: Props) {
  const hasTexts = title && !(subtitle && body);
  return (
    <DSRow style={styles.header}>
      <View style={styles.texts}>
        {hasTexts ? <DSTextBlock size="M" label={subtitle} title={title} body={body} /> : null}
      </View>
      {pressableIcon2 ? <HeaderIcon {...pressableIcon2} /> : null}
      {pressableIcon1 ? <HeaderIcon {...pressableIcon1} /> : null}
    </DSRow>
  );
}

function HeaderIcon({ iconName, iconColour = 'textPrimary', ...touchableProps }: PressableIcon) {
  return (
    <OptionalTouchable {...touchableProps} hitSlop={touchSlop} style={styles.icon}>
      <DSIcon name={iconName} size="s" color={iconColour} />
    </OptionalTouchable>
  );
}

// `left` and `right` are half the gap between two icons, so that their touch areas don't overlap.
const touchSlop = { top: 10, bottom: 10, left: DSGrid[4], right: DSGrid[4] };

const styles = StyleSheet.create({
  header: { justifyContent: 'space-between' },
  texts: { flex: 1 },
  icon: {
    alignItems: 'flex-end',
    height: DSGrid[24],
    justifyContent: 'center',
    marginLeft: DSGrid[8],
    paddingRight: 1,
    width: DSGrid[24],
  },
});
