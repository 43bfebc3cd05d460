import { DSActivityCard, DSBorderRadius, DSColors, DSGrid } from 'design-system';
import { DebouncedPressable } from 'design-system/base/DebouncedPressable';
import { StyleSheet } from 'react-native';

import type { ParticipantEvent } from '~/domain/test-programme/participant-events';
import type { TodoData } from '~/domain/test-programme/timeline-content';
import { DescriptorSeparator } from '~/domain/texts/descriptor';
import '~/translations/en/plan-progress';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';
import { formatDateLocale } from '~/utils/format-dates';

interface Props {
  todoData: TodoData;
  /** The last time that the member read the lesson. Missing if they haven't read it. */
  readEvent?: ParticipantEvent;
  onPress: () => void;
}

/** Shows a lesson. If the member has read it, also shows the date. */
export function PastLessonItem({ todoData, readEvent, onPress }: Props) {
  const { title, completedTitle, typeDescriptor, image } = todoData;
  const kind = typeDescriptor?.split(DescriptorSeparator)[0];
  const readOn = readEvent && formatDateLocale(newDateWithArgs(readEvent.measured_at), 'd LLL');
  return (
    <DebouncedPressable accessibilityRole="button" onPress={onPress} style={styles.row}>
      <DSActivityCard
        imageSource={image}
        title={readEvent ? (completedTitle ?? title) : title}
        info={readOn ? [kind, `${t('plan-progress.past-lessons.completed-on')} ${readOn}`] : [typeDescriptor]}
        infoStatus={readEvent ? undefined : 'new'}
        isCompleted={readEvent !== undefined}
      />
    </DebouncedPressable>
  );
}

const styles = StyleSheet.create({
  row: { backgroundColor: DSColors.surfacePrimary, borderRadius: DSBorderRadius[16], padding: DSGrid[12] },
});
