import { DSScreen } from 'design-system';

import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { OnceTestsAreKnown } from '~/shared/task-screens/OnceTestsAreKnown';
import { useCalcTaskScreenMode } from '~/shared/task-screens/use-calc-task-screen-mode';
import { useTaskTagLineLabel } from '~/shared/task-screens/use-task-tag-line-label';
import { useAppRoute } from '~/utils/navigation';

import { GutTestStory } from './GutTestStory';

/** Shows how to take a stool sample. Opens once the barcode of the tube has been checked. */
export function DoGutHealthTestScreen() {
  const { params } = useAppRoute<'DoGutHealthTest'>();
  const { mode } = useCalcTaskScreenMode({
    participantEventKey: ParticipantEventKey.TaskDoGutHealthTest,
    initialMode: params?.initialMode,
  });
  const tagLineLabel = useTaskTagLineLabel(mode);
  return (
    <OnceTestsAreKnown>
      <DSScreen scrollDisabled horizontalPadding={false}>
        <GutTestStory mode={mode} tagLineLabel={tagLineLabel} />
      </DSScreen>
    </OnceTestsAreKnown>
  );
}
