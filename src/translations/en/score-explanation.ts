import { britishScoreExplanation } from '../en-GB/score-explanation';
import { addTexts } from '../tables';

export const scoreExplanation = {
  'score-explanation-screen': {
    'page-title': 'The KIV tools that reveal the truth on your plate',
    'page-description':
      'Our nutrition scientists have developed 2 game-changing tools to power your health journey.',
    'score-title': 'KIV Food & Meal Scores',
    'score-description':
      "Food and meal scores designed to give you an easy, consistent way to see how healthy your food is on a scale from 0-100. They're based on a large nutrition study.",
    'score-cards': {
      'card-1': {
        title: 'Enjoy freely',
        description:
          'The best for your gut and overall health. Eat daily, in larger quantities as part of a balanced, diverse diet.',
      },
      'card-2': {
        title: 'Enjoy regularly',
        description:
          'Eat these foods regularly (think every other day). Large quantities may have a negative impact on your health.',
      },
      'card-3': {
        title: 'Enjoy in moderation',
        description:
          'There are healthier swaps for these, but eating from time to time (1-2 per week) in normal quantities is fine.',
      },
      'card-4': {
        title: 'Enjoy once in a while',
        description:
          "There are no foods you can never eat. It's ok to eat these foods very rarely (say once per month) and in small quantities.",
      },
    },
    'processing-risk-title': 'KIV Processed Food Risk Scale',
    'processing-risk-description':
      'The KIV Processed Food Risk Scale helps you navigate complex food labeling, to understand how the processing of your food might impact your health. Created by our nutrition scientists.',
    'processing-risk-cards': {
      'card-1': {
        title: 'Unprocessed',
        description:
          "This food is in its natural form or very close to it. Processing hasn't changed how healthy it is.",
      },
      'card-2': {
        title: 'No risk',
        description: "This food has been lightly processed in a way that doesn't affect your health.",
      },
      'card-3': {
        title: 'Low risk',
        description:
          'This food has been processed, but in a way that has little or no effect on your health.',
      },
      'card-4': {
        title: 'Medium risk',
        description: 'This food has been more heavily processed, which may have some impact on your health.',
      },
      'card-5': {
        title: 'High risk',
        description: 'This food is highly processed in ways that are linked to negative effects on health.',
      },
    },
    'faqs-title': 'FAQs',
    faqs: {
      'faq-1': {
        title: 'What do the food and meal scores take into account?',
        description:
          'Our scores look at <bold>the whole food</bold>, not just one nutrient: fiber, the quality of fats and protein, sugar, salt, and how the food was processed.\n\nIn a <bold>meal score</bold>, a food counts for more if you eat a lot of it, or if it’s high in calories. So a slice of cake counts for more than its size suggests.',
      },
      'faq-2': {
        title: 'What if a food has a good score but a high processing risk?',
        description:
          'Processing is one part of the <bold>score</bold>: it takes points off, but fiber or good fats can make up for some of them. The <bold>processing risk</bold> only looks at how a food was made.\n\nGood score but high risk? Eat that food now and then, not every day.',
      },
      'faq-3': {
        title: 'What does hyper-palatability mean?',
        description:
          'Some foods combine fat, sugar, salt and starch in ways you <bold>won’t find in nature</bold>. They taste so good that your brain is slow to notice you’ve had enough.\n\nThat’s why it’s so easy to finish the whole bag.',
      },
      'faq-4': {
        title: 'What is a high energy intake rate?',
        description:
          'It means <bold>lots of calories in a short time</bold>. Soft foods that need hardly any chewing go down fast.\n\nIt takes a while to feel full. If you eat fast, you take in more calories before that happens.',
      },
      'faq-5': {
        title: 'Why don’t the ingredients match the pack?',
        description:
          'Brands change their recipes, and the same product can differ from country to country, so our data may be a step behind.\n\nIf the pack and the app differ, <bold>trust the pack</bold>.',
      },
      'faq-6': {
        title: 'Why is the processing risk missing for some foods?',
        description:
          'Unprocessed foods, such as broccoli, have no risk to show.\n\nTo rate other foods, we need their full ingredients list, and we don’t have one for every food yet. When we can, we <bold>base the rating on similar foods</bold>. If that would only be a guess, we don’t show a rating.',
      },
    },
  },
} as const;

addTexts(scoreExplanation, britishScoreExplanation);

type Texts = typeof scoreExplanation;
declare module '../types' {
  interface EnglishTexts extends Texts {}
}
