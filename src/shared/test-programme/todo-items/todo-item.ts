import type { ImageSourcePropType } from 'react-native';

import type { TodoPlace } from '~/domain/set-meals/todo-order';

/** One row of the journal's list of things to do. */
export interface TodoItemData extends TodoPlace {
  /** Unique among the items of a day. Doesn't depend on the position in the list. */
  id: string;
  title: string;
  image: ImageSourcePropType;
  /** Shown below the title, separated by dots. */
  descriptor: string[];
  onPress: () => void;
}
