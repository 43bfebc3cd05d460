import { Touchable, type TouchableProps } from './Touchable';
import { useFirstPress } from './use-first-press';

interface Props extends Omit<TouchableProps, 'onPress'> {
  onPress: () => void;
  /** How long further presses are left out, in milliseconds. */
  debounceTime?: number;
}

/** Takes the first of several quick presses, which all mean the same. */
export function DebouncedPressable({ onPress, debounceTime, ...touchable }: Props) {
  const press = useFirstPress(onPress, debounceTime);
  return <Touchable {...touchable} onPress={() => press()} />;
}
