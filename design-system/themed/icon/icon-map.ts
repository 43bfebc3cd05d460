import { iconNames, type IconName } from '../../icons/first-icons.generated';

/** Both versions of `DSIcon` use the same drawings. Only this one also has the name `LoadingSimple`. */
export type ThemedIconName = IconName | 'LoadingSimple';

export const themedIconNames: readonly ThemedIconName[] = [...iconNames, 'LoadingSimple'];

export const drawingNameOf = (name: ThemedIconName): IconName =>
  name === 'LoadingSimple' ? 'Loading' : name;
