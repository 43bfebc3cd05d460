import { Touchable, type TouchableProps } from './Touchable';
import { useFirstPress } from './use-first-press';

interface Props extends Omit<TouchableProps, 'onPress'> {
  onPress: () => void;
  /**
   * Minimum pause between two presses, in milliseconds. A press that comes sooner is ignored. Default: 500.
   */
  debounceTime?: number;
}

/** A control that reacts only to the first of several quick presses. */
export function DebouncedPressable({ onPress, debounceTime, ...touchable }: Props) {
  const press = useFirstPress(onPress, debounceTime);
  return <Touchable {...touchable} onPress={() => press()} />;
}
