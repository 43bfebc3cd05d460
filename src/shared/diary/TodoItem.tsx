import { DSActivityCard } from 'design-system';
import { Touchable } from 'design-system/base/Touchable';

import type { TodoItemData } from '~/shared/test-programme/todo-items/todo-item';

interface Props extends Pick<TodoItemData, 'title' | 'image' | 'descriptor' | 'isOverdue' | 'onPress'> {
  testID?: string;
}

/** One thing that a day asks of the member. */
export function TodoItem({ title, image, descriptor, isOverdue, onPress, testID }: Props) {
  return (
    <Touchable accessibilityRole="button" onPress={onPress} testID={testID}>
      <DSActivityCard
        title={title}
        imageSource={image}
        info={descriptor}
        infoStatus={isOverdue ? 'overdue' : undefined}
      />
    </Touchable>
  );
}
