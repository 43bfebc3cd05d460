/*
 * Turns a hand-written table of short lessons into a lookup from a lesson's exact title to its
 * text and, for quiz questions, its answer. The table is one template string with a row per line;
 * it is cut into rows, then each row into title, text and answer. This happens once, while the
 * module loads, and importers share the resulting map. The imported sentence is pasted into the
 * rows that suggest different times for eating, so it must already have its value at that point,
 * and it must stay on one line without either separator, or those rows would be cut in the wrong
 * place.
 */
import { KEEP_MEALTIMES } from './diet-measures.ts';

/** Texts of the timeline’s lessons and of the experiments: title | text. In a quiz, the answer follows "»". */
const TABLE = `
Defrost your first muffins | Read the ingredients on the pack first: the muffins contain wheat, milk and egg. If there’s anything in them you can’t eat, leave them frozen, and write to support@kiv.test. If you can eat everything in them, move the pack from the freezer to the fridge tonight.
Welcome to KIV 101 | These first lessons go with your test. In a few minutes a day, you’ll learn what we measure, why it matters, and how to get the most out of it.
Welcome to KIV 102 | Time for a closer look at your blood sugar, the fat in your blood, and what a single meal does to both.
Welcome to KIV 103 | While your sample is at the lab, meet the bacteria in your gut. You’ll learn what they live on, and how to look after them.
Welcome to KIV 201 | Your results are in, so let’s put them to work. This course shows you how to read your scores and use them at mealtimes.
Welcome to KIV 202 | You know your scores. Now turn them into habits, with meals that fill you up, a plan for busy days, and less packaged food.
Welcome to KIV 203 | Small changes add up. In this course you’ll combine, swap and add foods, and find ways to be active that you enjoy.
Welcome to KIV 301 | Time for real life: restaurants, holidays, late evenings. You’ll learn to eat well when someone else does the cooking.
Welcome to KIV 302 | Food is only half the story. This course is about hunger, sleep and stress, and how they affect what you eat.
Welcome to KIV 401 | You’ve come a long way. Now it’s about keeping going, on good days and on days when nothing goes to plan.
Welcome to KIV 402 | This is the last course. Look back at what’s changed, choose what you want to keep, and make it your own.
Welcome to week 1! | Start small. This week, eat as usual, log your meals, and just notice which ones score well.
Welcome to week 2! | This week, choose a meal you often have, and try to raise its score by a few points.
Welcome to week 3! | This week is about breakfast. A good one keeps you full until lunch, and it’s the easiest meal to repeat.
Welcome to week 4! | This week, count the plants you eat. Herbs, nuts and beans are plants too, so there may be more than you think.
Welcome to week 5! | This week, look at fats: the ones you cook with, and the ones hidden in your snacks.
Welcome to week 6! | By the end of this week, you’ll be halfway through. Keep doing what works for you, and drop what doesn’t.
Welcome to week 7! | This week, get to know your hunger. Notice when it comes, how it feels, and which meals keep you full the longest.
Welcome to week 8! | This week is about evenings. Try to finish eating a little earlier, and see how you sleep. ${KEEP_MEALTIMES}
Welcome to week 9! | This week, eat out once with your scores in mind. You don’t have to order a salad.
Welcome to week 10! | This week, have something fermented most days. A spoonful is enough.
Welcome to week 11! | This week, get moving after meals. Ten minutes is enough, and doing the washing-up counts too.
Welcome to week 12! | It’s the last week of your plan. Pick three habits to keep, and write down when you’ll do them.
Choose better fats | Fat isn’t your enemy, but the kind matters. Olive oil, nuts, seeds and oily fish contain fats that are good for your heart. Start by changing the fat you cook with.
Flatten your curve | After a meal your blood sugar rises and falls. A gentle hill is fine; steep peaks can leave you tired and hungry. Fibre, protein and a short walk all soften the slope.
The KIV method | We measure how your body responds to food, turn that into scores, and help you use them one meal at a time. No food is off limits because of its score.
Introducing the KIV method | First we test, then we score, then you try things out. Keep what suits you, and drop what doesn’t. That’s the whole method.
Feed your gut bacteria | Your gut bacteria live on what you can’t digest yourself: fibre. Beans, whole grains, vegetables and nuts are their favourite dinner.
KIV’s scoring system | Every food has a score from 0 to 100. It depends on what the food does to your blood sugar, your blood fat and your gut, and on how it was processed.
Build healthy habits | A habit needs a cue. Link the new habit to something you do anyway: an apple with your first coffee, a walk after the news.
Try more experiments | While you’re wearing your sensor, each meal can be a small test. Eat the same thing twice, change one detail, and compare the two curves.
Add your favourite recipe | Think of a dish you could cook with your eyes shut. Add it under “My recipes” with all its ingredients, and see its score.
Cook in bulk | Cook once, eat three times. Freeze a big pot of soup or stew in portions, and a good lunch is as quick as a sandwich.
Combat your stress | When we’re stressed, many of us barely taste our food. Before your next meal, sit down and breathe out slowly five times. That way, your meal is a break, too.
Combat your cravings | If you’re hungry, eat something that will keep you full. If you aren’t, wait a little: many cravings pass. If you still want some chocolate, sit down and enjoy it.
Check in with your gut | How has your tummy felt this week? Note when you were bloated, and what you’d eaten beforehand. If you’re bloated most days for three weeks, see your doctor.
Celebrate your success | Pick a habit from the past few weeks, and tell a friend how you do it. Explaining a habit helps you keep it.
Celebrate your progress | Look back at your first week in the diary, and find the meal with the lowest score. Cook it again this week, with an extra vegetable or some beans.
Can you guess these food scores? | Which do you think scores higher for most people: rice cakes or rye bread? » Rye bread. It has far more fibre, so the sugar in it reaches your blood more slowly.
Guess these food scores | Which do you think scores higher for most people: fruit juice or the whole fruit? » The whole fruit. Juice leaves most of the fibre behind.
Calories and blood sugar | Two meals with the same calories can affect your blood sugar very differently. What’s in a meal, and the order you eat it in, matter more than calories.
How we measure blood fat control | We look at the fat in your blood after a fatty meal. The sooner your body clears it, the better your score.
Build your toolkit | Write down three things that help when motivation is low: a quick meal, someone to call, a walk you enjoy. That’s your toolkit.
Build a satisfying meal | Protein, fibre and a little fat keep you full. Check your plate for all three, and you won’t think about snacks so much in the afternoon.
Bring it all together | You’ve learned about sugar, fat and your gut. A good meal looks after all three: plants first, some protein, a good oil, and nothing too processed.
Break up with willpower | Willpower runs out. You’ll need less of it if you keep fruit where you can see it, and biscuits where you can’t.
Breaking a habit | Habits are hard to drop, but easier to replace. Keep the same time and place, but change what you do.
Boost your gut | One spoonful of something fermented and one more plant a day: that’s a good start for your gut.
Boost your fibre | Your goal for this week: one more source of fibre a day. Oats, beans, pears and wholegrain bread are easy ones. Make sure you drink enough, too. If you have a bowel disease, ask your doctor first.
Beyond food | What you eat is only part of it. How you sleep, move and rest changes how your body handles food.
Become an expert on fats | Fats that are liquid at room temperature, such as olive oil, are mostly good for your heart. Have less of the solid ones.
Are you fibre-fuelled? | How much fibre a day do British guidelines recommend for adults: 10, 20 or 30 grams? » 30 grams. Most of us eat less than that.
Are you an emotional eater? | How many of us eat for comfort now and then: a few, some or most? » Most of us, and that’s fine. If you often feel you can’t stop eating, or you eat in secret, talk to your doctor. There’s good help available.
All about emotional eating | We all eat for comfort sometimes. It helps to have other comforts you like just as much, such as a bath or a call to a friend. If you worry about food most days, talk to your doctor.
Add new plants to your plate | Your challenge: buy a vegetable, bean or grain you’ve never cooked before. It counts towards your thirty plants a week.
Meet your 12-week action plan | Twelve weeks, with a theme for each. You choose how much to do, and every week is a fresh start, even after a bad one.
Master combining foods | Bread on its own doesn’t keep you full for long. Add avocado, egg or hummus, and it’ll keep you going for hours. Whatever you eat, ask yourself what you could add.
Processed or unprocessed? | Is plain frozen spinach a processed food? » Hardly. It’s only been washed and frozen. To find out how processed a food is, check the ingredients list.
Processed or unprocessed | Which of these is highly processed: cheese, tinned beans or flavoured corn snacks? » The corn snacks. You won’t find many of their ingredients in your own kitchen.
Eat for real life | Birthdays, journeys and tired evenings are part of life. Plan most of your meals, and enjoy the rest.
Check your blood sugar curve 1 | Look at the curve after your breakfast. How high did it rise, and how long did it take to come back down? Note what you ate.
Check your blood sugar curve 2 | Compare your curves after lunch and dinner today. Which one is gentler?
Check your blood sugar curve 3 | Find the highest point on today’s curve. What did you eat in the two hours before it, and did you sit or move after eating?
Check your blood sugar curve 4 | Look at last night’s curve. A late dinner often shows up. Lying on your sensor can cause a sudden dip, but if you have diabetes, always check with your own meter.
Check your blood sugar curve 5 | Look at the whole week, and pick the meal with the gentlest curve. Make it your go-to on busy days.
Myth: Carbs are bad for you | Beans, oats and whole grains contain carbs too, and they’re among the best foods there are. It’s the refined carbs that cause steep peaks.
Myth: Fat makes you fat | Fat fills you up and carries flavour. Nuts and olive oil belong on your plate. What matters is the kind of fat, and what you eat with it.
Myth: All calories are equal | A handful of almonds and a handful of sweets may have the same calories. An hour later, you’ll feel the difference.
Myth: Snacking is always bad | A good snack means you won’t be starving by dinner. What you snack on, and when, matters more than whether you snack at all.
Myth: You need a detox | Your liver and kidneys clean up day and night, free of charge. Help them with water, sleep and plants. No juice can do better.
Myth: Fruit is just sugar | In whole fruit, the sugar comes wrapped in fibre and water, so it reaches your blood slowly. Few of us eat too much fruit.
Myth: Healthy food is expensive | Beans, oats, cabbage and frozen berries are among the cheapest foods in the shop. A lentil stew costs less than most ready meals.
Why do we all eat the same test meals? | Everyone who can eat the test meals gets the same ones, so we can compare how each body responds. They contain an exact amount of sugar and fat. You don’t have to love them.
How to test your own meals | Eat a meal you know well, then nothing else for two hours. Note how full and how alert you feel. If you’re wearing a sensor, look at your curve, too. If you feel shaky, eat: the test can wait.
What is blood sugar control? | When you eat, sugar from your food reaches your blood, and your body clears it again. Blood sugar control is how smoothly that happens.
Get the most out of your sensor | Keep your phone nearby, log your meals as you eat them, and don’t change everything at once. That way, you’ll learn from every curve.
Get the most from your sensor | Make a note of walks, bad nights and stressful meetings, too. They can change your curve as much as lunch does.
Prepare for your experiments | Choose two quiet mornings, and a breakfast you can have on both. Change just one thing on the second day, and keep everything else the same.
What is blood fat control? | After a meal, fat stays in your blood for hours. Good control means your body clears it before the next meal adds more.
Sequence your fats effectively | Fat stays in your blood for hours after a meal. If lunch was rich, have a lighter dinner, so your body has time to clear it.
Sequencing fats effectively | If you have two rich meals close together, fat builds up in your blood. Leave some time between them, and your body can handle each one more easily.
What is the gut microbiome? | Trillions of bacteria live in your gut. They help you digest food, train your immune system, and even talk to your brain. No two people have the same mix.
Get to know your gut | Food takes one to three days to pass through your body. On the way, your gut bacteria turn what you can’t digest into something useful.
Think beyond food | A bad night’s sleep can change how your body handles breakfast. Take as much care of your sleep as you do of your meals.
Flatten your blood sugar | Try one of these today: vegetables before the bread, a handful of nuts with your fruit, or a ten-minute walk after lunch.
Living without your sensor | Your sensor comes off soon, but you’ll keep what it’s taught you. You know which breakfast kept your blood sugar steady. Stick with it.
Your last day of testing | One more day, and you’re done. Log your last meals, check that your samples are on their way, and be proud of yourself.
Your graduation | Your tests are done, and now it’s the lab’s turn. Until your results arrive, log a meal a day, so you have something to compare them with.
Food combinations and blood sugar | Protein, fat and fibre slow down the sugar you eat with them. That’s why egg on toast is gentler on your blood sugar than jam on toast.
Food sequencing and blood sugar | Start with vegetables, move on to protein, and leave the starch until last. It’s the same meal with a flatter curve.
Exercise and blood sugar | Muscles take sugar out of your blood as they work. A short walk soon after eating is enough to help.
Discover your gut garden | Think of your gut as a garden. Some plants do well whatever happens, others need care. What you eat decides which ones get watered.
Diversify your diet | Different bacteria like different foods. The more kinds of plants you eat in a week, the more kinds of bacteria you feed.
What counts as a plant? | Vegetables, fruit, beans, whole grains, nuts, seeds, herbs and spices. Red and yellow peppers are the same plant, so they only count once. Juice doesn’t count.
Measuring your gut microbes | The lab reads the genes in your sample to find out which bacteria live in your gut, and how many there are of each.
Rethink your carbs | When you choose a carb, ask how much of the plant is left in it. The more, the better: barley rather than white rice, an apple rather than its juice.
In praise of fibre | Fibre fills you up, keeps things moving and feeds your gut. Not bad for something you can’t even digest.
All about fibre | There are many kinds of fibre, and your bacteria like a mixture. Beans, oats, berries and nuts all contain different ones.
Why some bacteria are good | We call bacteria good when people who have lots of them tend to be healthier. Most bacteria are neither good nor bad.
What makes some bacteria bad? | Some bacteria turn up more often in people with poorer health. They tend to like highly processed food, so eat less of it, and let them go hungry.
Notice the difference | Eat one extra plant a day for a week. On the first day and the last, write down how you feel: your energy, your sleep, your digestion.
Test yourself | Which of these has the most fibre: a slice of white bread, a bowl of lentils or a banana? » The lentils, by far.
Halfway through KIV 103 | Go through your fridge, and count the different plants in it. Then put a new one on your shopping list.
How to eat more plants | Don’t change your meals, just add to them: seeds on your porridge, a tin of beans in the sauce, herbs on everything.
How to include more plants | Keep a jar of seeds on the table, and put a spoonful on soups, salads and yoghurt. When it’s empty, fill it with a different kind.
How to munch on more plants | Snack on vegetables with a dip while you cook. You’ll have eaten two plants before dinner begins.
What can you add? | Think of tonight’s dinner. What else could you add? Spinach melts into any sauce, and peas only take three minutes.
Your gut health score | Your score compares the bacteria we found in your gut with those of healthy people. It can change within weeks, and what you eat makes a difference.
Scoring your microbiome | We look for bacteria linked to good health and bacteria linked to poor health, and weigh one against the other. The result is your score.
What’s the deal with polyphenols? | Polyphenols give blueberries their colour and olive oil its bite. Your gut bacteria turn them into things your body can use. To get plenty, eat plants of every colour.
Eat the rainbow | Your challenge: eat something red, something orange, something green and something purple today. Sweets don’t count.
Your guide to gut boosters | Gut boosters are foods that feed the good bacteria you don’t have enough of. You’ll find yours under “Food”, once your results are in.
You’re smashing this | Here’s a rule for tonight’s dinner: two vegetables, one kind of bean or whole grain, and something fermented on the side.
The score on processing | Foods lose points when they’ve been taken apart and rebuilt with things you wouldn’t find in a kitchen. Washing, freezing and cooking don’t cost any points.
Eat less processed | Your goal for this week: swap one packaged food you buy every week for something simpler. Try popcorn instead of crisps.
Unprocess your foods | Pick something you usually buy ready-made, such as a pasta sauce, and make it yourself. It may only take ten minutes, and you can season it as you like.
Get to know fermented foods | Yoghurt, kefir, sauerkraut and kimchi can be full of live bacteria. Choose ones from the chilled aisle: jars that aren’t chilled have usually been heated.
Learn to love fermented foods | If sauerkraut is too much for you, start with yoghurt or a mild cheese. A little each day does more than a lot once a week.
Have fun with ferments? | Your challenge: make sauerkraut. Shred a cabbage, weigh it, and rub in 20 g of salt per kilo. Press it into a clean jar until its juice covers it, put the lid on loosely, and leave it for a week. If it goes mouldy, throw it away.
Fermented meal ideas | Kimchi on fried rice, kefir in a smoothie, a spoonful of miso in your soup. Add them last: heat kills the bacteria.
Get to grips with the matrix | Whole almonds and ground almonds contain the same things, but their structure is different. The firmer a food is, the longer it keeps your body busy.
Mind the matrix | Blending, puffing and grinding do some of your body’s work for it. Choose foods you have to chew, and they’ll keep you full for longer.
Pass the test | Does heating sauerkraut make it better for your gut? » No, heat kills its live bacteria. Eat it cold, or stir it in at the end.
What’s the deal with emulsifiers? | Emulsifiers keep sauces smooth and bread soft for weeks. Some may not agree with your gut. Cook a little more at home, and you’ll eat fewer of them.
Your gut bacteria on coffee | Coffee is full of polyphenols, and some of your bacteria thrive on it. Two or three cups a day are fine for most people. If you’re pregnant, ask your midwife or doctor how much is safe for you.
Upgrade your coffee break | Your challenge: this week, have nuts, fruit or dark chocolate with your coffee instead of a biscuit.
Give your gut a break | Your challenge: leave twelve hours between dinner and breakfast. You’ll be asleep for most of them. ${KEEP_MEALTIMES}
Make a super spice blend | Your challenge: mix cumin, turmeric, paprika and black pepper. Sprinkle the mix on vegetables, and log all four spices: that’s four more plants.
Test your knowledge | How many different plants a week should you aim for? » Thirty, and herbs and spices count too.
Test your knowledge and level up | What softens the rise in your blood sugar after lunch: a nap, a walk or a coffee? » A walk, even a ten-minute one.
Say goodbye to calories | Calories tell you how much energy is in a food, not what your body does with it. Look at your scores instead, and stop eating when you’re full.
Why we don’t count calories | Counting calories can make you hungry and grumpy, and the numbers are rough at best. Eat better food, and the amount tends to look after itself.
Think about your ultimate why | Why did you start? Ask yourself “and why does that matter?” three times. Your last answer is the one that keeps you going.
Step back and find your why | Imagine yourself a year from now. What can you do then that’s hard today? Write it down somewhere you’ll see it.
Learn to love your 50+ foods | You don’t have to like every 50+ food. Pick five that you enjoy, and eat them more often.
Get to know your 50+ foods | Foods that score 50 or more can be the basis of your meals. Look through yours under “Food”: some will surprise you.
Why focus on 50+ foods? | Adding good foods is easier than cutting others out. If most of what you eat scores 50 or more, your day probably will, too.
How we score foods | We look at fibre, protein, sugar, salt, the kinds of fat, and how a food was processed. Processing alone can cost a food almost half of its points.
Do portion sizes matter? | Yes, but less than you’d think. Double the vegetables, and not much happens. Double the white rice, and your blood sugar will show it.
Portion distortion | Plates have grown over the years, and portions with them. Start with a smaller portion, and have more if you’re still hungry.
Master food combinations | A food with a low score can still be part of a good meal. Add beans, greens or nuts, and watch the score of the whole plate rise.
Why food combinations are powerful | Your body doesn’t see foods, it sees meals. What you eat together changes how quickly each part reaches your blood.
What’s the deal with protein? | Protein builds and repairs your body, and keeps you full. Most of us get enough. Beans, fish, eggs and yoghurt are good sources.
All about protein | Try to have some protein with every meal, rather than all of it at dinner. Lentils and nuts count just as much as meat.
Questions about your sensor? | You can shower and exercise with your sensor on. If it comes off or stops working, write to support@kiv.test, and we’ll help.
Meet your KIV course | These short lessons fit into your day. Read them whenever you like: they’re not going anywhere, and you’ll find them all under “My lessons”.
Meet your gut’s treasures | Some of your gut bacteria are rare in other people. Your results will show you which ones, and what they like to eat.
Meet Varnie | We made Varnie up, but you may know someone like her: no breakfast, and biscuits at eleven. What helps her is a breakfast that keeps her full. Try oats with seeds for a week, and see if you still want the biscuits.
Meet Suvelle | Suvelle is made up, but fussy eaters aren’t. Her children won’t eat their peas, so she gets them to count the colours on their plates. Try it at home: whoever has the most colours chooses tomorrow’s dinner.
Meet Dorabel | Dorabel is made up, but her worry is real: does a good score mean giving up bread? It doesn’t. Choose a wholegrain loaf, and put egg, hummus or avocado on it.
Have you met Olund? | Olund isn’t real, but plenty of people work nights like him. If you work late, plan two meals ahead, cook double, and take half with you.
Meet Ondrey | We made Ondrey up. He eats well until Friday, then feels he’s failed at the weekend. Now he looks at his whole week in the diary. Try it, too: two days don’t undo five.
Meet Tamsyl | Tamsyl is made up, but her jar of seeds is a good idea. Put one on your table, where everyone can reach it, and see who else takes a spoonful.
Feel your biology changing | Your body reacts before the scales do. Look for more energy in the afternoon, calmer digestion and better sleep.
How tracking your diet helps | Writing down what you eat makes you notice it more. A photo is enough, and it doesn’t have to be every day.
Pick the best ingredients | Look for short ingredients lists, whole grains, beans tinned in water and fruit tinned without syrup. With good ingredients, it’s hard to cook a bad meal.
Selecting the best ingredients | Read the ingredients list on the packet. If you know every ingredient, and sugar isn’t one of the first three, the food is usually a good choice.
Prepare your meal plan | Choose just three dinners for this week. Add them to your plan under “Food”, and take the shopping list with you.
Notice your hunger and energy | Before you eat, ask yourself how hungry you are, from 1 to 10. Ask again when you’ve finished. After a few days you’ll see a pattern.
Master the art of smart swaps | Keep the dish, change one part: wholegrain pasta, yoghurt instead of cream, or beans instead of half the mince.
Discover the power of add-ons | Nuts, seeds, herbs, a squeeze of lemon: little extras that lift both the flavour and the score.
Prepare your support group | Tell two people what you’re trying to do, and how they can help. Most people are glad to be asked.
Friends and family by your side | Cook something that scores well and that your family or friends love. You don’t have to explain anything: just pass the bowl.
How we score meals | A meal’s score comes from the foods in it. The more of a food you eat, and the more energy it contains, the more it counts. So a big portion of something good lifts the whole meal.
Pick a few 50+ meals | Find three meals that score 50 or more and that you’d happily eat any day. Tap the heart to save them, and you’ll always know what to have for dinner.
Rethink how weight loss works | Weight goes up and down for many reasons. Eat in a way that keeps you full and well, and be patient with the scales.
There’s more to health than weight | Energy, sleep, mood and blood tests tell you more than a number on the scales. Which of them would you like to improve?
You’re doing great | Look at what you’ve done this week, not at what you haven’t. Then pick the easiest thing you did, and do it again tomorrow.
The science of exercise | Being active helps your muscles take up sugar, even for hours after you’ve stopped. Little and often is better than a lot now and then.
The power is in your hands | You can’t choose your genes, but you can often choose your lunch. Decide now what you’ll have tomorrow, and write it down.
The power is in your hands! | Write down three things you’ve learned about your body, and stick them on the fridge. On tired evenings, they’ll help you decide what to eat.
Create your SOS plan | For evenings when nothing goes right, keep one good meal in the freezer and a tinned one in the cupboard. Write down what they are.
Save your gut boosters | Look through your gut boosters under “Food”, and tap the heart on the ones you like. They’ll be to hand when you plan your meals.
Three cheers for you | Reward yourself for logging all those meals with something that isn’t food: an hour off, a walk with a friend, a new plant for the windowsill.
Set your water goal | Your goal for this week: a glass of water with each meal, and one in between. Tea without sugar counts.
Move your body | Your challenge: get moving for ten minutes after one meal a day. Dance, if nobody’s looking.
Build a great savoury meal | Fill half your plate with vegetables, a quarter with beans, fish or eggs, and a quarter with whole grains. Then add oil, herbs and a little salt.
Build a great sweet meal | Start with yoghurt or oats, add fruit and nuts, and taste it before you reach for the honey.
Prepare your mindset | Don’t ask whether you were good today. Ask what you’ve learned. That question has no wrong answer.
How to use your KIV scores | 75 or more: enjoy freely. 50 to 74: enjoy regularly. 25 to 49: enjoy in moderation. Below 25: enjoy once in a while, ideally in good company.
How to use KIV scores | Don’t chase every point. Look at your day as a whole, and let a good meal make up for a not-so-good one.
Prepare your environment | Look at your kitchen as a stranger would. What’s within reach? Put what you want to eat more of at the front.
Scan your favourites | Take three packets from your cupboard and scan them. Keep the best one, and look for better versions of the other two.
Put it all together | Use what you know to plan one day: a breakfast that keeps you full, a lunch with five plants, and dinner before eight.
Reframe your thoughts | “I’ve ruined it” is a thought, not a fact. Try “that was one meal”, and move on to the next.
Halfway through KIV 202 | Which habit came easily, and which one didn’t? Halve the hard one: a five-minute walk, one extra vegetable, one less packaged snack.
Feed your gut | Have one of your gut boosters today. If you’re not sure what to make with it, search for it under “Food”.
Halfway through KIV 203 | Cook your best meal of the past week again, but change one thing about it. Compare the two scores.
How to improve a meal’s score | Tap a meal in your diary, and see what lowers its score. Next time, have a little less of that, or add something good.
Love your gut boosters | Have you found a gut booster that you like? Try it another way: roasted, in a salad, or blended into a soup.
Is stress holding you back? | Stress can raise your blood sugar even if you haven’t eaten. If your scores are good but you feel tired, look at your whole day, not just your plate.
What’s the deal with gut diversity? | A gut with many kinds of bacteria copes better with change. Variety on your plate gets you there.
Why diversity is so important | If one kind of bacteria has a bad week, another can take over. But that only works if you have lots of different kinds.
Get to know your hunger | Hunger is how your body asks for food, and you can trust it. When it comes, eat. If it’s back within an hour or two, your next meal could do with more protein and fibre.
Make smart dining out choices | Read the menu before you’re hungry. Start with vegetables, choose what you really want, and leave what you don’t.
How to diversify your diet | Put one new plant in your basket each week: a different bean, grain or leafy green. In two months, that’s eight new ones.
How to find balance | Nobody eats well all the time. Aim for four good meals out of five, and enjoy the fifth.
Work with your fat tolerance | If your blood is slow to clear fat and you’d like a rich meal, have it early in the day, and eat lighter meals afterwards.
What’s the deal with mindfulness? | Mindfulness just means noticing what’s there. With food, that’s tasting the first bite as if it were new.
Let’s celebrate | Good food is for celebrations, too. Cook for somebody tonight, and don’t say a word about scores.
Sleep is your superpower | When you’re short of sleep, you’re hungrier and want sweeter things. Going to bed half an hour earlier may be the easiest way to eat better.
Keep up the progress | What do you now do without even thinking about it? That’s a habit. Choose your next one, and link it to the first.
Listen to your body | Halfway through your meal, put down your fork for a moment. Are you still hungry, or just still eating?
Listen to your body’s signals | Hunger feels different for each of us: a rumbling tummy, a headache, a short temper. Learn your own signs, and eat before you’re ravenous.
How to listen to your body | For one day, eat when you’re hungry and stop when you’re full, whatever the clock says. If your doctor has told you when to eat, keep to those times.
Eat more mindfully | Have one meal today without a screen. Look at your food, smell it, chew it slowly. You may enjoy it more.
How sleep shapes your diet | Tired brains like quick energy. If you slept badly, plan your lunch before you’re hungry.
What’s your gut feeling? | Your gut and your brain are in touch all day. A nervous stomach is real, and so is the calm after a good meal.
Reflect on your wins | Write down three things that went well this week, and what made each of them possible. Then do more of that.
Get a better night’s sleep | Avoid big meals and bright screens in the last two hours before bed. A cool, dark room helps, too.
Make peace with your body | Your body has carried you through every day so far. Thank it with something good to eat.
Stress, exercise and sleep | Exercise, and you’ll sleep better. Sleep well, and stress feels lighter. Start with whichever is easier.
You’re halfway there | Open “Recent meals”, and save the three you liked best. That’s your plan for weeks when you don’t have time to make one.
Snack science | A snack with protein or fat keeps you full for longer than sugar alone. Try yoghurt, hummus with vegetables or a handful of nuts.
Halfway through KIV 302 | How did you sleep last night, and how do you feel this afternoon? Write down both for a week, and you’ll see how they’re linked.
Halfway through KIV 401 | If one of your habits has slipped, start again with half of it. If they’re all going well, help someone else to start one.
Halfway through KIV 402 | Choose the lesson that helped you most, and tell a friend about it. You’ll remember it better yourself.
Do a blood sugar experiment 1 | Have your usual breakfast twice this week. On the second day, add nuts or an egg, and compare the two curves.
Do a blood sugar experiment 2 | Eat the same lunch on two days. On the second day, walk for ten minutes afterwards. What does your sensor show?
Do a blood sugar experiment 3 | Have dinner at eight one day, and the same dinner at six the next. Compare your curves for the two nights. ${KEEP_MEALTIMES}
Do a blood sugar experiment 4 | Eat the vegetables on your plate first, and the bread or rice last. On another day, mix them. Compare the two curves.
Do a blood sugar experiment 5 | Try a whole fruit on one day, and the same fruit blended on another. Does it make a difference for you?
Say hello to mindful eating | Sit down, breathe out, take the first bite slowly. That’s all there is to it.
Mindful eating and your cues | Where you eat affects how much you eat. Use a plate, sit at a table, and leave the packet in the cupboard.
What’s your poo telling you? | Smooth, soft poo is ideal. If yours is hard, have more water and fibre. If it’s loose for more than a week, or if you ever see blood, talk to your doctor.
Reading your bowel habits | Anything from three poos a day to three a week is normal. See your doctor if your habits change for three weeks or more, if you see blood, or if you lose weight without trying.
Meal planning hacks | Plan for your busy days, not for every day. Cook double on Sunday, and write the list before you shop.
Let go of food labels | Food isn’t good or bad, clean or dirty. Some foods suit you every day, others now and then.
What to do if you slip up | Nothing special: just have your next meal as planned. One evening changes very little, but giving up changes a lot.
How to decode food labels | Ingredients are listed by weight, starting with the heaviest. The first three usually make up most of the food. If you have an allergy, always read the whole list.
Mix up your exercise routine | Your body gets used to any routine. Take the stairs, carry the shopping, or try your neighbour’s favourite exercise.
Create your go-to snacks | Choose two snacks that you like and that score well. Keep one at home and one in your bag.
Time to graduate | Take one habit from this course, and write down when and where you’ll do it. A habit with a time and a place lasts longer.
Stay active away from home | Explore the town on foot, swim if you can, or stretch in your room. Being active on holiday counts, too.
You’re levelling up | Take a habit that’s become easy, and make it a little bigger: walk for fifteen minutes instead of ten, or eat two vegetables instead of one.
How to get a 60 KIV score | The meals with the most energy count the most. If two of them score above 60, your day probably will, too.
How to get a 75 day score | Start with a breakfast that scores above 75. It lifts the whole day, and takes the pressure off lunch.
Does meal timing matter? | Your body handles food better in the morning and at midday than late at night. Have dinner a little earlier, if your day allows. ${KEEP_MEALTIMES}
Eat on time | Your goal for this week: have dinner at least two hours before bed most days. ${KEEP_MEALTIMES}
The facts on fat | Nuts, seeds, fish and olive oil: plenty. Butter and cheese: some. Fried snacks: not often. That’s nearly all you need to know.
The new five a day | Five portions of fruit and vegetables a day is good, but thirty different plants a week is better. It’s easier than it sounds: even spices count.
How to build great meals | Choose a vegetable first, then what goes with it. Most of us do it the other way round.
Is breakfast important? | If you’re hungry in the morning, have a good breakfast. If you aren’t, wait until you are, unless your doctor has told you when to eat. Just don’t make up for it with a pastry at ten.
How to test your own diet | Change one thing for a week, keep everything else the same, and note how you feel. That’s how researchers do it, too.
Great snacks for your gut | Nuts, berries, dark chocolate, kefir, or carrots with hummus. Your bacteria aren’t fussy, as long as there’s fibre.
Reject the diet mentality | Diets end, and then what? Only make changes you’ll still be happy with in five years.
See how far you’ve come | Look at your first week in the diary, and then at your latest one. Count the different plants in each. Which new plant would you like to keep eating?
What’s the deal with prebiotics? | Prebiotics are food for the bacteria you already have. Onions, garlic, leeks, beans and oats are full of them.
Mix things up in the kitchen | Your challenge: cook a dish from a country you’ve never been to. You’ll discover at least two new plants.
Crush your thought distortions | “Always” and “never” are rarely true. When you catch yourself thinking either word, look for an exception. There usually is one.
Sequence your meals | Eat your vegetables first, then protein, then starch. It works with any meal, and the easiest way is to start with a salad.
Stress, metabolism and your gut | Long periods of stress change how you digest food and what reaches your bacteria. When you take breaks, you look after your gut, too.
Treat yourself | Choose something you love, buy the best you can, and sit down to eat it. A treat you enjoy isn’t a slip-up.
Keep up your motivation | Motivation comes once you’ve started, not before. Begin with just two minutes.
Go with your gut | You’ve learned a lot. Cook tonight without looking at any scores, and guess what your meal will score. Then log it, and see how close you were.
Mind the alcohol | The less alcohol you drink, the better, and every glass costs you some sleep. Have water between drinks, and several alcohol-free days a week. If you’re pregnant, don’t drink any alcohol.
What motivates you? | Some people like goals, some like company, and some like to know why. What has kept you going? Do more of that.
How drinks change your sleep | Coffee after lunch can still keep you awake at bedtime. Alcohol makes you drowsy, but wakes you in the night.
Revisit your big why | Look back at what you wrote at the start. Is it still true? If your reason has changed, write the new one next to it.
Keep what you’ve learned | Choose one meal, one habit and one sentence from these lessons. They’re yours to keep.
It’s graduation time | Keep three things from this programme: a breakfast that keeps you full, a walk you enjoy, and a jar of seeds on the table. Congratulations!
Make time for self-care | Put half an hour for yourself in your calendar, and treat it like any other appointment.
Let’s look back | Look at your results again, and choose the one that surprised you most. What’s the smallest thing you could do about it this week?
What happens next? | While you’re a member, you’ll keep your scores, your diary and your recipes. Carry on logging when it helps you, and take breaks when it doesn’t.
Give yourself a head start | Get tomorrow’s breakfast ready this evening. You’ll thank yourself in the morning.
Go for green | Have something green with every meal today: spinach with your eggs, green beans at lunch, herbs on your dinner. If you take warfarin, ask your doctor first.
How to make a satisfying meal | If you’re hungry an hour after a meal, something was missing, usually protein or fibre. Add beans, eggs or nuts next time.
Reflect on your progress | On a scale of 1 to 10, how well do you look after yourself? And what would move you up a point?
All about sleep | Seven to nine hours is right for most adults. Getting up at the same time every day helps more than going to bed early.
All about stress | A little stress keeps you alert, but a lot keeps you awake at night. Find something that calms you down within five minutes, and use it.
All about being active | You don’t need a gym. Your body asks for half an hour of activity a day, in short bursts if you like.
In conclusion | Eat plants, enjoy them, move a little, and get enough sleep. The rest is detail, and you’ve learned that, too.
Let’s recap | Eat plants first, choose whole foods over ground ones, combine your foods, and get moving after meals. Those four habits will take you a long way.
Combine your foods | Eat a slice of toast on its own one day, and with peanut butter the next. Compare the two curves from your sensor.
Make a simple swap | Have white bread one day and wholegrain bread the next, with the same topping. Which curve is gentler?
Change your mealtime | Eat the same porridge in the morning and in the evening. Many people see a higher rise at night. Do you?
Move after a meal | Have a banana and sit still for an hour. Tomorrow, have another and go for a walk. Compare the two curves.
Vegetables first | Eat your broccoli before the rice one day, and mix them the next. Compare the two curves.
Whole or blended | Eat some fruit whole today, and drink the same fruit as a smoothie tomorrow. See which one your body prefers.
`;

