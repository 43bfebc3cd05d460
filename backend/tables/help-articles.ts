/** An article of the help centre. The app opens it by its number. */
export interface HelpArticle {
  title: string;
  /** Path of a picture without its extension, such as "food/salad" or "assets/tasks/fast". */
  picture: string;
  paragraphs: readonly string[];
  /** Shown as a numbered list. */
  steps?: readonly string[];
  /**
   * If true, the article begins with a safety warning. Needed for fasts, test meals and advice to eat less.
   */
  isAboutFasting?: true;
  /** Members who see the article in the help centre. Default: only members with tests. */
  readers?: 'free members' | 'everyone';
}

const sensorExtra =
  'Your sensor goes on first, the day before: it needs some hours until it reads well. Once it’s on, the test can’t be moved any more.';
const usualDietArticle = {
  title: 'After your tests: eat as usual, and log it',
  picture: 'food/salad',
  paragraphs: [
    'Once your last fast is over, eat and drink as you always do, and log all of it: meals, snacks, drinks, also the biscuit in between. We compare it with what your body needs, so an ordinary week tells us more than a perfect one.',
    'A photo is the quickest way. Check the amounts before you save, and log a meal when you eat it rather than in the evening.',
  ],
};
const testDay = [
  'Your diary lists today’s tasks in their order. A task that counts from an earlier one gets its time as soon as you’ve logged that.',
];
const testDaySteps = [
  'Stay fasted from last night on. Water is fine, so are black coffee and tea without sugar or milk.',
  'Eat your test breakfast, all of it, and log it with the time at which you began.',
  'Fast again until your test lunch. The diary counts the hours for you. Walk if you like, but don’t do sport.',
  'Eat your test lunch, log it, and fast once more for as long as the diary says.',
  'When that fast is over, take your blood test. Then eat as usual.',
  'Take your stool sample when you next can, today or tomorrow.',
  'Send off each sample on its day, or on the next working day. They keep for a short time only.',
];
const overviewArticle = {
  title: 'Your tests at a glance',
  picture: 'assets/tasks/choose-date',
  paragraphs: [
    'The tests take two weeks, and most of the work lies in one day. You choose it in the app, and can move it until it comes.',
    'Choose a day on which you’re at home, needn’t do sport and can post your samples.',
  ],
  steps: [
    'Before: fill in what we ask about your health. If your test meals are muffins, freeze them.',
    'The day before: drink enough, move the muffins to the fridge, and fast from the evening on.',
    'The test day: two test meals, each with a fast after it, then a blood test. A stool sample can wait until the next day.',
    'After it: eat as usual and log all of it. Your results follow once the lab has your samples.',
  ],
  isAboutFasting: true,
} as const;
const prepareArticle = {
  title: 'Prepare for your test day',
  picture: 'assets/tasks/prepare-test-day',
  paragraphs: ['A quarter of an hour tonight makes tomorrow easy.'],
  steps: [
    'If your test meals are muffins, move them from the freezer to the fridge.',
    'Drink two or three glasses of water more than usual, unless your doctor has told you to drink little.',
    'Lay out what you need tomorrow: the test meals, the blood test, its return box, a pen.',
    'Have dinner early, ten hours before your test breakfast. From then on, only water, black coffee or plain tea; before a research blood test, only water.',
  ],
  isAboutFasting: true,
} as const;
const testDayArticle = {
  title: 'Your test day, step by step',
  picture: 'food/muffin',
  paragraphs: testDay,
  steps: testDaySteps,
  isAboutFasting: true,
} as const;

