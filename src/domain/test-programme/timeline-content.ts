import { getTaskOverdueRule, type OverdueRule } from './overdue-rules';

/** A task or lesson of the timeline, as the content system gives it. */
export interface TimelineContentItem {
  id: string;
  name: string;
  /** A "page" is a task that is described on a web page. It has no screen of its own. */
  contentType: 'task' | 'lesson' | 'page';
  /** The kind of item, often with its duration: "Lesson · 2 min". */
  typeDescriptor?: string | null;
  eventType: { key: string };
  icon: { url: string };
  completedTitle?: string | null;
  url?: string | null;
  typeformId?: string | null;
  priority?: number | null;
}

/** A task or lesson of the timeline, in the form that to-do lists use. */
export interface TodoData {
  id: string;
  title: string;
  completedTitle?: string;
  eventType: string;
  contentType: TimelineContentItem['contentType'];
  image: { uri: string };
  typeDescriptor?: string;
  typeformId?: string;
  url?: string;
  sortPriority?: number;
  overdueRule?: OverdueRule;
}

export const mapTimelineContentToTodoData = (items: readonly TimelineContentItem[]): TodoData[] =>
  items.map((item) => ({
    id: item.id,
    title: item.name,
    completedTitle: item.completedTitle ?? undefined,
    eventType: item.eventType.key,
    contentType: item.contentType,
    image: { uri: item.icon.url },
    typeDescriptor: item.typeDescriptor ?? undefined,
    typeformId: item.typeformId ?? undefined,
    url: item.url ?? undefined,
    sortPriority: item.priority ?? undefined,
    overdueRule: getTaskOverdueRule(item.eventType.key),
  }));
