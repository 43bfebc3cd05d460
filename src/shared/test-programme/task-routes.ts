import { ParticipantEventKey as Key } from '~/domain/test-programme/participant-event-keys';
import type { AppRoutes } from '~/utils/navigation';

export interface TaskRoute {
  name: keyof AppRoutes;
  params?: object;
  /** If true, a screen of this task that is already open is used again. */
  isReused?: boolean;
}

const surveyTask = (participantEventKey: string): TaskRoute => ({
  name: 'SurveyTask',
  params: { participantEventKey },
  isReused: true,
});

/** The screen of each task of the test programme. */
export const taskRoutes: Readonly<Record<string, TaskRoute>> = {
  [Key.LogGutTransitTime]: { name: 'LogGutTransitTime', isReused: true },
  [Key.TaskTimeGutTransitTime]: { name: 'TimeGutTransitTime', isReused: true },
  [Key.TaskDescribeYourDiet]: { name: 'DescribeDiet', isReused: true },
  [Key.TaskCompleteHealthAssessment]: surveyTask(Key.TaskCompleteHealthAssessment),
  [Key.SurveyCompleteAdvancedHealthAssessment]: surveyTask(Key.SurveyCompleteAdvancedHealthAssessment),
  [Key.TaskApplyBloodSugarSensor]: { name: 'ApplyBloodSugarSensor' },
  [Key.TaskSelectStartDate]: { name: 'PickStartDate', params: { canHold: true } },
  [Key.TaskDoGutHealthTest]: { name: 'GutHealthTestScanInstructions' },
  [Key.TaskFastBeforeBloodTestResearch]: { name: 'FastBeforeBloodTestResearch' },
  [Key.TaskDoBloodTestResearch]: { name: 'DoBloodTestResearch' },
  [Key.TaskTestBloodSugarSensor]: { name: 'TestBloodSugarSensor' },
  [Key.TaskCheckBloodSugarSensor]: { name: 'CheckBloodSugarSensor' },
  [Key.TaskReturnBloodSample]: { name: 'MailBloodSample' },
  [Key.TaskRemoveBloodSugarSensor]: { name: 'RemoveBloodSugarSensor' },
  [Key.TaskReturnStoolSample]: { name: 'ReturnStoolSample' },
  [Key.TaskPrepareForTestDay]: { name: 'PrepareForYourTest' },
  [Key.TaskReflectBiology]: { name: 'ReflectOnBiology' },
  [Key.RetestMicrobiomeSelectStartDate]: { name: 'MicrobiomeRetestSetup' },
  [Key.RetestLogYourMeals]: { name: 'RetestLogYourMeals' },
  [Key.RetestDescribeCurrentDietSurvey]: { name: 'RetestDescribeCurrentDiet' },
  [Key.RetestHealthAssessmentSurvey]: { name: 'RetestHealthAssessment' },
  [Key.TaskHydrateBeforeTestDay]: { name: 'HydrateBeforeTestDay' },
  [Key.TaskPrepareForBloodTestTasso]: { name: 'PrepareForBloodTestTasso' },
};
