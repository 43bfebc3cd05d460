import { isSampled } from './reports';

export interface Span {
  name: string;
  op?: string;
  traceId: string;
  parent?: Span;
  attributes: Record<string, string | undefined>;
  startedAt: number;
  endedAt?: number;
  /**
   * Whether the span is recorded. All spans of a trace have the same value, because an incomplete trace would
   * be useless.
   */
  isSampled: boolean;
}

interface SpanOptions {
  name: string;
  op?: string;
  parent?: Span;
  attributes?: Record<string, string | undefined>;
}

const MOST_SPANS = 100;

const sentSpans: Span[] = [];

/** Returns the latest finished spans, for tests. Nothing is sent. */
export const getFinishedSpans = (): readonly Span[] => sentSpans;

const hexDigits = (count: number) =>
  Array.from({ length: count }, () => Math.floor(Math.random() * 16).toString(16)).join('');

export function startSpan({ name, op, parent, attributes = {} }: SpanOptions): Span {
  return {
    name,
    op,
    parent,
    attributes: { ...attributes },
    traceId: parent?.traceId ?? hexDigits(32),
    startedAt: Date.now(),
    isSampled: parent?.isSampled ?? isSampled('traces'),
  };
}

export function endSpan(span: Span) {
  span.endedAt = Date.now();
  if (!span.isSampled) return;
  if (sentSpans.length >= MOST_SPANS) sentSpans.shift();
  sentSpans.push(span);
}

/** Open spans of `startKivSpan`, newest last. Each span is the parent of the next one. */
const openSpans: Span[] = [];

export function startKivSpan(name: string, op?: string, attributes?: Record<string, string>): Span {
  const span = startSpan({ name, op, attributes, parent: getKivActiveSpan() });
  openSpans.push(span);
  return span;
}

/**
 * Ends the newest open span with this name, and all that were opened after it. If there is none, ends all
 * open spans.
 */
export function stopKivActiveSpan(name: string) {
  const found = openSpans.findLastIndex((span) => span.name === name);
  openSpans.splice(Math.max(found, 0)).forEach(endSpan);
}

export function getKivActiveSpan(): Span | undefined {
  return openSpans.at(-1);
}

export interface Trace {
  name: string;
  status: 'start' | 'stop';
  parentName?: string;
  op?: string;
}

const namedTraces = new Map<string, Span>();

export function trace({ name, status, parentName, op }: Trace) {
  const held = namedTraces.get(name);
  namedTraces.delete(name);
  if (status === 'stop') {
    if (held) endSpan(held);
    return;
  }
  const parent = parentName === undefined ? undefined : namedTraces.get(parentName);
  if (parentName === undefined || parent) namedTraces.set(name, startSpan({ name, op, parent }));
}
