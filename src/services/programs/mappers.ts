import type { ProgramLearnContent, ProgramLevel, ProgramTask } from '~/domain/programs/program-levels';
import { ProgramStatus } from '~/domain/programs/program-types';
import { withoutNulls } from '~/services/base/without-nulls';
import type { ProgramState } from '~/store/slices/program';

import type {
  ServerLearnPage,
  ServerProgram,
  ServerUserLevel,
  ServerUserProgram,
  ServerUserTask,
} from './types';

type OverviewItems = NonNullable<ServerProgram['datocms_schema']>['program_topics'];

const mapOverviewItems = (items: OverviewItems) =>
  items?.map(({ title, image, description }) => ({ title, imageUrl: image?.src, description }));

function mapProgramOverview(answer: ServerProgram): Omit<ProgramState, 'programStatus'> {
  const program = withoutNulls(answer);
  const { datocms_schema: content } = program;
  return {
    programId: program.id,
    programInternalId: program.internal_id,
    programVersion: program.version,
    programTitle: content?.title,
    programAnalyticsName: content?.name,
    programImageUrl: content?.header_thumbnail?.src,
    programTimeEstimate: content?.time_estimate,
    programLockedOverviewDescription: content?.locked_description,
    programUnlockedOverviewDescription: content?.unlocked_description,
    programIntroVideo: {
      url: content?.header_video?.streaming_url,
      subtitlesUrl: content?.header_video?.subtitles_url,
    },
    programTopicItems: mapOverviewItems(content?.program_topics),
    programAchievementItems: mapOverviewItems(content?.program_goals),
    patchUserProgramIsFetching: false,
  };
}

/** Converts a programme that the member hasn't started. */
export const mapProgram = (program: ServerProgram): ProgramState => ({
  ...mapProgramOverview(program),
  programStatus: ProgramStatus.NOT_STARTED,
  programNumberOfLevels: program.levels?.length,
});

export const mapProgress = ({ id, levels, status }: ServerUserProgram) => ({
  userProgramId: id,
  levels: mapLevels(levels),
  programStatus: status,
});

export const mapUserProgram = (userProgram: ServerUserProgram): ProgramState => ({
  ...mapProgramOverview(userProgram.program),
  ...mapProgress(userProgram),
  programNumberOfLevels: userProgram.levels?.length ?? 0,
  programStartedAt: userProgram.created_at ?? undefined,
});

function mapLearnPage(page: ServerLearnPage): ProgramLearnContent[] {
  const { title, description, expert, source, image } = page;
  switch (page.type) {
    case 'ExpertQuoteLearnPageDTO':
      return [{ type: 'QUOTE', title, description, expert, source }];
    case 'ImageAboveTextLearnPageDTO':
      return [{ type: 'IMAGE_CONTENT', title, description, image, source }];
    case 'ImageBelowTextLearnPageDTO':
      return [{ type: 'CONTENT_IMAGE', title, description, image, source }];
    case 'VideoLearnPageDTO':
      return [{ type: 'VIDEO', title, streamingUrl: page.streaming_url, subtitlesUrl: page.subtitles_url }];
    default:
      return []; // This version of the app can't show the page.
  }
}

function mapTask({ task, ...userTask }: ServerUserTask): ProgramTask[] {
  const { datocms_schema: content = {}, challenge_task_rule: rule } = task;
  const { learn, challenge, reflect, result } = content;
  const common = {
    taskAnalyticsName: task.name,
    userTaskId: userTask.id,
    taskId: task.id,
    status: userTask.status,
    label: content.label,
    timeEstimate: content.time_estimate,
  };
  const textOf = (record: typeof result) => ({
    title: record?.title,
    description: record?.description,
    image: record?.image,
  });
  switch (task.type) {
    case 'LEARN': {
      const { learn_intro: intro, learn_key_takeaways: takeaways } = learn ?? {};
      return [
        {
          taskType: task.type,
          ...common,
          ...textOf(learn),
          learnIntro: {
            title: intro?.title,
            timeEstimate: intro?.time_estimate,
            ctaText: intro?.cta_text,
            image: intro?.image,
          },
          learnKeyTakeaways: {
            title: takeaways?.title,
            description: takeaways?.description,
            keyTakeaways: takeaways?.key_takeaways,
          },
          learnContent: learn?.learn_content?.flatMap(mapLearnPage),
        },
      ];
    }
    case 'CHALLENGE':
      return [
        {
          taskType: task.type,
          ...common,
          ...textOf(challenge),
          progress: userTask.progress,
          ctaText: challenge?.cta_text,
          challengeType: rule?.challenge_type,
          challengeInterval: rule?.interval_count,
          entityCount: rule?.entity_count,
          entity: rule?.entity,
          entityFactor: rule?.entity_factor,
          quantity: rule?.quantity,
          userTaskActivities: userTask.user_activities,
        },
      ];
    case 'REFLECT':
      return [{ taskType: task.type, ...common, ...textOf(reflect), formId: reflect?.form_id }];
    case 'RESULT':
      return [{ taskType: task.type, ...common, ...textOf(result) }];
    default:
      return []; // This version of the app can't show the task.
  }
}

export const mapLevels = (userLevels: readonly ServerUserLevel[] | null | undefined): ProgramLevel[] =>
  withoutNulls(userLevels ?? []).map(({ level, tasks = [], ...userLevel }) => {
    const { datocms_schema: content } = level;
    return {
      userLevelId: userLevel.id,
      levelId: level.id,
      status: userLevel.status,
      name: level.name,
      title: content?.title,
      unlockedDescription: content?.unlocked_description,
      lockedDescription: content?.locked_description,
      completedDescription: content?.completed_description,
      timeEstimate: content?.time_estimate,
      tasks: tasks.flatMap(mapTask),
      startedAt: userLevel.started_at,
      completedAt: userLevel.completed_at,
      playback: content?.playback?.map(({ title = '', internal_id }) => ({ title, internalId: internal_id })),
    };
  });
