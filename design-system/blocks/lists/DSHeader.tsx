import { StyleSheet, View } from 'react-native';

import { DSIcon, type IconName } from '../icon/DSIcon';
import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSGrid } from '../tokens/spacing';
import { DSTypography, type TypographyName } from '../tokens/typography';
import { touchSlopOf } from '../../base/touch-slop';
import { Touchable } from '../../base/Touchable';
import { DSRotatingLoader } from '../visuals/DSRotatingLoader';
import { getHeaderValue, HeaderRightItem, type HeaderRightItemProps } from './HeaderRightItem';

interface Props {
  header: string;
  /** Overrides `headerStyle`. */
  headerTypography?: TypographyName;
  headerStyle?: 'bold';
  subheader?: string;
  iconName?: IconName;
  /** If true, the icon has a dot. */
  hasNotification?: boolean;
  /** If true, shows a loading indicator instead of the icon. */
  isLoading?: boolean;
  rightItemProps?: HeaderRightItemProps;
  /** If set, the whole row is a button, including the right item. */
  onPress?: () => void;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  'aria-expanded'?: boolean;
}

/** The heading of a section, or a row of a menu. */
export function DSHeader({
  header,
  headerStyle,
  headerTypography = headerStyle === 'bold' ? 'p2Regular' : 'p2Light',
  subheader,
  iconName,
  hasNotification = false,
  isLoading = false,
  rightItemProps,
  onPress,
  ...accessibilityProps
}: Props) {
  const value = getHeaderValue(rightItemProps, Boolean(onPress));
  const content = (
    <>
      {isLoading ? (
        <DSRotatingLoader />
      ) : iconName ? (
        <View style={styles.icon}>
          <DSIcon name={iconName} size="s" />
          {hasNotification ? <View style={styles.notification} /> : null}
        </View>
      ) : null}
      <DSRow style={styles.texts}>
        <View style={styles.heading}>
          <DSText typography={headerTypography} shouldVerticalAlignCenter>
            {header}
          </DSText>
          {subheader ? (
            <DSText typography="p3Light" color="textTertiary">
              {subheader}
            </DSText>
          ) : null}
        </View>
        {value ? (
          <DSText typography="p2Light" shouldVerticalAlignCenter>
            {value}
          </DSText>
        ) : null}
      </DSRow>
      {rightItemProps ? <HeaderRightItem {...rightItemProps} onPress={onPress} /> : null}
    </>
  );

  if (!onPress) {
    return (
      <DSRow {...accessibilityProps} accessibilityRole="header" style={styles.row}>
        {content}
      </DSRow>
    );
  }
  const touchSlop = touchSlopOf(DSTypography[headerTypography].lineHeight);
  return (
    <Touchable
      {...accessibilityProps}
      accessibilityRole="button"
      hitSlop={{ top: touchSlop, bottom: touchSlop }}
      onPress={() => onPress()}
      style={styles.row}
    >
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[8] },
  // A value that doesn't fit beside the heading goes below it.
  texts: { alignItems: 'center', columnGap: DSGrid[8], flex: 1, flexWrap: 'wrap' },
  heading: { flexGrow: 1, flexShrink: 1 },
  icon: { marginBottom: DSGrid[2] },
  notification: {
    backgroundColor: DSColors.primaryBrandDefault,
    borderColor: DSColors.surfacePrimary,
    borderRadius: DSGrid[6],
    borderWidth: 2,
    height: DSGrid[12],
    left: 10,
    position: 'absolute',
    top: -DSGrid[4],
    width: DSGrid[12],
  },
});
