import type { ImageSourcePropType } from 'react-native';

import type { TodoPlace } from '~/domain/set-meals/todo-order';

/** One row of the journal's list of things to do. */
export interface TodoItemData extends TodoPlace {
  /** Its own among all that a day asks, wherever it stands in the list. */
  id: string;
  title: string;
  image: ImageSourcePropType;
  /** Stands below the title, joined by dots. */
  descriptor: string[];
  onPress: () => void;
}
