/** Texts of the story about what the member ate before their results arrived. */
export const dietAssessment = {
  'section-title': 'Your diet assessment',
  results: {
    bad: 'Bad: lots of room to improve',
    poor: 'Poor: room to improve',
    good: 'Good: well on your way',
    excellent: 'Excellent: keep it up',
  },
  intro: {
    title: 'How you usually eat',
    body: 'Let’s look at what you ate before your results arrived. The more you shared and logged, the more you’ll see here.',
    button: 'Let’s go',
  },
  'diet-score': {
    intro: 'Your Diet Score',
    'title-low': 'There’s room to improve, and we’ll help you',
    'title-mid': 'You’re well on your way',
    'title-high': 'You eat very well',
    body: 'Your score shows how healthy your usual diet was before your results arrived.',
  },
  'page-seven': {
    intro: 'Your meals',
    title: 'Every meal has a personal score',
    body: 'Tap on each meal to understand its score. Save your top-scoring meals to your favorites for easy access.',
  },
  'your-meals': 'The meals you <bold>logged during testing</bold>',
  'page-five': {
    intro: 'What’s next',
    'title-low': 'Your program starts where you are',
    'title-high': 'Your program builds on what you do well',
    body: 'You’ll take small steps: eat more of what’s good for you, and make better choices where it counts most.',
  },
} as const;
