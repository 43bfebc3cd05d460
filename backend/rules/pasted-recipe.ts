const SERVES = /^(?:serves|servings|makes|yields?|for)\b\D{0,10}(\d{1,2})\b(?!\s*(?:g|ml|oz|cm|min))/i;
const METHOD = /^(?:method|instructions|directions|preparation|steps)\b\W*$/i;
/** "For the sauce" or "Topping:". */
const HEADING = /^(?:(?:for|to)\s(?:the\s)?[a-z]+(?:\s[a-z]+)?|[^\d]+:)$/i;

/** What members copy of a page holds more than ingredients: how many it serves, headings, and the method after them. */
export function readPastedRecipe(lines: readonly string[]): {
  ingredients: string[];
  steps: string[];
  serves: number;
} {
  const method = lines.findIndex((line) => METHOD.test(line));
  const end = method < 0 ? lines.length : method;
  const above = lines.slice(0, end);
  const [serves] = above.flatMap((line) => Number(SERVES.exec(line)?.[1]) || []);
  return {
    ingredients: above.filter((line) => !SERVES.test(line) && !HEADING.test(line)),
    steps: lines.slice(end + 1),
    serves: serves ?? 1,
  };
}
