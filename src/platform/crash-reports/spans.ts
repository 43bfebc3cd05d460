import { isSampled } from './reports';

export interface Span {
  name: string;
  op?: string;
  traceId: string;
  parent?: Span;
  attributes: Record<string, string | undefined>;
  startedAt: number;
  endedAt?: number;
  /** Decided once a trace: half a trace explains nothing. */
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

/** What would be sent of the traces; the last spans are kept for the developer screens and tests. */
export const getSentSpans = (): readonly Span[] => sentSpans;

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

/** Open manual spans, the most recent last: one step of a flow hangs under the one before it. */
const openSpans: Span[] = [];

export function startKivSpan(name: string, op?: string, attributes?: Record<string, string>): Span {
  const span = startSpan({ name, op, attributes, parent: getKivActiveSpan() });
  openSpans.push(span);
  return span;
}

/** Ends the span of that name and all opened after it; a name that is not open ends them all. */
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
