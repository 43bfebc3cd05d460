/**
 * For answers in which null says no more than a missing field: there, defaults then apply to both. Not for those
 * in which it has a meaning of its own, nor for records that are sent back whole.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  if (Array.isArray(answer)) return answer.filter((item) => item !== null).map(withoutNulls) as Answer;
  const fields = Object.entries(answer).filter(([, value]) => value !== null);
  return Object.fromEntries(fields.map(([name, value]) => [name, withoutNulls(value)])) as Answer;
}
