import { iconNames, type IconName } from '../../icons/first-icons.generated';

/** Both generations share their drawings; this one has a name more. */
export type ThemedIconName = IconName | 'LoadingSimple';

export const themedIconNames: readonly ThemedIconName[] = [...iconNames, 'LoadingSimple'];

export const drawingNameOf = (name: ThemedIconName): IconName =>
  name === 'LoadingSimple' ? 'Loading' : name;
