/** Texts about the results of a gut test, and the changes since the one before. */
export const microbiomeReport = {
  title: 'Your gut health',
  'bacteria-insights': {
    'good-bacteria': { title: "Your 'good' bacteria" },
    'bad-bacteria': { title: "Your 'bad' bacteria" },
    'first-test': {
      'good-bacteria-intro': "Say hello to your “good” bacteria. Let's nourish them for optimal health.",
      'bad-bacteria-intro': "This is a good starting point. We'll work to improve this together.",
    },
    retest: {
      'good-bacteria': {
        improvement: 'Great progress. Your “good” bacteria have really improved.',
        'abundance-improvement': 'Great progress. You’ve increased some of your “good” bacteria.',
        'diversity-improvement': 'You’ve gained new “good” bacteria. Keep up the hard work.',
      },
      'bad-bacteria': {
        improvement: 'Great progress. Your “bad” bacteria have really improved.',
        'abundance-improvement': 'Great progress. You’ve decreased some of your “bad” bacteria.',
        'diversity-improvement': 'You now have fewer “bad” bacteria. Keep up the hard work.',
      },
      'no-improvement': 'Improvements can take time. Keep up the hard work.',
      'number-title': 'Number of bacteria',
      'number-value': '{{count}} out of 50',
      'number-up': '{{count}} up from last test',
      'number-down': '{{count}} down from last test',
      'quantity-title': 'Change in quantity',
      'quantity-value-good': '{{count}} bacteria increased',
      'quantity-value-bad': '{{count}} bacteria decreased',
      'changes-coming': 'Changes over time will appear here',
      'microbiome-chart': {
        'your-score': 'Your microbiome score',
        'first-test': {
          bad: 'You have a lower ratio of “good” to “bad” bacteria compared with others.',
          good: 'You have a higher ratio of “good” to “bad” bacteria compared with others.',
        },
        retest: {
          'no-change': 'Improvements can take time. Many factors impact your gut microbiome.',
          improvement: 'You’ve made great progress and your commitment shows.',
          decline: 'Improvements can take time. Many factors impact your gut microbiome.',
          'high-scorer': {
            'no-change': "Your score is steady and really high. You're in the top 25% of KIV users.",
            decline: 'Your score decreased a bit, but you have a strong foundation. Keep it up!',
          },
        },
      },
    },
    'rating-label': { bad: 'Bad', poor: 'Poor', good: 'Good', excellent: 'Excellent', none: 'None' },
    'your-bacteria': {
      title: 'Your bacteria',
      'good-bacteria': 'Good bacteria',
      'bad-bacteria': 'Bad bacteria',
      'recently-discovered': 'Recently discovered',
      trace: 'TRACE',
      sorting: {
        order: '{{mechanism}}',
        'order-by': 'Order by',
        quantity: { desc: 'High to low', asc: 'Low to high' },
        alphabetical: { asc: 'A-Z', desc: 'Z-A' },
      },
    },
  },
  'gut-boosters': {
    card: {
      title: 'Your Gut Boosters',
      body: 'Tap to view all of your foods linked to good bacteria you have in low amounts.',
    },
    error: "Gut boosters currently can't be displayed. Please try again later.",
  },
} as const;
