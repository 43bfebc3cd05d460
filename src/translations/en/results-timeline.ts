export const resultsTimeline = { 'results-timeline': { link: 'When will my results be ready?' } };
