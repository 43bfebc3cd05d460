import { Touchable, type TouchableProps } from './Touchable';
import { useFirstPress } from './use-first-press';

interface Props extends Omit<TouchableProps, 'onPress'> {
  onPress: () => void;
  /** How long further presses are ignored, in milliseconds. */
  debounceTime?: number;
}

/** A control that reacts only to the first of several quick presses. */
export function DebouncedPressable({ onPress, debounceTime, ...touchable }: Props) {
  const press = useFirstPress(onPress, debounceTime);
  return <Touchable {...touchable} onPress={() => press()} />;
}
