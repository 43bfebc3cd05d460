// What shapes a member's results. Each factor may have texts of its own for an answer and for a result:
// `sleep.good.blood-fat.text-can-do`. `describe-factor.ts` says who reads which.

const microbiome = {
  better: {
    'text-science-says':
      'The bacteria in your gut turn plants into substances that help your body to handle sugar and fat.',
    'text-this-means': 'Your gut bacteria are on your side after a meal.',
    'text-can-do': 'Keep them well fed: eat many different plants, and fermented foods now and then.',
  },
  worse: {
    'text-science-says':
      'The bacteria in your gut turn plants into substances that help your body to handle sugar and fat.',
    'text-this-means': 'Your gut bacteria may give you less help after a meal than they could.',
    'text-can-do':
      'Your gut can change within weeks. Eat more kinds of plants, such as beans, nuts, vegetables and whole grains.',
  },
} as const;

const ethnicityMeans =
  'This is about averages over many people. It says little about you: what you eat and how you live count for more.';

export const contributingFactors = {
  title: 'Contributing factors',
  'sub-text': 'The larger the circle, the more a factor can affect this result. Tap one to learn more.',
  'good-place': 'In a good place',
  'needs-improvement': 'Room to improve',
  'coming-soon': 'Coming soon',
  'other-areas': 'Other areas',
  'other-areas-explanation-bs':
    'We don’t know your answer here. These areas can affect your blood sugar too.',
  'other-areas-explanation-bf': 'We don’t know your answer here. These areas can affect your blood fat too.',
  'other-areas-explanation-gh': 'We don’t know your answer here. These areas can affect your gut health too.',

  'your-results-show': 'What your results show',
  'you-told-us': 'What you told us',
  'science-says': 'What science says',
  'this-means': 'What this means',
  'can-do': 'What you can do',

  'no-data': 'No data',
  'some-impact': 'Some impact',
  'pending-results': 'Results to come',
  diagnosed: 'Diagnosed',
  genders: { male: 'Male', female: 'Female' },

  age: {
    title: 'Age',
    'info-title': 'Your age',
    'text-you-told-us': 'You are <bold>{{age}} years old</bold>.',
    'blood-sugar': {
      'text-science-says':
        'As we get older, our bodies respond less well to insulin, so blood sugar tends to rise higher after a meal.',
      'text-this-means': 'Age explains a small part of your result. Your habits can make up for much of it.',
    },
    'blood-fat': {
      'text-science-says': 'As we get older, fat tends to stay in the blood for longer after a meal.',
      'text-this-means': 'Age explains a small part of your result. Your habits can make up for much of it.',
    },
    'gut-health': {
      'text-science-says':
        'The mix of microbes in the gut changes over a lifetime, and often holds fewer kinds in later life.',
      'text-can-do': 'Eat many different plants: they help to keep your mix varied at any age.',
    },
  },
  'sex-at-birth': {
    title: 'Sex at birth',
    'info-title': 'Your sex at birth',
    M: 'male',
    F: 'female',
    'text-you-told-us': 'Your sex at birth is <bold>{{sex}}</bold>.',
    'blood-sugar': {
      'text-science-says':
        'On average, men have higher blood sugar before breakfast, and women some time after a sugary drink.',
      'text-this-means': 'The differences are small. Your sex at birth explains little of your result.',
    },
    'blood-fat': {
      'text-science-says':
        'On average, fat leaves the blood more slowly in men than in women before the menopause.',
      'text-this-means': 'Your sex at birth explains a small part of your result.',
    },
  },
  sleep: {
    title: 'Sleep',
    'info-title': 'Your sleep',
    hours: '{{count}} hour',
    hours_plural: '{{count}} hours',
    'hours-min': '{{count}} hour {{minutes}} min',
    'hours-min_plural': '{{count}} hours {{minutes}} min',
    good: {
      'text-you-told-us':
        'You sleep <bold>{{label}} hours</bold> a night on average. Most adults need at least 7.',
      'text-you-told-us-min':
        'You sleep <bold>{{hours}} hours and {{minutes}} minutes</bold> a night on average. Most adults need at least 7 hours.',
      'blood-sugar': {
        'text-science-says':
          'People who sleep well and long enough tend to have steadier blood sugar the next morning.',
        'text-this-means': 'Enough sleep helps your body to handle sugar.',
        'text-can-do': 'Keep it up, and go to bed at about the same time each night.',
      },
      'blood-fat': {
        'text-science-says':
          'Over the years, people who sleep long enough tend to have healthier blood fats.',
        'text-this-means': 'Enough sleep supports a healthy blood fat control.',
        'text-can-do': 'Keep it up, and go to bed at about the same time each night.',
      },
      'gut-health': {
        'text-science-says': 'People who sleep well and regularly tend to have a more varied gut microbiome.',
        'text-can-do': 'Keep it up, and go to bed at about the same time each night.',
      },
    },
    bad: {
      'text-you-told-us': 'You sleep <bold>{{label}} hours</bold> a night on average.',
      'text-you-told-us-min':
        'You sleep <bold>{{hours}} hours and {{minutes}} minutes</bold> a night on average.',
      'blood-sugar': {
        'text-science-says':
          'After a short night the body responds less well to insulin, so blood sugar rises higher after breakfast.',
        'text-this-means': 'More sleep may help your body to handle sugar.',
        'text-can-do':
          'Aim for at least 7 hours. After a short night, choose a breakfast with protein and whole grains.',
      },
      'blood-fat': {
        'text-science-says':
          'Short nights make us hungrier, and over the years they go along with less healthy blood fats.',
        'text-this-means': 'More sleep may support your blood fat control.',
        'text-can-do': 'Aim for at least 7 hours. It helps to go to bed at the same time each night.',
      },
      'gut-health': {
        'text-science-says': 'Short or irregular sleep goes along with a less varied gut microbiome.',
        'text-can-do': 'Aim for at least 7 hours. It helps to go to bed at the same time each night.',
      },
    },
    missing: {
      'text-you-told-us':
        'We’re missing your average sleep time. Don’t worry, this doesn’t affect your scores. But it will help us give you more personalized advice.',
      'blood-sugar': {
        'text-science-says':
          'After a short night the body responds less well to insulin, so blood sugar rises higher after breakfast.',
        'text-this-means': 'Good sleep helps your body to handle sugar.',
        'text-can-do': 'Tell us how long you sleep. Most adults need at least 7 hours.',
      },
      'blood-fat': {
        'text-science-says':
          'Over the years, people who sleep long enough tend to have healthier blood fats.',
        'text-this-means': 'Good sleep supports a healthy blood fat control.',
        'text-can-do': 'Tell us how long you sleep. Most adults need at least 7 hours.',
      },
      'gut-health': {
        'text-science-says': 'People who sleep well and regularly tend to have a more varied gut microbiome.',
        'text-can-do': 'Tell us how long you sleep. Most adults need at least 7 hours.',
      },
    },
  },
  'gut-microbiome-health': {
    title: 'Microbiome health',
    'info-title': 'Your microbiome health',
    excellent: 'Excellent',
    good: 'Good',
    poor: 'Poor',
    bad: 'Bad',
    better: {
      'text-your-results-show':
        'Your KIV microbiome health score is {{score}} and your gut microbiome health is {{feedback}}.',
      'blood-sugar': microbiome.better,
      'blood-fat': microbiome.better,
    },
    worse: {
      'text-your-results-show':
        'Your KIV microbiome health score is {{score}}, which means your gut microbiome health is {{feedback}}.',
      'blood-sugar': microbiome.worse,
      'blood-fat': microbiome.worse,
    },
  },
  'diet-quality': {
    title: 'Diet quality',
    'info-title': 'Your diet quality',
    excellent: 'Excellent',
    good: 'Good',
    poor: 'Poor',
    bad: 'Bad',
    'text-your-results-show':
      "We've used your food questionnaire to calculate the quality of your diet when you first started KIV. Your Diet Score is <bold>{{score}}</bold>, which means your diet quality is <bold>{{feedback}}</bold>.",
    better: {
      'blood-sugar': {
        'text-this-means': 'What you usually eat helps to keep your blood sugar steady.',
        'text-can-do': 'Keep going, and let your food scores show you what suits you best.',
      },
      'blood-fat': {
        'text-this-means': 'What you usually eat helps fat to leave your blood in good time.',
        'text-can-do': 'Keep going, and let your food scores show you what suits you best.',
      },
      'gut-health': {
        'text-this-means': 'What you usually eat feeds the good bacteria in your gut.',
        'text-can-do': 'Keep going, and try a plant that is new to you each week.',
      },
    },
    worse: {
      'blood-sugar': {
        'text-this-means': 'Small changes to what you eat can make a real difference to your blood sugar.',
        'text-can-do':
          'Start with one meal a day: choose whole grains, beans or vegetables over white bread and sweets.',
      },
      'blood-fat': {
        'text-this-means': 'Small changes to what you eat can make a real difference to your blood fat.',
        'text-can-do':
          'Start with one meal a day: choose nuts, seeds, fish or olive oil over processed meat and pastries.',
      },
      'gut-health': {
        'text-this-means': 'Small changes to what you eat can make a real difference to your gut bacteria.',
        'text-can-do': 'Add one more plant to each meal. Beans, nuts, herbs and spices all count.',
      },
    },
    'no-data': {
      'blood-sugar': {
        'text-science-says': 'What we eat is what affects our blood sugar the most, and we can change it.',
        'text-can-do': 'Choose whole grains, beans and vegetables often, and sweet drinks rarely.',
      },
      'blood-fat': {
        'text-science-says': 'What we eat is what affects our blood fat the most, and we can change it.',
        'text-can-do': 'Choose nuts, seeds, fish and olive oil often, and processed meat rarely.',
      },
      'gut-health': {
        'text-science-says': 'Gut bacteria live on what we eat, above all on plants.',
        'text-can-do': 'Eat many different plants. Beans, nuts, herbs and spices all count.',
      },
    },
  },
  ethnicity: {
    title: 'Ethnicity',
    'info-title': 'Your ethnicity',
    'some-impact': 'Some impact',
    'american-indian-or-alaska-native': 'American Indian or Alaska Native',
    asian: 'Asian',
    'asian-or-asian-british': 'Asian or Asian British',
    'black-or-african-american': 'Black or African American',
    'black-or-black-british': 'Black or Black British',
    'middle-eastern': 'Middle Eastern',
    'native-hawaiian-or-other-pacific-islander': 'Native Hawaiian or other Pacific Islander',
    white: 'White',
    'prefer-not-to-say': 'Prefer not to say',
    other: 'Other',
    'text-you-told-us': 'Your ethnicity is <bold>{{ethnicity}}</bold>.',
    'blood-sugar': {
      'text-science-says-1':
        'Studies find type 2 diabetes more often among Black people than among white people. Living conditions and access to care are part of the reason.',
      'text-science-says-2':
        'Studies find type 2 diabetes less often among white people than in most other groups. It can still affect anyone.',
      'text-science-says-3':
        'Studies find type 2 diabetes more often among people of Asian heritage, and at a lower body weight.',
      'text-science-says-4':
        'How often people have high blood sugar differs between ethnic groups. Genes are only a part of the reason.',
      'text-this-means': ethnicityMeans,
    },
    'blood-fat': {
      'text-science-says-1': 'Studies find that Black people have lower blood fat levels on average.',
      'text-science-says-2': 'Studies find that blood fat levels of white people are about average.',
      'text-science-says-3':
        'Studies find that people of Asian heritage, above all South Asian, have higher blood fat levels on average.',
      'text-science-says-4':
        'Blood fat levels differ a little between ethnic groups. Genes are only a part of the reason.',
      'text-this-means': ethnicityMeans,
    },
  },
  genetics: {
    title: 'Genetics',
    'info-title': 'Your genetics',
    'blood-sugar': {
      'text-science-says':
        'Genes play a part in how our bodies handle sugar. Yet even identical twins respond differently to the same meal.',
      'text-this-means': 'You can’t change your genes, but they are not your destiny.',
    },
    'blood-fat': {
      'text-science-says':
        'Genes play a smaller part in how our bodies handle fat than in how they handle sugar.',
      'text-this-means': 'You can’t change your genes, but much of the rest is up to you.',
    },
  },
  'family-history-diabetes': {
    title: 'Family history',
    'info-title': 'Diabetes in your family',
    diabetes: 'Diabetes',
    'text-you-told-us': 'Somebody in your close family has or had <bold>diabetes</bold>.',
    'blood-sugar': {
      'text-science-says':
        'People whose parents, brothers or sisters have type 2 diabetes are more likely to have high blood sugar.',
      'text-can-do':
        'What you eat and how much you move can lower this risk a lot. Have your blood sugar checked regularly.',
    },
  },
  'family-history-heart': {
    title: 'Family history',
    'info-title': 'Heart disease in your family',
    'heart-disease': 'Heart disease',
    'text-you-told-us': 'Somebody in your close family has or had <bold>heart disease</bold>.',
    'blood-fat': {
      'text-science-says':
        'Heart disease runs in families, partly because relatives share genes for blood fats and partly because they share habits.',
      'text-can-do': 'Good food, movement and not smoking protect your heart. Tell your doctor about it too.',
    },
  },
  'menopause-status': {
    title: 'Menopause',
    'info-title': 'Your menopause status',
    pre: 'Premenopausal',
    post: 'Postmenopausal',
    peri: 'Perimenopausal',
    'dont-know': 'Not sure',
    'prefer-not-to-say': 'Prefer not to say',
    'text-you-told-us': 'Your menopause status is: <bold>{{menopauseStatus}}</bold>.',
    'blood-sugar': {
      'text-science-says-1':
        'In the years around the menopause hormones change, and blood sugar tends to rise higher after meals.',
      'text-science-says-2':
        'After the menopause, blood sugar tends to rise higher after meals than in the years before it.',
      'text-this-means': 'Your hormones may explain a small part of your result.',
      'text-can-do':
        'Good sleep, movement after meals and food that suits you help to keep your blood sugar steady.',
    },
    'blood-fat': {
      'text-science-says':
        'With the menopause hormones change, and the levels of fat in the blood tend to rise.',
      'text-this-means': 'Your hormones may explain a small part of your result.',
      'text-can-do': 'Regular movement and food that suits you help to keep your blood fat in check.',
    },
  },
  'pre-diabetes': { title: 'Pre-diabetes', 'info-title': 'Your pre-diabetes' },
  diabetes: {
    title: 'Diabetes',
    'info-title': 'Diabetes',
    'type-1': 'Type 1',
    'type-2': 'Type 2',
    gestational: 'Gestational',
    none: 'None',
    'dont-know': 'Not sure',
    'pre-diabetes': 'Pre-diabetes',
    'gestational-diabetes': {
      'text-you-told-us': 'You have or had <bold>gestational diabetes</bold>.',
      'blood-sugar': {
        'text-science-says':
          'Gestational diabetes usually ends after the birth, but it raises the risk of type 2 diabetes later on.',
        'text-this-means': 'Your blood sugar may rise higher after meals than that of others.',
        'text-can-do':
          'What you eat and how much you move can lower this risk. Have your blood sugar checked regularly.',
      },
      'blood-fat': {
        'text-science-says':
          'People who had gestational diabetes tend to have higher blood fat levels later on.',
        'text-can-do': 'Regular movement and food that suits you help to keep your blood fat in check.',
      },
    },
    'type-1-diabetes': {
      'text-you-told-us': 'You have <bold>type 1 diabetes</bold>.',
      'blood-sugar': {
        'text-this-means':
          'Your body makes little or no insulin of its own, so your result depends a lot on your treatment.',
        'text-can-do': 'Keep to your treatment, and talk to your care team before you change what you eat.',
      },
      'blood-fat': {
        'text-science-says': 'When type 1 diabetes is well treated, blood fat levels are often normal.',
        'text-can-do': 'Keep to your treatment, and talk to your care team before you change what you eat.',
      },
    },
    'type-2-diabetes': {
      'text-you-told-us': 'You have <bold>type 2 diabetes</bold>.',
      'blood-sugar': {
        'text-this-means':
          'Your body responds less well to insulin, so sugar stays in your blood for longer.',
        'text-can-do':
          'Food that suits you and movement can help a lot. Talk to your care team before you make big changes.',
      },
      'blood-fat': {
        'text-science-says': 'Type 2 diabetes often goes along with higher blood fat levels.',
        'text-can-do':
          'Food that suits you and movement can help with both. Talk to your care team before you make big changes.',
      },
    },
    'other-diabetes': {
      'text-you-told-us': 'You have <bold>pre-diabetes or another kind of diabetes</bold>, or may have it.',
      'blood-sugar': {
        'text-this-means': 'Your blood sugar may rise higher after meals than that of others.',
        'text-can-do':
          'What you eat and how much you move can make a big difference. Ask your doctor how to keep an eye on it.',
      },
      'blood-fat': {
        'text-science-says': 'High blood sugar often goes along with higher blood fat levels.',
        'text-can-do':
          'What you eat and how much you move can help with both. Ask your doctor how to keep an eye on it.',
      },
    },
  },
  bmi: {
    title: 'BMI',
    'info-title': 'Your BMI',
    'blood-sugar': {
      'text-science-says':
        'On average, people with a body mass index (BMI) of 25 or more have higher blood sugar after meals.',
      'text-this-means': 'BMI is a rough measure. It doesn’t tell muscle from fat, nor where the fat is.',
      'text-can-do':
        'Eat what suits you until you are full, and move often. Both help, whatever your weight.',
    },
    'blood-fat': {
      'text-science-says':
        'On average, people with a body mass index (BMI) of 25 or more have more fat in their blood after meals.',
      'text-this-means': 'BMI is a rough measure. It doesn’t tell muscle from fat, nor where the fat is.',
      'text-can-do':
        'Eat what suits you until you are full, and move often. Both help, whatever your weight.',
    },
    'gut-health': {
      'text-science-says':
        'Studies find some gut bacteria more often in people with a higher body mass index (BMI).',
      'text-this-means': 'Which comes first, the weight or the bacteria, is not known yet.',
      'text-can-do': 'Feed your good bacteria with many different plants, whatever your weight.',
    },
  },
  'activity-level': {
    title: 'Activity levels',
    'info-title': 'Your activity levels',
    optimal: {
      title: 'Optimal',
      'text-you-told-us': 'Your activity level is <bold>optimal</bold>. That’s great!',
      'blood-sugar': {
        'text-science-says': 'Muscles take sugar out of the blood, while we move and for hours afterwards.',
        'text-this-means': 'Your movement helps to keep your blood sugar steady.',
        'text-can-do': 'Keep it up. A short walk after a meal helps the most.',
      },
      'blood-fat': {
        'text-science-says': 'Muscles burn fat, and regular movement helps it to leave the blood sooner.',
        'text-this-means': 'Your movement helps to keep your blood fat in check.',
        'text-can-do': 'Keep it up, and choose something that you enjoy.',
      },
      'gut-health': {
        'text-science-says': 'Active people tend to have a more varied gut microbiome.',
        'text-this-means': 'Your movement does your gut good.',
        'text-can-do': 'Keep it up, outdoors whenever you can.',
      },
    },
    moderate: {
      title: 'Moderate',
      'text-you-told-us': 'Your activity level is <bold>moderate</bold>.',
      'blood-sugar': {
        'text-science-says': 'Muscles take sugar out of the blood, while we move and for hours afterwards.',
        'text-this-means': 'Your movement helps already, and a little more would help more.',
        'text-can-do': 'Take a short walk after your largest meal.',
      },
      'blood-fat': {
        'text-science-says': 'Muscles burn fat, and regular movement helps it to leave the blood sooner.',
        'text-this-means': 'Your movement helps already, and a little more would help more.',
        'text-can-do': 'Work towards 150 minutes a week. Brisk walking counts.',
      },
      'gut-health': {
        'text-science-says': 'Active people tend to have a more varied gut microbiome.',
        'text-this-means': 'Your movement helps already, and a little more would help more.',
        'text-can-do': 'Work towards 150 minutes a week, outdoors whenever you can.',
      },
    },
    low: {
      title: 'Low',
      'text-you-told-us': 'Your activity level is <bold>low</bold>.',
      'blood-sugar': {
        'text-science-says': 'Muscles take sugar out of the blood, while we move and for hours afterwards.',
        'text-this-means': 'More movement can help to keep your blood sugar steady.',
        'text-can-do': 'Start small: ten minutes of walking after a meal already help.',
      },
      'blood-fat': {
        'text-science-says': 'Muscles burn fat, and regular movement helps it to leave the blood sooner.',
        'text-this-means': 'More movement can help to keep your blood fat in check.',
        'text-can-do': 'Start small: get up every half hour, and take the stairs.',
      },
      'gut-health': {
        'text-science-says': 'Active people tend to have a more varied gut microbiome.',
        'text-this-means': 'More movement can do your gut good.',
        'text-can-do': 'Start small, with a daily walk outdoors.',
      },
    },
    missing: {
      'text-you-told-us':
        'We’re missing your activity level. Don’t worry, this doesn’t affect your scores. But it will help us give you more personalized advice.',
      'blood-sugar': {
        'text-science-says': 'Muscles take sugar out of the blood, while we move and for hours afterwards.',
        'text-this-means': 'Movement helps to keep blood sugar steady.',
        'text-can-do': 'Tell us how active you are, and take a short walk after meals.',
      },
      'blood-fat': {
        'text-science-says': 'Muscles burn fat, and regular movement helps it to leave the blood sooner.',
        'text-this-means': 'Movement helps to keep blood fat in check.',
        'text-can-do': 'Tell us how active you are, and work towards 150 minutes of movement a week.',
      },
      'gut-health': {
        'text-science-says': 'Active people tend to have a more varied gut microbiome.',
        'text-can-do': 'Tell us how active you are, and move outdoors whenever you can.',
      },
    },
  },
  'stress-level': {
    title: 'Stress levels',
    'info-title': 'Your stress levels',
    low: {
      title: 'Low',
      'text-you-told-us': 'Your stress level is <bold>low</bold>. That’s great!',
      'blood-sugar': {
        'text-science-says': 'When we are stressed, hormones tell the liver to release sugar into the blood.',
        'text-this-means': 'With little stress, your blood sugar has one reason less to rise.',
      },
      'blood-fat': {
        'text-science-says': 'Over a long time, stress goes along with less healthy blood fats.',
        'text-this-means': 'With little stress, your blood fat has one reason less to rise.',
      },
      'gut-health': {
        'text-science-says': 'Gut and brain talk to each other all the time, and stress can disturb the gut.',
        'text-this-means': 'With little stress, your gut can do its work in peace.',
      },
    },
    moderate: {
      title: 'Moderate',
      'text-you-told-us': 'Your stress level is <bold>moderate</bold>.',
      'blood-sugar': {
        'text-science-says': 'When we are stressed, hormones tell the liver to release sugar into the blood.',
        'text-this-means': 'Stress may raise your blood sugar at times.',
        'text-can-do':
          'Find out what calms you, such as a walk, music or slow breaths, and make time for it.',
      },
      'blood-fat': {
        'text-science-says': 'Over a long time, stress goes along with less healthy blood fats.',
        'text-this-means': 'Stress may affect your blood fat a little.',
        'text-can-do':
          'Find out what calms you, such as a walk, music or slow breaths, and make time for it.',
      },
      'gut-health': {
        'text-science-says': 'Gut and brain talk to each other all the time, and stress can disturb the gut.',
        'text-can-do': 'Take your time to eat, and find out what calms you.',
      },
    },
    high: {
      title: 'High',
      'text-you-told-us': 'Your stress level is <bold>high</bold>.',
      'blood-sugar': {
        'text-science-says': 'When we are stressed, hormones tell the liver to release sugar into the blood.',
        'text-this-means': 'Stress may raise your blood sugar, whatever you eat.',
        'text-can-do':
          'Small breaks through the day help. If the stress doesn’t let go, talk to somebody about it, or to your doctor.',
      },
      'blood-fat': {
        'text-science-says': 'Over a long time, stress goes along with less healthy blood fats.',
        'text-this-means': 'Less stress may help your blood fat control, and you.',
        'text-can-do':
          'Small breaks through the day help. If the stress doesn’t let go, talk to somebody about it, or to your doctor.',
      },
      'gut-health': {
        'text-science-says': 'Gut and brain talk to each other all the time, and stress can disturb the gut.',
        'text-can-do':
          'Small breaks through the day help. If the stress doesn’t let go, talk to somebody about it, or to your doctor.',
      },
    },
    missing: {
      'blood-sugar': {
        'text-science-says': 'When we are stressed, hormones tell the liver to release sugar into the blood.',
        'text-this-means': 'Stress can raise blood sugar, whatever we eat.',
        'text-can-do':
          'Find out what calms you, such as a walk, music or slow breaths, and make time for it.',
      },
      'blood-fat': {
        'text-science-says': 'Over a long time, stress goes along with less healthy blood fats.',
        'text-this-means': 'Less stress may help your blood fat control.',
        'text-can-do':
          'Find out what calms you, such as a walk, music or slow breaths, and make time for it.',
      },
      'gut-health': {
        'text-science-says': 'Gut and brain talk to each other all the time, and stress can disturb the gut.',
        'text-can-do': 'Take your time to eat, and find out what calms you.',
      },
    },
  },
  'smoking-status': {
    title: 'Smoking',
    'info-title': 'Your smoking status',
    never: {
      title: 'Never',
      'text-you-told-us': 'You have <bold>never smoked</bold>. That’s great!',
      'blood-sugar': {
        'text-science-says': 'Nicotine makes the body respond less well to insulin, so blood sugar rises.',
        'text-this-means': 'Your blood sugar is spared one reason to rise.',
      },
      'blood-fat': {
        'text-science-says': 'Smoking raises harmful blood fats and lowers the protective ones.',
        'text-this-means': 'Your blood fat is spared one reason to rise.',
      },
      'gut-health': {
        'text-science-says': 'Smoking changes which bacteria live in the gut.',
        'text-this-means': 'Your gut bacteria are spared the smoke.',
      },
    },
    'not-currently': {
      title: 'Not currently',
      'text-you-told-us': 'You <bold>don’t smoke any more</bold>. Well done!',
      'blood-sugar': {
        'text-science-says': 'After the last cigarette the body slowly learns to respond to insulin again.',
        'text-this-means': 'The longer you stay smoke-free, the better for your blood sugar.',
      },
      'blood-fat': {
        'text-science-says': 'Protective blood fats start to recover within weeks of the last cigarette.',
        'text-this-means': 'The longer you stay smoke-free, the better for your blood fat.',
      },
      'gut-health': {
        'text-science-says': 'The gut microbiome becomes more varied again after the last cigarette.',
        'text-this-means': 'The longer you stay smoke-free, the better for your gut.',
      },
    },
    currently: {
      title: 'Currently',
      'text-you-told-us': 'You <bold>currently smoke</bold>.',
      'blood-sugar': {
        'text-science-says': 'Nicotine makes the body respond less well to insulin, so blood sugar rises.',
        'text-this-means':
          'Smoking may raise your blood sugar. It is hard to stop, and with support it works more often: ask your doctor.',
      },
      'blood-fat': {
        'text-science-says': 'Smoking raises harmful blood fats and lowers the protective ones.',
        'text-this-means':
          'Smoking may raise your blood fat. It is hard to stop, and with support it works more often: ask your doctor.',
      },
      'gut-health': {
        'text-science-says': 'Smoking changes which bacteria live in the gut.',
        'text-this-means':
          'Your gut would profit from a stop. It is hard, and with support it works more often: ask your doctor.',
      },
    },
    missing: {
      'blood-sugar': {
        'text-science-says': 'Nicotine makes the body respond less well to insulin, so blood sugar rises.',
        'text-this-means': 'People who smoke tend to have higher blood sugar than people who don’t.',
      },
      'blood-fat': {
        'text-science-says': 'Smoking raises harmful blood fats and lowers the protective ones.',
        'text-this-means': 'People who smoke tend to have higher blood fat than people who don’t.',
      },
      'gut-health': {
        'text-science-says': 'Smoking changes which bacteria live in the gut.',
        'text-this-means': 'The gut microbiome of people who smoke tends to be less varied.',
      },
    },
  },
  medication: {
    title: 'Medication',
    'info-title': 'Your medication',
    medication: 'Medication',
    'blood-thinners': 'Blood thinners',
    diabetes: 'For diabetes',
    cholesterol: { statins: 'Statins', fibrates: 'Fibrates', other: 'For cholesterol' },
    'to-treat': '{{medication}} to treat {{issue}}',
    'text-you-told-us': 'You take <bold>{{summary}}</bold>.',
    'blood-fat': {
      'text-this-means':
        'Medication can change how much fat is in your blood. Your result shows how you do while you take it.',
      'text-can-do':
        'Keep taking it as agreed with your doctor. Food that suits you helps it along, and doesn’t replace it.',
    },
  },
  'blood-pressure': {
    title: 'Blood pressure',
    'info-title': 'Your blood pressure',
    normal: 'Normal',
    high: 'High',
    'text-you-told-us':
      'You were previously or are currently diagnosed with <bold>high blood pressure.</bold>',
    'blood-fat': {
      'text-science-says':
        'High blood pressure and high blood fat often occur together, and both strain the heart.',
      'text-can-do':
        'Eat less salt and more vegetables, move often, and have your blood pressure checked regularly.',
    },
  },
  'familial-hypercholesterolemia-or-hyperlipidemia': {
    title: 'FH or hyperlipidemia',
    'info-title': 'Familial hypercholesterolemia (FH) or hyperlipidemia',
    'blood-fat': {
      'text-you-told-us':
        'You have been diagnosed with <bold>familial hypercholesterolemia (FH) or hyperlipidemia.</bold>',
      'text-science-says':
        'FH is inherited and keeps cholesterol high from birth on. Hyperlipidemia means that there is too much fat in the blood.',
      'text-this-means': 'Your blood fat can be high even if you eat well.',
      'text-can-do':
        'Keep to your treatment. Food that suits you helps it along. With FH, your close relatives should be tested too.',
    },
  },
  'cardiovascular-disease': {
    title: 'Cardiovascular disease',
    'info-title': 'Your cardiovascular disease',
    none: 'None',
    multiple: 'Multiple',
    'heart-attack': 'Heart attack',
    stroke: 'Stroke',
    'peripheral-vascular-disease': 'Peripheral vascular disease',
    'coronary-heart-disease': 'Coronary heart disease',
    angina: 'Angina',
    'heart-murmur': 'Heart murmur',
    'atrial-fibrillation': 'Atrial fibrillation',
    'congestive-heart-failure': 'Congestive heart failure',
    'congenital-heart-disease': 'Congenital heart disease',
    'deep-vein-thrombosis': 'Deep vein thrombosis',
    'varicose-veins': 'Varicose veins',
    'pulmonary-embolism': 'Pulmonary embolism',
    'text-you-told-us': 'You have been diagnosed with <bold>{{type}}.</bold>',
    'blood-fat': {
      'text-this-means': 'For you it matters even more to keep your blood fat in check.',
      'text-can-do': 'Keep to your treatment, and talk to your doctor before you make big changes.',
    },
  },
  antibiotics: {
    title: 'Antibiotics',
    'info-title': 'Antibiotics',
    yes: 'Yes, recently',
    no: 'Not recently',
    'not-taken': { 'text-you-told-us': 'You have <bold>not</bold> taken antibiotics recently.' },
    'taken-recently': { 'text-you-told-us': 'You have <bold>taken antibiotics</bold> recently.' },
    'text-science-says':
      'Antibiotics fight the bacteria that make us ill, and harm some of the good ones in the gut.',
    'text-this-means': 'Most guts recover within weeks or months. Some bacteria take longer to come back.',
    'text-can-do':
      'Take antibiotics when your doctor prescribes them, and to the end. Afterwards, feed your gut with many plants.',
  },
  'delivery-method': {
    title: 'How you were born',
    'info-title': 'How you were born',
    caesarean: {
      title: 'Caesarean',
      'text-you-told-us': 'You were born by <bold>caesarean section</bold>.',
    },
    vaginally: { title: 'Vaginally', 'text-you-told-us': 'You were born <bold>vaginally</bold>.' },
    'text-science-says':
      'We get our first microbes at birth. Which ones they are depends on how we are born.',
    'text-this-means': 'The difference fades in the first years of life. For adults it matters little.',
  },
  'feeding-method': {
    title: 'How you were fed as a baby',
    'info-title': 'How you were fed as a baby',
    breastmilk: {
      title: 'Breastmilk',
      'text-you-told-us': 'As a baby you were fed <bold>breastmilk</bold>.',
    },
    formula: { title: 'Formula', 'text-you-told-us': 'As a baby you were fed <bold>formula</bold>.' },
    mixed: {
      title: 'Formula & breastmilk',
      'text-you-told-us': 'As a baby you were fed <bold>formula and breastmilk</bold>.',
    },
    'text-science-says': 'What babies drink decides which bacteria settle in their gut first.',
    'text-this-means':
      'The difference fades once a child eats with the family. For adults it matters little.',
  },
  'gut-conditions': {
    title: 'Gut conditions',
    'info-title': 'Gut conditions',
    'some-impact': 'Some impact',
    'abdominal-bloating-and-distension': 'Abdominal bloating and distension',
    'acid-reflux': 'Acid reflux',
    'celiac-disease': 'Celiac disease',
    'chronic-constipation': 'Chronic constipation',
    'chronic-diarrhea': 'Chronic diarrhea',
    'chronic-liver-disease-or-chirrhosis': 'Chronic liver disease or cirrhosis',
    'chrons-disease': "Crohn's disease",
    'diverticulitis-or-diverticulosis': 'Diverticulitis or diverticulosis',
    'food-intolerance': 'Food intolerance',
    'gastric-duodenal-ulcer': 'Gastric/duodenal ulcer',
    'irritable-bowel-syndrome': 'Irritable bowel syndrome',
    'ulcerative-colitis': 'Ulcerative colitis',
    other: 'Other',
    'prefer-not-to-say': 'Prefer not to say',
    'you-told-us': 'You are currently or have previously been diagnosed with <bold>{{gutConditions}}.</bold>',
    'text-science-says':
      'Many gut conditions go along with a different mix of gut bacteria. Which causes which is often not known.',
    'text-this-means': 'A gut condition may explain a part of your result.',
    'text-can-do':
      'Add new plants slowly and in small amounts. Keep to what your doctor or dietitian has told you to avoid.',
  },
  'people-interact': {
    title: 'People you interact with',
    'info-title': 'Who you interact with',
    'text-science-says': 'People who live together or meet often share some of their gut bacteria.',
    'text-this-means': 'The people around you leave their mark on your gut microbiome.',
  },
  'pet-owner': {
    title: 'Pet owner',
    'info-title': 'If you live with a pet',
    current: {
      title: 'Currently',
      'text-you-told-us': 'You <bold>live with a cat or dog</bold>.',
      'text-this-means': 'Your pet may add a few kinds of bacteria to your gut microbiome.',
    },
    former: { title: 'Former', 'text-you-told-us': 'You <bold>used to live with a cat or dog</bold>.' },
    never: { title: 'Never', 'text-you-told-us': 'You have <bold>never lived with a cat or dog</bold>.' },
    'text-science-says': 'Pets bring microbes from outside into the home, and some of them reach our gut.',
  },
  'where-you-live': {
    title: 'Where you live',
    'info-title': 'Where you live',
    urban: { title: 'Urban', 'text-you-told-us': 'You live in an <bold>urban area</bold>.' },
    suburbs: { title: 'Semi-urban', 'text-you-told-us': 'You live in a <bold>semi-urban area</bold>.' },
    rural: { title: 'Countryside', 'text-you-told-us': 'You live in the <bold>countryside</bold>.' },
    'text-science-says':
      'Soil, plants and animals are full of microbes. People in the countryside meet more of them.',
    'text-this-means': 'Where you live can affect how varied your gut microbiome is.',
    'text-can-do': 'Spend time in nature: a park, a wood or a garden all bring you new microbes.',
  },
  'eating-window': { title: 'Eating window', 'info-title': 'Your eating window' },
} as const;
