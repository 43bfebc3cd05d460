import type { TestEvent } from 'node:test/reporters';

/** A reporter that names the file of each test that failed, a line each. */
export default async function* failedFiles(events: AsyncIterable<TestEvent>) {
  for await (const { type, data } of events) if (type === 'test:fail') yield `${data.file}\n`;
}
