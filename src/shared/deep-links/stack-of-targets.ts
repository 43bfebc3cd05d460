export interface Target {
  name: string;
  params?: object;
}

const tabs = new Set(['HomeScreen', 'FoodsHomeScreen', 'JournalScreen', 'ImproveScreen', 'Community']);

/** Returns the Classic screens that a link leaves open: its targets, with the home tabs below them. */
export function getStackOfTargets(targets: readonly Target[]): readonly Target[] {
  if (targets[0]?.name === 'HomeTabs') return targets;
  const screens = targets.map((target) =>
    tabs.has(target.name) ? { name: 'HomeTabs', params: { screen: target.name } } : target,
  );
  return [{ name: 'HomeTabs' }, ...screens];
}
