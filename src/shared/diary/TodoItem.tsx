import { DSActivityCard } from 'design-system';
import { DebouncedPressable } from 'design-system/base/DebouncedPressable';

import type { TodoItemData } from '~/shared/test-programme/todo-items/todo-item';

interface Props extends Pick<TodoItemData, 'title' | 'image' | 'descriptor' | 'isOverdue' | 'onPress'> {
  testID?: string;
}

/** A card for one of the day's tasks. */
export function TodoItem({ title, image, descriptor, isOverdue, onPress, testID }: Props) {
  return (
    <DebouncedPressable accessibilityRole="button" onPress={onPress} testID={testID}>
      <DSActivityCard
        title={title}
        imageSource={image}
        info={descriptor.filter(Boolean)}
        infoStatus={isOverdue ? 'overdue' : undefined}
      />
    </DebouncedPressable>
  );
}
