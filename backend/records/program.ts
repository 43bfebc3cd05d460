import type { Context } from 'hono';

import type { PlaybackDataType } from '~/domain/programs/program-types';
import type {
  ServerLearnPage,
  ServerProgram,
  ServerUserLevel,
  ServerUserProgram,
  ServerUserTask,
  TaskText,
} from '~/services/programs/types';

import {
  activeTaskOf,
  countOf,
  endOfLevel,
  goalOf,
  levelStatus,
  programStatus,
  recordOf,
  taskStatus,
  type UserProgram,
} from '../rules/progress/program-progress.ts';
import type { LearnPage, Program, Task } from '../tables/programs.ts';
import { pictureAddress } from './picture.ts';

const WEEKLY_REFLECTION = 'J0k6ECRJRc6vn-VJ7ML32Q';

export function programRecord(c: Context, program: Program): ServerProgram {
  const image = (picture: string) => ({ src: pictureAddress(c, picture), alt: null });
  const items = (list: Program['topics']) =>
    list.map(({ title, text, picture }): TaskText => ({ title, description: text, image: image(picture) }));
  return {
    id: program.id,
    internal_id: program.internalId,
    version: program.version,
    name: program.title,
    phase: 'LIVE',
    levels: program.levels.map(({ id, title }) => ({ id, name: title })),
    datocms_schema: {
      title: program.title,
      name: program.title,
      header_thumbnail: image(program.picture),
      time_estimate: durationOf(program),
      locked_description: `<p>${program.about}</p>`,
      unlocked_description: `<p>${program.about}</p>`,
      header_video: filmRecord(c, program.film),
      program_topics: items(program.topics),
      program_goals: items(program.goals),
    },
  };
}

function filmRecord(c: Context, film: string): Pick<ServerLearnPage, 'streaming_url' | 'subtitles_url'> {
  const fileOf = (path: string) => new URL(`/cms/assets/10000/${path}`, c.req.url).href;
  return { streaming_url: fileOf(`films/${film}.mp4`), subtitles_url: fileOf(`subtitles/${film}.srt`) };
}

const inWords = (count: number, unit: string) => `${count} ${unit}${count === 1 ? '' : 's'}`;

/**
 * Returns the length of a programme: in weeks if its challenges ask for several days, otherwise in minutes.
 */
function durationOf({ levels }: Program): string {
  const tasks = levels.flatMap((level) => level.tasks);
  const days = tasks.reduce((sum, task) => sum + (task.type === 'CHALLENGE' ? (task.rule.days ?? 0) : 0), 0);
  const minutes = tasks.reduce((sum, task) => sum + task.minutes, 0);
  return days > 0 ? inWords(Math.ceil(days / 7), 'week') : inWords(minutes, 'minute');
}

const PLAYBACK: { title: string; internal_id: PlaybackDataType }[] = [
  { title: 'Diet score', internal_id: 'DIET_SCORE' },
  { title: 'Energy', internal_id: 'ENERGY' },
  { title: 'Mood', internal_id: 'MOOD' },
  { title: 'Hunger', internal_id: 'HUNGER' },
  { title: 'Sleep', internal_id: 'SLEEP' },
];

export function userProgramRecord(c: Context, program: Program, userProgram: UserProgram): ServerUserProgram {
  const active = activeTaskOf(program, userProgram);
  const ends = program.levels.map((level) => endOfLevel(level, userProgram));
  const status = programStatus(program, userProgram);
  return {
    id: userProgram.id,
    status,
    created_at: userProgram.startedAt ?? null,
    completed_at: status === 'COMPLETED' ? ends.at(-1) : null,
    program: programRecord(c, program),
    levels: program.levels.map((level, place): ServerUserLevel => ({
      id: `${userProgram.id}-${level.id}`,
      status: levelStatus(level, userProgram, active),
      started_at: place === 0 ? userProgram.startedAt : ends[place - 1],
      completed_at: ends[place],
      level: {
        id: level.id,
        name: level.title,
        datocms_schema: {
          title: level.title,
          unlocked_description: level.about,
          locked_description: level.about,
          completed_description: level.farewell,
          time_estimate: `${level.tasks.reduce((sum, { minutes }) => sum + minutes, 0)} min`,
          playback: PLAYBACK,
        },
      },
      tasks: level.tasks.map((task): ServerUserTask => ({
        id: `${userProgram.id}-${task.id}`,
        status: taskStatus(task, userProgram, active),
        ...progressRecord(task, userProgram),
        task: taskRecord(c, task),
      })),
    })),
  };
}

function progressRecord(
  task: Task,
  userProgram: UserProgram,
): Pick<ServerUserTask, 'progress' | 'user_activities'> {
  if (task.type !== 'CHALLENGE') return {};
  const record = recordOf(userProgram, task);
  return {
    progress: { current: countOf(task.rule, record), target: goalOf(task.rule) },
    user_activities:
      record.counted.length > 0
        ? // A local date, so that it stays the same when the member travels.
          record.counted.map(({ itemId, at, day = at }) => ({ item_id: itemId, timestamp: day }))
        : undefined,
  };
}

function taskRecord(c: Context, task: Task): ServerUserTask['task'] {
  const { id, type, title, minutes, picture, about } = task;
  const image = { src: pictureAddress(c, picture), alt: null };
  const text: TaskText = { title, description: `<p>${about}</p>`, image };
  const common: ServerUserTask['task']['datocms_schema'] = { label: title, time_estimate: `${minutes} min` };
  if (type === 'CHALLENGE') {
    const { rule, button } = task;
    return {
      id,
      type,
      name: title,
      challenge_task_rule: {
        challenge_type: rule.action,
        entity: rule.of,
        entity_factor: rule.with,
        quantity: rule.atLeast,
        interval_count: rule.days,
        entity_count: rule.items ?? 1,
      },
      datocms_schema: { ...common, challenge: { ...text, cta_text: button } },
    };
  }
  if (type === 'REFLECT') {
    return {
      id,
      type,
      name: title,
      datocms_schema: { ...common, reflect: { ...text, form_id: WEEKLY_REFLECTION } },
    };
  }
  if (type === 'RESULT') return { id, type, name: title, datocms_schema: { ...common, result: text } };
  return {
    id,
    type,
    name: title,
    datocms_schema: {
      ...common,
      learn: {
        ...text,
        learn_intro: { title, time_estimate: common.time_estimate, cta_text: 'Start', image },
        learn_key_takeaways: {
          title: 'What to keep in mind',
          description: about,
          key_takeaways: task.takeaways,
        },
        learn_content: task.pages.map((page) => learnPageRecord(c, page)),
      },
    },
  };
}

function learnPageRecord(
  c: Context,
  { title, text, picture, isPictureBelow, film, source }: LearnPage,
): ServerLearnPage {
  const words: Partial<ServerLearnPage> = { title, description: `<p>${text}</p>`, source };
  if (film) {
    return { type: 'VideoLearnPageDTO', title, ...filmRecord(c, film) };
  }
  if (!picture) {
    return {
      type: 'ExpertQuoteLearnPageDTO',
      ...words,
      expert: { name: 'KIV', title: 'Nutrition team', images: [] },
    };
  }
  return {
    type: isPictureBelow ? 'ImageBelowTextLearnPageDTO' : 'ImageAboveTextLearnPageDTO',
    ...words,
    image: { src: pictureAddress(c, picture), alt: null },
  };
}