/**
 * What a lookup by title returns. The title itself is not repeated here, because it is the key of
 * the map, so code that passes a lesson on and still needs its heading has to carry the title
 * along. Both strings are plain text exactly as typed in the table, with typographic quotes and
 * without markup.
 */
export interface LessonText {
  /**
   * The lesson's body, or just the question when the row is a quiz. For “Test your knowledge” it
   * is “How many different plants a week should you aim for?”, without the answer, so it can be
   * shown before the reader has made a guess. It is an empty string if a row has a title but no
   * column separator after it.
   */
  text: string;
  /**
   * Set only for rows that contain the answer separator, so its presence is what tells a quiz from
   * an ordinary lesson. A question mark in the text is no substitute for this test, since many
   * lessons ask the reader something without having an answer. For other rows the property exists
   * with the value undefined, so compare the value and don't use the “in” operator, which is true
   * for every entry.
   */
  answer?: string;
}

/**
 * Keys are matched character for character. Titles use the curly apostrophe, so “KIV’s scoring
 * system” is not found with a straight one, and “The power is in your hands” and “The power is in
 * your hands!” are two separate lessons. An unknown title gives undefined. If a title occurs
 * twice, the later row replaces the text of the earlier one without an error. Iteration follows
 * the order of the table. The trim removes the line breaks just inside the backticks; without it,
 * the first and last rows would be empty and add an entry with an empty title. A blank line
 * between rows would do the same.
 */
export const lessonTexts = new Map<string, LessonText>(
  TABLE.trim()
    .split('\n')
    .map((row) => {
      // The separator is the bar with a space on both sides, so a bar without spaces stays part of
      // the text. Only the first two pieces are used: a second separator in a row would silently
      // drop everything after it. A split yields at least one piece, so the default for the title
      // just satisfies the type checker, while the one for the content takes effect when a row has
      // no separator. The next split then gets an empty string rather than undefined, on which it
      // would throw.
      const [title = '', content = ''] = row.split(' | ');
      // The answer has no default on purpose: undefined marks a lesson that isn't a quiz, and an
      // empty string would blur that. For example, “Test yourself” has the content “Which of these
      // has the most fibre: a slice of white bread, a bowl of lentils or a banana? » The lentils,
      // by far.” The split gives the question as the text and “The lentils, by far.” as the
      // answer. “Keep up your motivation” has no such sign, so the whole content becomes the text.
      // Anything after a second sign in the same row would be lost.
      const [text = '', answer] = content.split(' » ');
      return [title, { text, answer }];
    }),
);
