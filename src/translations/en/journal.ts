export const journal = {
  journal: { today: 'Today', yesterday: 'Yesterday', tomorrow: 'Tomorrow' },
};
