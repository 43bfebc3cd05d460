import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { SpringAnimationConfig } from '../../motion/spring-animation-config';
import { DSAccordion } from '../accordion/DSAccordion';
import { DSRoundButton, type DSRoundButtonProps } from '../buttons/DSRoundButton';
import { DSIcon, type DSIconProps } from '../icon/DSIcon';
import { DSColumn } from '../../base/DSColumn';
import { DSRow } from '../../base/DSRow';
import { DSImage } from '../media/DSImage';
import { DSTextBlock } from '../text/DSTextBlock';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { OptionalTouchable } from '../utils/OptionalTouchable';
import { DSRotatableArrow } from '../visuals/DSRotatableArrow';

interface Props {
  imageSource?: ImageSourcePropType;
  title?: string;
  label?: string;
  body?: ReactNode;
  /** If true, a press opens or closes the card, instead of calling `onPress`. */
  collapsible?: boolean;
  /** Opens or closes the card whenever this value changes. In between, the member can open and close it. */
  isOpened?: boolean;
  /** Called when the member opens or closes the card. */
  callback?: (isOpen: boolean) => void;
  /** Shown at the bottom of the card while it is open. */
  children?: ReactNode;
  rightIconButton?: Omit<DSRoundButtonProps, 'size'>;
  rightIcon?: DSIconProps;
  onPress?: () => void;
  isDisabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export function DSCard({
  imageSource,
  title,
  label,
  body,
  collapsible = false,
  isOpened = false,
  callback,
  children,
  rightIconButton,
  rightIcon,
  onPress,
  isDisabled = false,
  accessibilityLabel,
  accessibilityHint,
}: Props) {
  const [{ isOpen, wantedByOwner, duration }, setState] = useState({
    isOpen: isOpened,
    wantedByOwner: isOpened,
    duration: 0,
  });
  if (isOpened !== wantedByOwner) setState({ isOpen: isOpened, wantedByOwner: isOpened, duration: 0 });

  const toggle = () => {
    callback?.(!isOpen);
    const { create, delete: remove } = SpringAnimationConfig;
    setState({ isOpen: !isOpen, wantedByOwner, duration: isOpen ? remove.duration : create.duration });
  };
  const respond = collapsible ? toggle : onPress;
  const press = isDisabled ? undefined : respond;
  const bodyText = typeof body === 'string' ? body : undefined;

  return (
    <View style={styles.card}>
      <DSRow>
        <OptionalTouchable
          onPress={press}
          accessibilityLabel={accessibilityLabel ?? [title, bodyText].filter(Boolean).join('  ')}
          accessibilityHint={accessibilityHint}
          aria-expanded={collapsible ? isOpen : undefined}
          style={[styles.row, imageSource ? styles.rowWithImage : undefined]}
        >
          <DSRow style={[styles.left, isDisabled && styles.disabled]}>
            {imageSource ? <DSImage source={imageSource} style={styles.image} /> : null}
            <DSColumn style={styles.texts}>
              <DSTextBlock size="XS" isMarkdownEnabled title={title} label={label} body={bodyText} />
              {bodyText === undefined ? body : null}
            </DSColumn>
          </DSRow>
          {collapsible ? (
            <View style={styles.right}>
              <DSRotatableArrow variant="tertiary" size="s" isOpen={isOpen} />
            </View>
          ) : rightIcon && !rightIconButton ? (
            <DSIcon {...rightIcon} />
          ) : null}
        </OptionalTouchable>
        {rightIconButton && !collapsible ? (
          <View style={styles.roundButton}>
            <DSRoundButton {...rightIconButton} size="s" isDisabled={isDisabled} />
          </View>
        ) : null}
      </DSRow>
      {/* Outside the control above, because screen readers can't reach content inside a button. */}
      {children ? (
        <OptionalTouchable accessible={false} onPress={press}>
          <DSAccordion isExpanded={isOpen} duration={duration}>
            {children}
          </DSAccordion>
        </OptionalTouchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    overflow: 'hidden',
  },
  row: {
    alignItems: 'center',
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingLeft: DSGrid[16],
    paddingRight: DSGrid[16],
    paddingVertical: DSGrid[8],
  },
  rowWithImage: { paddingLeft: DSGrid[8] },
  left: { alignItems: 'center', flex: 1, minHeight: DSGrid[56] },
  disabled: { opacity: 0.5 },
  image: {
    borderRadius: DSBorderRadius[8],
    height: DSGrid[56],
    marginRight: DSGrid[12],
    width: DSGrid[56],
  },
  texts: { flex: 1 },
  right: { marginLeft: DSGrid[12] },
  roundButton: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[12],
    height: DSGrid[24],
    justifyContent: 'center',
    marginLeft: -DSGrid[4],
    marginRight: DSGrid[16],
    width: DSGrid[24],
  },
});
