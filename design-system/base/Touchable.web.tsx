import { useId, useImperativeHandle, useLayoutEffect, useRef, type KeyboardEvent } from 'react';
import { Pressable, StyleSheet, View, type PressableProps, type ViewStyle } from 'react-native';

import { useUnhurriedPress } from './use-unhurried-press';
import { lookOf } from './pressed-look';
import type { TouchableProps } from './Touchable';

/**
 * The base of all controls, for browsers. It makes up for what `Pressable` lacks there. `Pressable` shows a
 * press only after 50 ms, ignores `hitSlop`, lets presses through while it is disabled, and handles some keys
 * only for some roles.
 */
export function Touchable({
  ref,
  accessible,
  accessibilityRole,
  'aria-disabled': isShownDisabled,
  'aria-selected': isSelected,
  children,
  disabled,
  hitSlop,
  pointerEvents,
  style,
  tabIndex,
  ...props
}: TouchableProps) {
  const element = useRef<View>(null);
  useImperativeHandle(ref, () => element.current!);

  const id = useId();
  const look = lookOf({ accessible, style });
  const role = accessible === false ? undefined : accessibilityRole;
  // Browsers have no role for buttons that are images.
  const isButton = role === 'button' || role === 'imagebutton';

  // The role is set only now: with it, `Pressable` would render a `<button>`, which can't contain other
  // controls.
  useLayoutEffect(() => {
    if (isButton) (element.current as unknown as HTMLElement).setAttribute('role', 'button');
  }, [isButton]);

  const pressByKey = (event: KeyboardEvent<HTMLElement>) => {
    if (role === 'radio' || role === 'tab') stepByArrow(event);
    const isLeftOut = event.key === ' ' ? !isButton : event.key === 'Enter' && role === 'link';
    if (!isLeftOut || event.repeat || disabled || event.target !== event.currentTarget) return;
    event.preventDefault();
    event.currentTarget.click();
  };
  const browserProps = {
    delayPressIn: 0,
    onKeyDown: pressByKey,
    accessibilityDisabled: isShownDisabled,
    // In browsers, buttons can't be selected, but they can be pressed.
    [isButton ? 'aria-pressed' : 'aria-selected']: isSelected,
    // Without this, screen readers don't use the content of a group as its name.
    ...(props.role === 'group' ? { id, 'aria-labelledby': id } : undefined),
  };

  return (
    <Pressable
      {...props}
      {...useUnhurriedPress(props)}
      {...browserProps}
      ref={element}
      accessibilityRole={isButton ? undefined : role}
      tabIndex={accessible === false ? -1 : tabIndex}
      disabled={disabled || undefined}
      style={(state) => [
        styles.touchable,
        look(state),
        disabled && styles.disabled,
        pointerEvents && pointerEventsStyles[pointerEvents],
      ]}
    >
      {(state) => (
        <>
          {hitSlop ? <View style={[styles.touchArea, outsetsOf(hitSlop)]} /> : null}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

const STEPS: Readonly<Record<string, number>> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/**
 * Moves the focus to the next or previous choice when an arrow key is pressed. The first choice follows the
 * last.
 */
function stepByArrow(event: KeyboardEvent<HTMLElement>) {
  const step = STEPS[event.key];
  const choice = event.currentTarget;
  const group = choice.closest('[role=radiogroup], [role=tablist]');
  if (!step || !group) return;
  const choices = [...group.querySelectorAll<HTMLElement>(`[role=${choice.role}]`)];
  choices.at((choices.indexOf(choice) + step) % choices.length)?.focus();
  event.preventDefault();
}

function outsetsOf(hitSlop: NonNullable<PressableProps['hitSlop']>) {
  if (typeof hitSlop === 'number') return { inset: -hitSlop };
  const { top = 0, bottom = 0, left = 0, right = 0 } = hitSlop;
  return { top: -top, bottom: -bottom, left: -left, right: -right };
}

const styles = StyleSheet.create({
  touchable: { userSelect: 'none' } as ViewStyle,
  touchArea: { position: 'absolute' },
  disabled: { pointerEvents: 'auto' },
});

const pointerEventsStyles = StyleSheet.create({
  auto: { pointerEvents: 'auto' },
  none: { pointerEvents: 'none' },
  'box-none': { pointerEvents: 'box-none' },
  'box-only': { pointerEvents: 'box-only' },
});
