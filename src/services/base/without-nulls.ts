/**
 * Removes all fields and list items that are `null`, so that defaults also apply to them. Only use this if
 * `null` means the same as a missing field, and never for records that are sent back whole.
 */
export function withoutNulls<Answer>(answer: Answer): Answer {
  if (typeof answer !== 'object' || answer === null) return answer;
  if (Array.isArray(answer)) return answer.filter((item) => item !== null).map(withoutNulls) as Answer;
  const fields = Object.entries(answer).filter(([, value]) => value !== null);
  return Object.fromEntries(fields.map(([name, value]) => [name, withoutNulls(value)])) as Answer;
}