export const helpArticles: Readonly<Record<string, HelpArticle>> = {
  1000001: {
    title: 'How to read your blood sugar curve',
    picture: 'food/bread',
    paragraphs: [
      'The line shows your blood sugar (glucose). It rises after you eat and comes back down, mostly within two or three hours. A gentle hill is what you want to see. A steep one that falls below where it began can leave you tired and hungry.',
      'One curve says little. Sleep, stress and sport change it, so look at the same meal on several days. A sudden dip at night often only means that you lay on the sensor.',
      'The readings are for information. They are no diagnosis: if they worry you, show them to your doctor. With diabetes, keep to the meter that you have.',
    ],
  },
  1000002: {
    readers: 'everyone',
    title: 'What a score means, and how sure it is',
    picture: 'food/apple',
    paragraphs: [
      'Scores run from 0 to 100: the higher, the better. A low score isn’t a ban: what you eat with it, and how often, matters more. To improve a meal’s score, add more plants.',
      'Every score is an estimate. It rests on what the food does to most people. If you take our tests, your results add how your own body answers, and your scores change.',
      'For some foods we know exactly what is in them, for others only what is usual. The less we know, the wider the range in which the true score may lie.',
    ],
  },
  1000003: {
    title: 'What the blood sugar score says',
    picture: 'food/oats',
    paragraphs: [
      'It tells how a usual portion of the food moves your blood sugar: the higher the score, the gentler the rise. Fibre makes it gentler, sugar and white flour steeper.',
      'What you eat with it counts too, so look at the score of the meal as well as at that of a single food.',
    ],
  },
  1000004: {
    title: 'What the blood fat score says',
    picture: 'food/olive-oil',
    paragraphs: [
      'After a meal, fat travels in your blood for hours. The score tells how much a usual portion of the food adds to it, and of which kind. Nuts, olive oil and oily fish do well, fatty meat and pastries less so.',
    ],
  },
  1000005: {
    title: 'What the gut health score says',
    picture: 'food/yoghurt',
    paragraphs: [
      'It tells whether a food feeds the bacteria that are linked to good health. Many different plants do that best. After your gut test it also knows which bacteria live with you.',
    ],
  },
  1000006: testDayArticle,
  1000007: testDayArticle,
  1000008: {
    title: 'How to log, edit, copy or delete a meal',
    picture: 'food/porridge',
    paragraphs: [
      'To log a meal, press the plus in your diary. Take a photo, search for what was in it, scan its barcode, or describe it in your own words. For a meal of another day, choose that day at the top of your diary first.',
      'To edit a meal, open it. Press a food to change its amount or its unit. If the time or the day is wrong, press the time, then “Edit meal timing”. Then press “Update Lunch”, or whichever meal it is.',
      'To delete a meal, swipe it to the left, and press the bin.',
      'To copy a meal, press the plus, and choose it under “Recent meals”. The button beside that title switches between breakfasts, lunches and so on.',
      'Below the meals of each day stands how many calories they had.',
    ],
  },
  1000009: usualDietArticle,
  1000010: {
    ...usualDietArticle,
    paragraphs: [
      ...usualDietArticle.paragraphs,
      'Keep your sensor on. Each logged meal then has a curve to go with it.',
    ],
  },
  1000011: {
    readers: 'everyone',
    title: 'How to add a food that we don’t know yet',
    picture: 'food/crisps',
    paragraphs: ['Four photos of its pack are enough. Most foods have their score after a few days.'],
    steps: [
      'Photograph the barcode, with every bar in view.',
      'Photograph the table of nutrition.',
      'Photograph the list of ingredients, flat and in good light.',
      'Photograph the front of the pack, with the name on it.',
    ],
  },
  1000012: {
    title: 'Your test day, with the research blood test',
    picture: 'assets/tasks/research-blood-test',
    paragraphs: [
      ...testDay,
      'If you’d rather not take the blood test, leave it out, and write to support@kiv.test: we’ll tell you what that means for you.',
    ],
    steps: [
      'Take the research blood test before you eat or drink anything but water.',
      ...testDaySteps.slice(1),
    ],
    isAboutFasting: true,
  },
  1000013: {
    title: 'Why we ask about blue poo',
    picture: 'assets/tasks/log-gut-transit',
    paragraphs: [
      'The blue dye in the test lunch is a food colouring. It shows how long food takes through your gut: for most people one to three days.',
      'Look each time you go. Blue, green or bluish brown all count, and the first time is the one to log. Many people never see it, and that’s fine.',
      'Blood, black stools or pain have nothing to do with the dye. Talk to your doctor about them.',
    ],
  },
  1000014: {
    title: 'Fat in your blood after a meal',
    picture: 'food/olive-oil',
    paragraphs: [
      'A rich meal can be followed in your blood for six hours and more. The next one comes on top. After a rich lunch, a dinner of vegetables, beans or fish gives your body time to clear it.',
    ],
    isAboutFasting: true,
  },
  1000015: overviewArticle,
  1000016: { ...overviewArticle, paragraphs: [...overviewArticle.paragraphs, sensorExtra] },
  1000017: prepareArticle,
  1000018: { ...prepareArticle, paragraphs: [...prepareArticle.paragraphs, sensorExtra] },
  1000019: testDayArticle,
  1000020: {
    ...testDayArticle,
    paragraphs: [...testDay, 'Have your phone near you all day, so that no reading of your sensor is lost.'],
  },
  1000021: {
    title: 'Experiment with your blood sugar',
    picture: 'food/banana',
    paragraphs: [
      'Your tests are done, and your sensor still runs. Use it: eat the same meal on two days, change one thing, and compare the two curves.',
      'Good things to change: the order in which you eat, a walk afterwards, or something with protein beside it. Your home tab has ideas.',
    ],
    isAboutFasting: true,
  },
  1000022: {
    title: 'The research blood test',
    picture: 'assets/tasks/research-blood-test',
    paragraphs: [
      'It is a small sample for our research, taken at home before your first meal. Your other tests count without it, too.',
    ],
    steps: [
      'Have nothing but water for ten hours.',
      'Collect your blood as the leaflet in the box shows.',
      'Scan the tube in the app: its barcode links the sample to you.',
      'Post it the same day.',
    ],
    isAboutFasting: true,
  },
  1000023: {
    title: 'When you eat, and when you don’t',
    picture: 'food/tea',
    paragraphs: [
      'Your eating window runs from your first to your last logged meal of a day. Many people sleep better, and are less hungry, when the night leaves some twelve hours without food.',
    ],
    isAboutFasting: true,
  },
  1000024: {
    title: 'How your diet score comes about',
    picture: 'food/salad',
    paragraphs: [
      'It looks at what you logged in a week: fibre, plants, fats, protein, and how much was highly processed. A day with one logged meal tells little, so the score gets better the more you log.',
    ],
  },
  2000101: {
    readers: 'everyone',
    title: 'How fibre feeds your gut',
    picture: 'food/oats',
    paragraphs: [
      'You can’t digest fibre, but the bacteria in your gut live on it. In return they make substances that your gut wall needs. Beans, oats, whole grains, berries and nuts bring most.',
      'Aim for 30 grams a day. Add it step by step and drink enough, or it may bloat you. With a bowel disease, ask your doctor first.',
    ],
  },
  2000102: {
    readers: 'everyone',
    title: 'What counts as a plant?',
    picture: 'food/mixed-nuts',
    paragraphs: [
      'Vegetables, fruit, beans, whole grains, nuts, seeds, herbs and spices all count, fresh, frozen or tinned. Each counts once a week, whatever its colour. Juice and white flour don’t. A whole dish, such as “Vegetable curry”, doesn’t either: for its plants to count, add what was in it one by one.',
      'Aim for 30 different ones a week.',
    ],
  },
  2000103: {
    readers: 'everyone',
    title: 'How to spot ultra-processed food',
    picture: 'food/biscuit',
    paragraphs: [
      'Read the ingredients. If many of them could never stand in your kitchen, such as flavourings, emulsifiers or modified starch, it’s ultra-processed (UPF). Tinned beans and frozen peas are not.',
    ],
  },
  2000104: {
    readers: 'everyone',
    title: 'Good fats and less good ones',
    picture: 'food/avocado',
    paragraphs: [
      'Fats that are liquid in your kitchen mostly do your heart good: olive and rapeseed oil, and what is in nuts and oily fish. Butter, cream and fatty meat hold more of the others. You needn’t give them up, but let them be the smaller part.',
    ],
  },
  2000105: {
    readers: 'everyone',
    title: 'How much protein do you need?',
    picture: 'food/egg',
    paragraphs: [
      'Most adults do well with about 0.8 grams a day for each kilo that they weigh, older people with somewhat more. Spread over the day it keeps you full the longest. With a kidney disease, ask your doctor first.',
    ],
  },
  2000106: {
    title: 'Late meals and your sleep',
    picture: 'food/tea',
    paragraphs: [
      'At night your body tidies up. A late snack keeps it busy with digesting. Try to have dinner a little earlier, and see how you sleep.',
    ],
    isAboutFasting: true,
  },
  2000201: {
    title: 'The experiment library',
    picture: 'food/banana',
    paragraphs: ['Each of these takes two meals and your sensor. Choose the one that you’re curious about.'],
    steps: [
      'Bread alone, and the same bread with egg or hummus.',
      'Starch first, and the same plate with the vegetables first.',
      'Lunch and a rest, and the same lunch and a walk of ten minutes.',
      'Whole fruit, and the same fruit blended.',
    ],
    isAboutFasting: true,
  },
  2000202: {
    title: 'Prepare for your experiments',
    picture: 'food/bread',
    paragraphs: [
      'Choose two mornings that are alike: slept well, no sport before. Eat the first meal, wait two hours, and look at the curve. On the other day, change one thing only. If you feel shaky, eat: the curve can wait.',
    ],
    isAboutFasting: true,
  },
  2000203: {
    title: 'How to freeze your muffins',
    picture: 'food/muffin',
    paragraphs: ['In the freezer they stay fresh until your test day, even if you move it.'],
    steps: [
      'Put both packs in the freezer as soon as your kit is there.',
      'Leave them closed: you’ll scan their barcodes when you eat.',
      'Take them out on the day before your test. Your diary reminds you.',
    ],
  },
  2000204: {
    title: 'How to defrost your muffins',
    picture: 'food/muffin',
    paragraphs: ['Tomorrow you’ll eat one pack for breakfast, and the other for lunch.'],
    steps: [
      'Move both packs from the freezer to the fridge, and leave them closed.',
      'Did you forget? Two hours on the kitchen table do as well.',
      'Have you thawed them before, and then moved your test? Don’t eat them: write to support@kiv.test for new ones.',
    ],
    isAboutFasting: true,
  },
  3000001: {
    title: 'Your kit, and the barcode in its box',
    picture: 'assets/tasks/choose-date',
    paragraphs: [
      'The app tells you when your kit is on its way, and the number of the parcel. Once it has arrived, scan the barcode inside the lid of the box: then you can choose your test day.',
      'If the barcode can’t be read, clean the lens, look for more light, or type the number below it.',
    ],
  },
  3000002: {
    title: 'Your samples at the lab, and when your results are ready',
    picture: 'food/tomato',
    paragraphs: [
      'Your blood and gut results take some weeks from the day on which the lab has your samples. Your profile shows how far they are, and which of them is missing. We write to you when there is something to see.',
    ],
  },
  3000003: {
    title: 'A sensor that fell off, hurts or doesn’t read',
    picture: 'assets/tasks/check-sensor',
    paragraphs: [
      'In its first hours a sensor often reads nothing. Later, hold the top of your phone to it for a few seconds, without a thick case.',
      'If the sensor hurts, or your skin bleeds or itches, take the sensor off, and write to support@kiv.test.',
      'See a doctor today if the skin there is hot, swollen or very painful, or if pus comes out of it. It may be infected. Also see a doctor today if a piece of the sensor is stuck in your arm.',
      'A sensor that fell off can’t be used again. Keep it, and write to support@kiv.test: what it has measured until then still counts.',
    ],
  },
  3000004: {
    title: 'Your membership and payments',
    picture: 'food/green-tea',
    paragraphs: [
      'Under Settings, “Membership” shows what you have, what it will cost, and when it renews by itself. “Payments” shows what you’ve paid and what is due.',
      'To cancel your subscription, open “Membership”. What you’ve paid for stays open until its end.',
      'To renew a membership that has ended, write to support@kiv.test, and say which one you’d like: 4 months or 12 months.',
      'To cancel a free trial, for a refund, or if a payment went wrong, write to support@kiv.test.',
    ],
  },
  3000005: {
    readers: 'free members',
    title: 'How to log a meal',
    picture: 'food/salad',
    paragraphs: [
      'Take a photo of your meal or drink from above, in good light, and let nothing hide beneath something else. To scan the barcode of a pack, hold it in front of the same camera.',
      'Check what was found before you log it, as a meal can’t be changed or deleted afterwards. Sauces, oil and sugar can’t be seen. If the photo shows the wrong food, search for what was in your meal.',
      'A meal counts for the day on which you log it, also with an older photo.',
      'To see older meals and their calories, press “Meals today” on your home tab, and go back from day to day.',
    ],
  },
  3000006: {
    readers: 'everyone',
    title: 'Your data, and how to delete it',
    picture: 'food/lemon',
    paragraphs: [
      'What you log and what we measure belongs to you. A free account is deleted in the app, under “Account” in your profile; with a membership, write to support@kiv.test. Your meals, photos and results go with it, and can’t be brought back.',
      'We don’t sell your data. The lab that gets your samples sees a number, not who you are. Research gets your data only if you agreed to it, and without your name.',
      'To download your data, write to support@kiv.test.',
    ],
  },
  3000007: {
    title: 'Ill, pregnant or on medicine: who shouldn’t fast or take the tests',
    picture: 'assets/tasks/fast',
    paragraphs: [
      'Don’t take the tests if you are pregnant, breastfeeding or underweight, or have or had an eating disorder. Leave out the test muffins and cookies if you’re coeliac, vegan, or allergic to wheat, milk or egg.',
      'If you have diabetes or another illness, or take medicine, ask your doctor before you begin. Never skip or change your insulin or another medicine because of a test, a score or your sensor, unless your doctor tells you to. If it has to be taken with food, eat, and leave the test out.',
      'If you feel shaky, dizzy or faint, your blood sugar may be too low (a hypo). Get medical help if something sweet doesn’t end it within 15 minutes.',
      'You can’t take the tests, or some of them? Write to support@kiv.test.',
    ],
    isAboutFasting: true,
  },
  3000008: {
    title: 'If you forgot or missed a test',
    picture: 'assets/tasks/prepare-blood-test',
    paragraphs: [
      'If you only forgot to log it, go back to that day in your diary, and log it there with its true time.',
      'If you posted a sample late, and its task is no longer on today’s list, you find it in your diary 13 days after your test day.',
      'If your test day is over, don’t fast, eat the test meals or take blood for it now: write to support@kiv.test to discuss whether you need another test day or new test meals.',
    ],
    isAboutFasting: true,
  },
  3000009: {
    readers: 'free members',
    title: 'Your streak, and how to save it',
    picture: 'food/apple',
    paragraphs: [
      'Every day on which you log a meal is a mindful day, and counts. Your streak grows with the first meal of the day.',
      'If you missed a day, log a meal on the next one: it makes up for the day before. That works once a week.',
    ],
  },
  3000010: {
    readers: 'free members',
    title: 'Beans, levels and avocados',
    picture: 'food/avocado',
    paragraphs: [
      'Each meal that you log brings beans, and more of them when it scores well. As soon as you have enough, your home tab offers you the next level.',
      'Up to level 5, each new level adds something that brings beans too: fibre, high-quality fats, healthy protein, and different plants.',
      'Every third day of a streak brings an avocado. With avocados you can open chapters in Mastery before their time.',
    ],
  },
  3000011: {
    readers: 'free members',
    title: 'How your Recharge Score comes about',
    picture: 'food/salad',
    paragraphs: [
      'Each morning it looks at all that you logged the day before, so it needs at least one meal. What you eat much of counts more than a spoonful of something.',
      'Your sleep and your steps stand beside it, if you connect them in your profile. They don’t change the score.',
    ],
  },
  3000012: {
    title: 'Your retest, in four days',
    picture: 'assets/tasks/choose-date',
    paragraphs: [
      'Scan the barcode on your retest kit, then choose four days in a row on which you’re at home and eat as you usually do. After antibiotics, wait for three months.',
      'To move your retest, open your settings, and press “Change retest start date”. You can do so until you have taken a sample, also if you missed it.',
      'The gut results of your retest come some weeks after the lab has your stool sample. The blood that you take for it is for our research: there are no new blood results to wait for.',
    ],
    steps: [
      'On the first three days, log all that you eat and drink. Begin with the questions about your health and your diet.',
      'If your kit has a blood test, fast on the third night, for ten hours, and take your blood before breakfast.',
      'On the fourth day, take your samples and send them off. If you can’t go that day, take your stool sample on the next.',
    ],
    isAboutFasting: true,
  },
  3000013: {
    title: 'How to return or post your samples',
    picture: 'assets/tasks/return-blood-samples',
    paragraphs: [
      'Each sample, of stool or blood, has a return box of its own, and the postage is paid. Send it on the day on which you took it, or on the next working day. Its label names who carries it. In Britain that is Royal Mail: any post box will do that your return box fits into.',
      'If you lost a return box or its label, write to support@kiv.test.',
    ],
  },
  3000014: {
    title: 'How to change your test day',
    picture: 'assets/tasks/choose-date',
    paragraphs: [
      'To move your test, open the task in your diary with which you chose its day. You can do so until your sensor is on, or the day is over. If you move it on the day itself, eat as usual.',
      'If you are ill on the day, don’t fast: get well first, and write to support@kiv.test for another test day.',
    ],
    isAboutFasting: true,
  },
  3000015: {
    title: 'Recipes, your meal plan and its shopping list',
    picture: 'food/tomato',
    paragraphs: [
      'The Food tab leads to your plan. Press the plus beside a meal to add recipes to it. The shopping list holds what they need, for as many servings as you plan.',
      'To find a recipe, press the search in the Food tab. Filter what it finds by diet, time or meal. A vegan or vegetarian recipe may still hold gluten, nuts or whatever else you’re allergic to, so check its ingredients.',
      'To add your own recipe, open “My recipes” in the Food tab, and press “Create recipe”. For one from the web or from a book, press “Import recipe”. If it doesn’t import, paste its ingredients.',
      'To share a recipe, open it, and press the sign beside the heart.',
    ],
  },
  3000016: {
    readers: 'everyone',
    title: 'Your name, country, email address and password',
    picture: 'food/apple',
    paragraphs: [
      'To change your password, or if you forgot it, log out, and press “Forgot password?” where you log in by email. We’ll send you a link to choose a new one.',
      'To change your first name, press “Edit profile” in the profile of the free app. With a membership, write to support@kiv.test.',
      'To change your country or postal address, write to support@kiv.test; for your email address, write from the old one.',
    ],
  },
  3000017: {
    title: 'Clubs, posts and your Community Group',
    picture: 'food/broccoli',
    paragraphs: [
      'Your Community Group is a chat with a coach and other new members, for six weeks. If you’re in one, open it at the top of your home tab to write a message.',
      'To join a club, open it and press “Join the club”; to post in it, press the plus. To leave it, press the three dots at its top, then “Leave”.',
      'To edit or delete your own post or comment, press the pencil beside it.',
      'To report what somebody else has posted, press the three dots beside it, then “Report post”. We’ll look at it, and remove what breaks our guidelines.',
      'To turn off notifications about answers to your posts, press the bell in the Community tab; for those of your Community Group, open it and press the three dots at its top.',
    ],
  },
  3000018: {
    title: 'How to take your stool sample',
    picture: 'assets/tasks/stool-sample',
    paragraphs: [
      'Take it on your test day, or when you next can. Lay the sheet over the toilet, fill the little spoon once, put it back into the tube, close it tightly, and shake it for 30 seconds. Its task in your diary shows each step. If the task is no longer there, write to support@kiv.test.',
    ],
  },
  3000019: {
    title: 'How to wear your sensor, and take it off',
    picture: 'assets/tasks/apply-sensor',
    paragraphs: [
      'Don’t wear it if your skin reacts to plasters. Ask your doctor first if you’re pregnant, on dialysis, bleed easily or have a pacemaker. Before an X-ray, a CT or an MRI scan, take it off.',
      'Put the sensor on the back of your upper arm, on the side that you don’t sleep on, away from scars and moles. Its task in your diary shows each step.',
      'You wear it for two weeks, day and night. You can shower, swim and do sport with it, but leave out sport while you fast. The leaflet in its box says how long and how deep you may swim or have a bath.',
      'To take the sensor off, remove the plaster that covers it, then lift its edge and peel it off slowly. Baby oil or warm water helps. A pharmacy can tell you where to throw it away.',
    ],
  },
  3000020: {
    title: 'What to eat and drink during a fast',
    picture: 'assets/tasks/fast',
    paragraphs: [
      'Eat nothing, and drink only water, black coffee, or black or herbal tea, without sugar, sweetener or milk. Before a research blood sample, drink only water.',
      'Your first fast begins ten hours before your first test meal, the others with the first bite of each. Your diary says how long they last. After the last one, eat as usual.',
      'If you were hungry and ate something, log it with its time, and write to support@kiv.test: your results may be less exact.',
      'Drink no alcohol on the day before your test, nor on your test day until the last fast is over. If you did, write to support@kiv.test before you begin.',
    ],
    isAboutFasting: true,
  },
  3000021: {
    title: 'Programmes, lessons and check-ins',
    picture: 'food/strawberries',
    paragraphs: [
      'Your lessons are on your home tab, under “My lessons” or “Up next”.',
      'A programme turns your results into habits, with short lessons and small challenges. Once you have your results, your home tab invites you to the first one: press “Start now”.',
      'You needn’t stop a programme: it waits until you go on. If you can’t do one of its challenges, open it, press the three dots, then “I can’t do this challenge”.',
      'In a check-in, you look back at your last week with a coach, and plan the next one. Your coach sends you the link in your Community Group. If you missed one, wait for the next week.',
    ],
  },
  3000022: {
    readers: 'everyone',
    title: 'Notifications, log-out, and when something doesn’t work',
    picture: 'food/lemon',
    paragraphs: [
      'To turn notifications on or off, press “Notifications” in your settings, or in the free app under “You”. “Log out” stands there, too.',
      'If the app is slow or blank, or has crashed, close it, and open it again. If that doesn’t help, write to support@kiv.test.',
      'If the camera is black, allow it under “Camera” in your settings, or in the free app under “You”, and close other apps that need it.',
      'You can use the app on a new phone, or on two phones: log in as you did on the first one.',
    ],
  },
  3000023: {
    readers: 'free members',
    title: 'What is free, and how lessons and chapters open',
    picture: 'food/kiwi',
    paragraphs: [
      'The app costs nothing. You only pay if you’d like a membership.',
      'The lessons are under “Mastery”. Open a chapter, and press the lesson that is next: a few pages to read, and a question.',
      'To unlock a chapter, wait until it opens by itself, or press it and pay with avocados.',
      'The tests belong to a membership. To hear how to get them, and what they cost, write to support@kiv.test. If you have bought them, press “Bought a test kit?” under “You”.',
    ],
  },
  3000024: {
    title: 'How to take your blood sample',
    picture: 'assets/tasks/prepare-blood-test',
    paragraphs: [
      'Ask your doctor first if you bleed easily, take a blood thinner, or have high blood pressure, high cholesterol or another illness.',
      'For a finger prick, wash your hands with warm water, and press the lancet on the side of your fingertip. If it hurts too much, leave the test out, and write to support@kiv.test.',
      'If you can’t get enough blood, warm your hand or your arm. Is it still too little? Keep the sample, and write to support@kiv.test.',
      'If it goes on bleeding, press a clean pad on it. If it doesn’t stop, get medical help.',
      'Put a used needle or lancet in a sharps bin, never in the household waste or the return box. A pharmacy can tell you where to get one, and where it goes.',
    ],
    isAboutFasting: true,
  },
  3000025: {
    title: 'Your test muffins and cookies',
    picture: 'food/muffin',
    paragraphs: [
      'They hold wheat (so also gluten), milk, egg and a lot of sugar. All ingredients stand on the pack.',
      'Store the muffins in the freezer until the day before your test. If they are mouldy, don’t eat them. Write to support@kiv.test for new ones, also if you lost yours, or ate them on the wrong day.',
      'You can eat them cold, but the muffins taste better warm: take off their cups, and microwave them for 20 to 30 seconds.',
      'Eat the whole pack. If you didn’t finish it, say so when you log it.',
      'If you feel sick or have vomited after them, stop the test, and write to support@kiv.test. Talk to your doctor if it doesn’t pass.',
    ],
    isAboutFasting: true,
  },
};
