/** A page of the public website or of a store. */
export interface WebPage {
  title: string;
  /** Path of a picture without its extension, such as "food/salad". */
  picture?: string;
  paragraphs: readonly string[];
  /** If true, the page ends with a link to the free app. */
  invites?: true;
}

const terms: WebPage = {
  title: 'Terms of use',
  paragraphs: [
    'KIV helps you to eat well. It is no medical advice, and it replaces no doctor.',
    'Your account is yours alone: keep the password to yourself, and tell us if somebody else has it.',
    'What you write in the community can be read by its members. Be kind, and post nothing that belongs to others. We may take down what breaks these rules.',
    'Recipes that you bring in from elsewhere are for your own kitchen. Their texts and pictures belong to whoever made them.',
    'You can leave at any time. Your account and what it holds are then deleted.',
  ],
};

const freeTerms: WebPage = {
  title: terms.title,
  paragraphs: [
    ...terms.paragraphs.slice(0, 2),
    'Photograph food, not people. We keep your photos for as long as their meals are in your diary.',
    'You can delete your account in the app at any time, with all that it holds.',
  ],
};

const store = (title: string, text: string): WebPage => ({ title, paragraphs: [text] });

/** Pages by the beginning of their path. The path of the home page is empty. */
export const webPages: readonly (readonly [path: string, page: WebPage])[] = [
  [
    '/privacy-policy',
    {
      title: 'Privacy policy',
      paragraphs: [
        'We keep what you tell us and what we measure: your name and e-mail address, your answers about your health, your meals and their photos, your test results, and sleep and steps if you share them.',
        'We use it to work out your scores, your results and our advice, and to run your membership. For research we use it only with your consent, and without your name.',
        'We don’t sell it. The labs that test your samples learn a number, not who you are.',
        'You can see and change your answers in the app. To take back a consent or have your data deleted, write to support@kiv.test; a free account can also be deleted in the app.',
      ],
    },
  ],
  ['/free-terms', freeTerms],
  ['/terms/', terms],
  [
    '/plenta',
    {
      title: 'Plenta+',
      picture: 'food/mixed-nuts',
      paragraphs: [
        'A mix of whole foods to sprinkle on what you eat anyway. Each serving adds 5 g of fibre to your day.',
        'Read the ingredients first if there is anything that you can’t have.',
        'The shop isn’t part of this backend: nothing can be bought here.',
      ],
    },
  ],
  [
    '/refer-a-friend-v2',
    {
      title: 'Share KIV with a friend',
      picture: 'food/strawberries',
      paragraphs: [
        'They get 10% off, and you get a free month.',
        'Send them the address of this page. It knows that it comes from you.',
      ],
    },
  ],
  [
    '/get-the-app',
    {
      title: 'Eat well with KIV',
      picture: 'food/salad',
      invites: true,
      paragraphs: [
        'Photograph your meal, see what’s good about it, and learn a little every day. It’s free.',
      ],
    },
  ],
  [
    '/recipe-website/',
    {
      title: 'Spinach, sweet potato and lentil dhal',
      picture: 'food/red-lentils',
      paragraphs: [
        'For 4. Fry an onion, 3 cloves of garlic and a piece of ginger in a tablespoon of oil. Add a teaspoon each of turmeric and cumin.',
        'Add 2 sweet potatoes in cubes, 250 g of red lentils and 900 ml of stock. Simmer for 20 minutes, until the lentils are soft.',
        'Stir in 200 g of spinach, and season with salt and lemon.',
      ],
    },
  ],
  [
    '/play-store/store/apps/details',
    store('In the app store', 'Here you would install or update the app that you came for.'),
  ],
  ['/app-store/', store('In the app store', 'Here you would install or update the app that you came for.')],
  [
    '',
    {
      title: 'KIV',
      picture: 'food/salad',
      invites: true,
      paragraphs: [
        'Test how your body answers to food, see your results, and eat what suits you. Or begin for free, with a photo of your next meal.',
        'To buy the tests, or to hear what they cost, write to support@kiv.test.',
      ],
    },
  ],
];
