import { addTexts } from '../tables';

/** The ways to log a meal that members are led to in their first weeks. */
const loggingOnboarding = {
  'logging-onboarding': {
    'tasks-card': {
      title: 'Get more from logging',
      'progress-bar-label': '{{completedTasks}}/{{totalTasks}} complete',
      'recipe-ocr': { title: 'Scan a recipe page', body: 'Import from a recipe book or card' },
      dmm: { title: 'Describe your meal', body: 'Generate an ingredient list with AI' },
      'import-from-web': { title: 'Import a web recipe', body: 'Import a recipe from a website' },
      'barcode-scan': { title: 'Scan a barcode', body: 'Instantly log a branded food' },
      search: { title: 'Complete a search', body: 'Search foods, recipes or meals' },
    },
    'tasks-screen': {
      title: 'Get more from logging',
      subtitle: 'Discover faster meal logging with our easy-to-use logging features.',
      'task-options': 'Options for “{{title}}”',
      'remove-task-sheet-title': 'This will remove the task from your checklist.',
      'remove-task': 'Remove task',
      cancel: 'Cancel',
      'task-removed-message': 'Task has been removed',
      'all-tasks-completed-message': 'Your logging tasks are complete!',
    },
    'recipe-ocr-introduction': {
      title: 'Scan a recipe page',
      body: 'If you’re cooking from a recipe book or meal kit card, you can take a photo of the recipe with your phone to quickly log it.',
      cta: 'Get started',
    },
    'dmm-introduction': {
      page1: {
        title: 'Describe my meal',
        body: 'Enter a meal description to generate ingredients with AI. This is ideal when eating a takeaway, at a restaurant or to simply log a homemade meal faster.',
      },
      page2: {
        title: 'Edit generated ingredients',
        body: 'You may want to make changes to the ingredient list generated. You can swipe or click on an ingredient to remove it or swap it.',
      },
      page3: {
        title: 'Generate your first meal',
        body: 'Try describing your meal to generate an ingredient list. If you don’t have a meal in mind you can give it a try with an example.',
        'cta-example': 'Use example',
        cta: 'Use my own',
      },
    },
    'import-from-web-introduction': {
      page1: {
        title: 'Import a web recipe',
        body: 'If you’re cooking from a website recipe, you can copy and paste the recipe link to quickly import, save and log the recipe.',
      },
      page2: {
        title: 'Get ready to import',
        body: 'Copy a website recipe URL ready to import. You can also try this for the first time using an example of a recommended recipe.',
        'cta-example': 'Try an example',
        cta: 'I have one',
      },
    },
    'barcode-scan-introduction': {
      title: 'Scan a barcode',
      body: 'With more than one million branded foods in our database, you can scan a barcode to instantly log your food.',
      cta: 'Scan barcode',
    },
  },
} as const;

addTexts(loggingOnboarding);

type Texts = typeof loggingOnboarding;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
