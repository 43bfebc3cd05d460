/** What the lessons of the timeline and the experiments say, by their titles. Behind "»" stands the answer of a quiz. */
const TABLE = `
Defrost your first muffins | Read the ingredients on the pack first: there is wheat, milk and egg in it. If you can’t have one of them, tell us in the support chat, and leave the muffins frozen. If you can, move the pack from the freezer to the fridge tonight.
Welcome to KIV 101 | These first lessons go with your test. A few minutes a day tell you what we measure, why it matters, and how to get the most out of it.
Welcome to KIV 102 | From here on you look closer: at your blood sugar, at the fat in your blood, and at what a single meal does to both.
Welcome to KIV 103 | While your sample is at the lab, meet the bacteria in your gut. You’ll learn what they live on, and how to look after them.
Welcome to KIV 201 | Your results are in, and now they go to work. This course shows you how to read your scores and use them at the table.
Welcome to KIV 202 | You know your scores. Now make them a habit, with meals that fill you up, a plan for busy days, and less in packets.
Welcome to KIV 203 | Small changes add up. In this course you combine, swap and add foods, and find out how to move in a way that you enjoy.
Welcome to KIV 301 | Time for real life: restaurants, holidays, late evenings. You’ll learn to eat well where you don’t do the cooking.
Welcome to KIV 302 | Food is half of the story. This course is about hunger, sleep and stress, and what they put on your plate.
Welcome to KIV 401 | You’ve come far. Now it’s about keeping it up, on good days and on those when nothing goes to plan.
Welcome to KIV 402 | The last course: look back at what has changed, choose what you want to keep, and make it your own.
Welcome to week 1! | Start small. This week, log what you eat as you always do, and only watch which meals score well.
Welcome to week 2! | This week, choose one meal that you have often, and try to raise its score by a few points.
Welcome to week 3! | This week is about breakfast. A good one keeps you full until lunch, and it’s the easiest meal to repeat.
Welcome to week 4! | This week, count your plants. Herbs, nuts and beans are plants too, so you may have more than you think.
Welcome to week 5! | This week, look at fats: which ones you cook with, and which ones come hidden in snacks.
Welcome to week 6! | Half of the plan is done. This week, repeat what worked best so far, and leave out what didn’t.
Welcome to week 7! | This week, get to know your hunger. Notice when it comes, how it feels, and which meals keep you full the longest.
Welcome to week 8! | This week is about evenings. Try to finish eating a little sooner, and see how you sleep.
Welcome to week 9! | This week, eat out once with your scores in mind. You needn’t order a salad.
Welcome to week 10! | This week, put something fermented on your plate on most days. A spoonful is enough.
Welcome to week 11! | This week, move after meals. Ten minutes count, and the washing-up does too.
Welcome to week 12! | The last week of your plan. Pick three habits to keep, and write down when you’ll do them.
Optimise your fat | Fat isn’t your enemy, but its kind matters. Olive oil, nuts, seeds and oily fish bring fats that suit your heart. Start by changing the one that you cook with.
Flatten your curve | After a meal your blood sugar rises and falls. A gentle hill is fine; steep peaks can leave you tired and hungry. Fibre, protein and a short walk all soften the slope.
The KIV method | We measure how your body answers to food, turn that into scores, and help you to use them one meal at a time. No food is forbidden.
Introducing the KIV method | First we test, then we score, then you try things out. What suits you stays, and what doesn’t goes. That is the whole method.
Feed your gut bacteria | Your gut bacteria live on what you can’t digest yourself: fibre. Beans, whole grains, vegetables and nuts are their favourite dinner.
KIV’s scoring system | Every food has a score from 0 to 100. It takes in what a food does to your blood sugar, your blood fat and your gut, and how it was processed.
Build healthy habits | A habit needs a cue. Tie the new thing to one that you do anyway: an apple with your first coffee, a walk after the news.
Try more experiments | While you wear your sensor, each meal can be a small test. Eat the same thing twice, change one detail, and compare the two curves.
Add your favourite recipe | Think of a dish that you cook with your eyes shut. Add it under “My recipes” with all its ingredients, and see its score.
Cook in bulk | Cook once, eat three times. Soups, stews and roasted vegetables keep for days, and a good lunch is then as quick as a sandwich.
Combat your stress | Under stress many of us eat without tasting. Before your next meal, breathe out slowly five times, and sit down for it. Then lunch is a break, too.
Combat your cravings | Are you hungry? Then eat, and make it a meal that lasts. If you aren’t, wait a little: many cravings pass. If you still want the chocolate, sit down and enjoy it.
Check in with your gut | How has your belly felt this week? Note when you were bloated, and what you had eaten before. If you’re bloated on most days for three weeks, tell your doctor.
Celebrate your success | Choose one habit from these weeks, and tell somebody how you do it. Who explains a habit, keeps it longer.
Celebrate your progress | Open your first week in the diary, and find the meal with the lowest score. Cook it again this week, with one more vegetable or bean in it.
Can you guess these food scores? | Which do you think scores higher for most people: rice cakes or rye bread? » Rye bread. It has far more fibre, so the sugar in it reaches your blood slowly.
Guess these food scores | Which do you think scores higher for most people: fruit juice or the whole fruit? » The whole fruit. Juice leaves most of the fibre behind.
Calories and blood sugar | Two meals with the same calories can do very different things to your blood sugar. What they’re made of, and in what order you eat them, matters more.
How we measure blood fat control | We look at the fat in your blood after a meal that is rich in it. The sooner it is cleared, the better your score.
Build your toolkit | Write down three things that help when motivation is low: a quick meal, a person to call, a walk that you like. That’s your toolkit.
Build a satisfying meal | Protein, fibre and a little fat keep you full. Check your plate for all three, and you’ll think less of snacks in the afternoon.
Bring it all together | You know about sugar, fat and your gut. A good meal looks after all three: plants first, some protein, a good oil, and food that looks like food.
Break up with willpower | Willpower runs out, kitchens don’t. Put fruit where you can see it and biscuits where you can’t, and you won’t need to be strong.
Breaking a habit | A habit is hard to drop and easy to replace. Keep the time and the place, and change what you do there.
Boost your gut | One spoonful of something fermented and one more plant a day: that’s a good start for your gut.
Boost your fibre | Your goal for this week: one more source of fibre a day. Oats, beans, pears and whole-grain bread are easy ones. Drink enough with them.
Beyond food | What you eat is one thing. How you sleep, move and rest changes what your body makes of it.
Become an expert on fats | Fats that are liquid in your kitchen, such as olive oil, are mostly kind to your heart. Those that are hard deserve a smaller place.
Are you fibre-fuelled? | How much fibre do British guidelines advise adults to eat a day: 10, 20 or 30 grams? » 30 grams. Most of us eat less than that.
Are you an emotional eater? | Who eats for comfort now and then: few of us, some of us or most of us? » Most of us, and that’s fine. If you often feel that you can’t stop, or eat in secret, talk to your doctor. There is good help.
All about emotional eating | We all eat for comfort sometimes. It’s good to have a second comfort that you like as much, such as a call or a bath. If food worries you on most days, talk to your doctor about it.
Add new plants to your plate | Your challenge: buy one vegetable, bean or grain that you’ve never cooked. It counts towards your thirty plants a week.
Meet your 12-week action plan | Twelve weeks, one theme each. You choose how much you do; every week begins afresh, also after one that went wrong.
Master combining foods | Bread alone is a quick meal for your body. With avocado, egg or hummus on top it lasts for hours. Ask of every food what could go with it.
Processed or unprocessed? | Is plain frozen spinach a processed food? » Hardly. It was washed and frozen, no more. A long list of ingredients tells you more than the freezer does.
Processed or unprocessed | Which of these is highly processed: cheese, tinned beans or flavoured corn snacks? » The corn snacks. Little of what they’re made of could stand in your kitchen.
Eat for real life | Birthdays, trains and tired evenings are part of life. Plan for most meals, and enjoy the rest.
Check your blood sugar curve 1 | Look at the curve after your breakfast. How high did it rise, and how long until it was back? Note what you ate.
Check your blood sugar curve 2 | Compare lunch and dinner today. Which one gave you the gentler hill?
Check your blood sugar curve 3 | Find today’s highest point. What did you eat in the two hours before it, and did you sit or move afterwards?
Check your blood sugar curve 4 | Look at last night. A late dinner often shows. A sudden dip may only mean that you lay on your sensor.
Check your blood sugar curve 5 | Look at the whole week, and pick the meal with the calmest curve. Keep it for busy days.
Myth: Carbs are bad for you | Beans, oats and whole grains are carbs too, and among the best foods there are. It’s the refined ones that make for steep peaks.
Myth: Fat makes you fat | Fat fills you up and carries flavour. Nuts and olive oil belong on your plate. It depends on the kind, and on what comes with it.
Myth: All calories are equal | A handful of almonds and a handful of sweets may have the same calories. Your hunger an hour later knows the difference.
Myth: Snacking is always bad | A good snack can keep you from arriving at dinner starving. What and when you snack matters more than whether you do.
Myth: You need a detox | Your liver and kidneys clean up day and night, for nothing. Help them with water, sleep and plants. No juice can do more.
Myth: Fruit is just sugar | In whole fruit the sugar comes wrapped in fibre and water, so it arrives slowly. Few of us eat too much of it.
Myth: Healthy food is expensive | Beans, oats, cabbage and frozen berries are among the cheapest foods in the shop. A stew of lentils costs less than most ready meals.
Why do all eat the same? | Everybody has the same test meals, so we can compare how each body answers. They hold an exact amount of sugar and fat. You needn’t love them.
How to test your own meals | Eat a meal that you know by itself, and nothing else for two hours. Note how full and how awake you are after it. If you wear a sensor, look at its curve, too. If you feel shaky, eat: the test can wait.
What is blood sugar control? | When you eat, sugar from your food reaches your blood, and your body brings it back down. How smoothly that goes is your blood sugar control.
Get the most out of your sensor | Keep your phone near, log your meals as you eat them, and don’t change everything at once. Then each curve has something to tell you.
Get the most from your sensor | Note a walk, a bad night or a stressful meeting, too. They show in your curve as much as lunch does.
Prepare for your experiments | Choose a morning without plans, and a breakfast that you can have twice. An experiment needs two days that are alike but for one thing.
What is blood fat control? | After a meal, fat stays in your blood for hours. Good control means that it’s cleared before the next meal adds more.
Sequence your fats effectively | Fat stays in your blood for hours after a meal. If lunch was rich, let dinner be lighter, and your blood has time to clear.
Sequencing fats effectively | Two rich meals close together pile up in your blood. Give them time between, and each is easier to deal with.
What is the gut microbiome? | Trillions of bacteria live in your gut. They help you to digest, train your defences, and even talk to your brain. No two people have the same.
Get to know your gut | From a bite to the end takes one to three days. On the way, your bacteria take what you can’t use, and make something useful of it.
Think beyond food | A night of bad sleep can change how you deal with breakfast. Look after your rest as you do after your plate.
Flatten your blood sugar | Try one of these today: vegetables before the bread, a handful of nuts with your fruit, or ten minutes’ walk after lunch.
Living without your sensor | Soon your sensor comes off, and what it taught you stays. You know which breakfast kept you steady. Trust it.
Your last day of testing | One more day, and you’re done. Log your last meals, check that your samples are on their way, and be proud of yourself.
Your graduation | Your tests are done, and the lab has the next move. Until your results are here, log a meal a day, so that you have something to compare them with.
Food combinations and blood sugar | Protein, fat and fibre slow down the sugar that you eat with them. That’s why toast with egg is gentler than toast with jam.
Food sequencing and blood sugar | Start with vegetables, go on with protein, and leave the starch for last. The meal is the same, the curve is flatter.
Movement and blood sugar | Muscles take sugar out of your blood as they work. A short walk soon after eating is enough to help.
Discover your gut garden | Think of your gut as a garden. Some plants do well whatever happens, others need care. What you eat waters one or the other.
Diversify your diet | Different bacteria like different foods. The more kinds of plants you eat in a week, the more of them find something.
What counts as a plant? | Vegetables, fruit, beans, whole grains, nuts, seeds, herbs and spices. Red and yellow peppers are the same plant, and count once. Juice doesn’t count.
Measuring your gut microbes | The lab reads the genes in your sample, and so finds out which bacteria live with you, and how many there are of each.
Rethink your carbs | Ask of each carb how much of the plant is left in it. The more, the better: barley before white rice, an apple before its juice.
In praise of fibre | Fibre fills you up, keeps things moving and feeds your gut. It does all that without a single vitamin pill.
All about fibre | There are many kinds of fibre, and your bacteria like a mixture. Beans, oats, berries and nuts bring one each.
Why some bacteria are good | We call bacteria good when people who have many of them tend to be healthier. Most are simply neighbours.
What makes some bacteria bad? | Some bacteria turn up more often in people with poorer health. They tend to like what is highly processed, so you can let them go hungry.
Notice the difference | Eat one more plant a day for a week, and write down how you feel on the first day and on the last: your energy, your sleep, your belly.
Test yourself | Which of these has the most fibre: a slice of white bread, a bowl of lentils or a banana? » The lentils, by far.
Halfway through KIV 103 | Go through your fridge, and count the different plants in it. Put one that’s missing on your shopping list.
How to eat more plants | Don’t change your meals, add to them: seeds on the porridge, a tin of beans in the sauce, herbs on everything.
How to include more plants | Keep a jar of seeds on the table, and put a spoonful on soups, salads and yoghurt. When it’s empty, fill it with another kind.
How to munch on more plants | Try vegetables with a dip while you cook. You’ll have eaten two plants before dinner begins.
What can you add? | Think of tonight’s dinner. What could go in besides? Spinach melts into any sauce, and peas need three minutes.
Your gut health score | Your score compares the bacteria that we found with those of healthy people. It can change within weeks, and you have a say in it.
Scoring your microbiome | We look for bacteria that go with good health and those that don’t, and weigh one against the other. The result is your score.
What’s the deal with polyphenols? | They give berries their blue and olive oil its bite. Your bacteria turn them into something that protects you. Eat colours, and you have them.
Eat the rainbow | Your challenge: something red, orange, green and purple on your plate before the day is over. Sweets don’t count.
Your guide to gut boosters | Gut boosters are the foods that feed the good bacteria you have too few of. You’ll find yours under “Food”, once your results are here.
You’re smashing this | A rule for tonight’s dinner, from all that you’ve read: two vegetables, one kind of bean or whole grain, and something fermented beside it.
The score on processing | Foods lose points when they’ve been taken apart and put together again with things that no kitchen has. Washing, freezing and cooking cost nothing.
Eat less processed | Your goal for this week: swap one packet that you buy every week for something simpler. Popcorn for crisps is a good one.
Unprocess your foods | Take a ready-made thing that you like, such as a pasta sauce, and make it yourself once. It may take ten minutes, and it’s yours to season.
Get to know fermented foods | Yoghurt, kefir, sauerkraut and kimchi are full of living bacteria. Look for those from the fridge: what stands on the shelf was heated.
Learn to love fermented foods | If sauerkraut is too much for you, begin with yoghurt or a mild cheese. A little each day does more than a lot on Sundays.
Have fun with ferments? | Your challenge: make sauerkraut. Weigh a finely cut cabbage, and knead in 20 g of salt for each kilo. Press it into a clean jar until its juice covers it, put the lid on loosely, and wait for a week. If it goes mouldy, throw it away.
Fermented meal ideas | Kimchi on fried rice, kefir in a smoothie, a spoonful of miso in your soup. Add it at the end: heat kills the bacteria.
Get to grips with the matrix | A whole almond and ground almonds have the same contents, but not the same structure. The firmer a food is, the longer it keeps you busy.
Mind the matrix | Blending, puffing and grinding do some of your body’s work. Choose foods that you have to chew, and they’ll last longer.
Pass the test | Does heating sauerkraut make it better for your gut? » No, its living bacteria don’t survive that. Eat it cold, or stir it in at the end.
What’s the deal with emulsifiers? | They keep sauces smooth and bread soft for weeks. Some may not agree with your gut. You’ll eat fewer of them if you cook a little more yourself.
Your gut bacteria on coffee | Coffee is full of polyphenols, and some of your bacteria thrive on it. Two or three cups are fine for most people. If you’re pregnant, ask your midwife how much is.
Upgrade your coffee break | Your challenge: have your coffee with nuts, fruit or dark chocolate this week, in place of a biscuit.
Give your gut a break | Your challenge: leave twelve hours between dinner and breakfast. Most of them you’ll sleep through. Skip this one if you have diabetes, are pregnant, or have or had an eating disorder.
Make a super spice blend | Your challenge: mix cumin, turmeric, paprika and black pepper. Sprinkle it on vegetables, log each of the four, and you have four more plants.
Test your knowledge | How many different plants a week are a good goal for your gut? » Thirty, and herbs and spices count.
Test your knowledge and level up | What softens the rise of your blood sugar after lunch: a nap, a walk or a coffee? » A walk, even one of ten minutes.
Say goodbye to calories | Calories tell you how much energy is in a food, not what your body does with it. Look at your scores instead, and stop when you’re full.
Why we don’t count calories | Counting makes you hungry and grumpy, and the numbers are rough at best. Better food looks after the amount by itself.
Think about your ultimate why | Why did you begin? Ask “and why does that matter?” three times over. The last answer is the one that keeps you going.
Step back and find your why | Imagine yourself a year from now. What can you do that’s hard today? Write it down where you’ll see it.
Learn to love your 50+ foods | You don’t have to like them all. Pick five that you enjoy, and eat them more often.
Get to know your 50+ foods | Foods that score 50 or more can be the basis of your meals. Look through yours under “Food”: some will surprise you.
Why focus on 50+ foods? | Adding good things is easier than leaving others out. If most of what fills you up scores 50 or more, the whole day does, too.
How we score foods | We look at fibre, protein, sugar, salt, the kinds of fat, and how a food was processed. The last one alone can take away almost half of the points.
Do portion sizes matter? | Yes, though less than you’d think. Double the vegetables and nothing happens. Double the white rice, and your blood sugar will tell.
Portion distortion | Plates have grown over the years, and portions with them. Start with a smaller one, and take more if you’re still hungry.
Master food combinations | A food that scores low alone can be part of a good meal. Add beans, greens or nuts, and watch the score of the whole plate rise.
Why food combinations are powerful | Your body doesn’t see foods, it sees meals. What you eat together changes how quickly each part reaches your blood.
What’s the deal with protein? | Protein builds and mends, and keeps you full. Most of us get enough. Beans, fish, eggs and yoghurt are good ways to have it.
All about protein | Try to have some with every meal, rather than all of it at dinner. Lentils and nuts count as much as meat does.
Questions about your sensor? | Showers and sport are fine. If it comes off or stops, tell us in the support chat, and we’ll find a way.
Meet your KIV course | Short lessons that go with your day. Read them when you like: none runs away, and you’ll find all of them under “My lessons”.
Meet your gut’s treasures | Among your bacteria are some that few others have. With your results you’ll see which ones, and what they like to eat.
Meet Varnie | We made Varnie up, but you may know her: no breakfast, and biscuits at eleven. What helps her is a breakfast that lasts. Try oats with seeds for a week, and see what becomes of eleven o’clock.
Meet Suvelle | Suvelle is made up, and her children leave their peas. So she has them count the colours on their plates. Try it at your table: the one with the most colours chooses tomorrow’s dinner.
Meet Dorabel | Dorabel is an invented member with a real worry: having to give up bread. You needn’t. Choose one with the whole grain, and put egg, hummus or avocado on it.
Have you met Olund? | Olund isn’t real, but his nights at work are for many. If you work late, plan two meals ahead, cook double, and take the rest with you.
Meet Ondrey | Ondrey, whom we made up, eats well until Friday and feels that he fails at weekends. Look at your whole week in the diary, as he learned to: two days don’t undo five.
Meet Tamsyl | Tamsyl lives only in this lesson, with a jar of seeds on her table. Put one on yours, where everybody can reach it, and see who else takes a spoonful.
Feel your biology changing | Your body reacts before the scales do. Look for more energy in the afternoon, calmer digestion and better sleep.
How tracking your diet helps | Who writes down what they eat, eats with more attention. A photo is enough, and it needn’t be every day.
Pick the best ingredients | Short lists, whole grains, beans in water, fruit without syrup. With good ingredients you can hardly cook a bad meal.
Selecting the best ingredients | Turn the packet round. If you know every word on it, and sugar isn’t among the first three, it’s a good choice.
Prepare your meal plan | Choose three dinners for this week, no more. Add them to your plan under “Food”, and take the shopping list with you.
Notice your hunger and energy | Before you eat, ask how hungry you are from 1 to 10. Ask again when you’re done. After a few days you’ll see a pattern.
Master the art of smart swaps | Keep the dish, change one part: whole-grain pasta, yoghurt for cream, beans for half of the mince.
Discover the power of add-ons | Nuts, seeds, herbs, a squeeze of lemon: little things that lift flavour and score together.
Prepare your support group | Tell two people what you’re trying to do, and how they can help. Most are glad to be asked.
Friends and family by your side | Cook something that scores well and that they love. You needn’t explain anything, only pass the bowl.
How we score meals | A meal’s score comes from its foods. Each counts by how much of it you eat and how much energy it brings, so a big portion of something good lifts the whole.
Pick a few 50+ meals | Find three meals that score 50 or more and that you’d eat any day. Save them with the heart, and dinner is never a question.
Rethink how weight loss works | Weight goes up and down for many reasons. Eat so that you’re full and well, and let the scales take their time.
There’s more to health than weight | Energy, sleep, mood and blood tests tell you more than a number on the scales. Which of them would you like to improve?
You’re doing great | Look at what you’ve done this week, not at what you haven’t. Then pick the easiest thing on that list, and do it once more tomorrow.
The science of exercise | Movement helps your muscles to take up sugar, for hours after you’ve stopped. Regular and light beats rare and hard.
The power is in your hands | You can’t choose your genes, but you can often choose your lunch. Decide now what tomorrow’s will be, and write it down.
The power is in your hands! | Write down three things that you’ve learned about your body, and stick them to the fridge. On tired evenings they decide for you.
Create your SOS plan | For evenings when nothing works, keep one good meal in the freezer and one in a tin. Write down which.
Save your gut boosters | Look through your gut boosters under “Food”, and tap the heart on those that you like. They’ll be on hand when you plan.
Three cheers for you | Give yourself something for all those logged meals that isn’t food: an hour off, a walk with a friend, a new spice for the shelf.
Set your water goal | Your goal for this week: a glass of water with each meal, and one between. Tea without sugar counts.
Move your body | Your challenge: move for ten minutes after one meal a day. Dance, if nobody’s looking.
Build a great savoury meal | Half a plate of vegetables, a quarter of beans, fish or eggs, a quarter of whole grains. Then oil, herbs and salt to taste.
Build a great sweet meal | Start from yoghurt or oats, add fruit and nuts, and taste it before you reach for the honey.
Prepare your mindset | Don’t ask whether you were good today. Ask what you’ve learned. That question has no wrong answer.
How to use your KIV scores | From 75: enjoy freely. From 50: enjoy regularly. From 25: in moderation. Below that: once in a while, and best in good company.
How to use KIV scores | Don’t chase single points. Look at your day as a whole, and let one good meal make up for another.
Prepare your environment | Look at your kitchen as a stranger would. What is in reach? Put what you want to eat more of at the front.
Scan your favourites | Take three packets from your cupboard and scan them. Keep the best one, and look for a better kind of the other two.
Put it all together | Plan one day with what you know: a breakfast that lasts, a lunch with five plants, a dinner before eight.
Reframe your thoughts | “I’ve ruined it” is a thought, not a fact. Try “that was one meal”, and go on with the next.
Halfway through KIV 202 | Which habit came easily, and which one didn’t? Halve the hard one: a walk of five minutes, one vegetable more, one packet less.
Feed your gut | Have one of your gut boosters today. If you don’t know what to cook, search for it under “Food”.
Halfway through KIV 203 | Cook your best meal of the past week once more, and change one thing about it. Compare the two scores.
How to improve a meal’s score | Tap a meal in your diary, and look at what pulls it down. Then add something good, or have a little less of that.
Love your gut boosters | Have you found a booster that you like? Try it in another form: roasted, in a salad, or blended into a soup.
Is stress holding you back? | Stress can lift your blood sugar without a bite. If your scores are good and you feel tired, look at your days rather than your plate.
What’s the deal with gut diversity? | A gut with many kinds of bacteria copes better with change. You get there with variety on your plate.
Why diversity is so important | If one kind of bacteria has a bad week, another takes over its work. That only goes if there are many.
Get to know your hunger | Hunger is how your body asks for food, and you can trust it. When it comes, eat. If it’s back within an hour or two, your next meal could do with more protein and fibre.
Make smart dining out choices | Read the menu before you’re hungry. Start with vegetables, choose what you really want, and leave what you don’t.
How to diversify your diet | Change one thing in your basket each week: another bean, another grain, another leaf. In two months you’ll have eight new ones.
How to find balance | Nobody eats well all the time. Aim for four good meals out of five, and enjoy the fifth.
Work with your fat tolerance | If your blood is slow to clear fat, have rich meals early in the day, and smaller ones after them.
What’s the deal with mindfulness? | It’s only noticing what is there. With food, that means tasting the first bite as if it were new.
Let’s celebrate | Good food is for feasts too. Cook for somebody tonight, and don’t say a word about scores.
Sleep is your superpower | After a short night you’re hungrier, and want sweeter things. Going to bed half an hour sooner is the easiest change to your diet.
Keep up the progress | What has become so normal that you no longer think about it? That’s a habit. Choose the next one, and tie it to the first.
Listen to your body | Halfway through your meal, put down your fork for a moment. Are you still hungry, or only still eating?
Listen to your body’s signals | Hunger speaks differently in each of us: a growl, a headache, a short temper. Learn your own signs, and eat before you’re ravenous.
How to listen to your body | For one day, eat when you’re hungry and stop when you’re full, whatever the clock says. If your doctor gave you fixed times for meals, keep to them.
Eat more mindfully | Have one meal today without a screen. Look at it, smell it, chew. You may need less of it.
How sleep shapes your diet | Tired brains like quick energy. If you slept badly, plan your lunch before you’re hungry.
What’s your gut feeling? | Your gut and your brain are in touch all day. A nervous belly is real, and so is the calm after a good meal.
Reflect on your wins | Write down three things that went well this week, and what made each of them possible. That’s what you can repeat.
Get a better night’s sleep | Keep the last two hours before bed free of big meals and bright screens. A cool, dark room does the rest.
Make peace with your body | Your body has carried you through every day so far. Thank it with something good to eat.
Stress, exercise and sleep | The three hang together: move, and you’ll sleep better; sleep, and stress weighs less. Begin with the one that’s easiest.
You’re halfway there | Open “Recent meals”, and save the three that you liked best. They are your plan for weeks when you have no time for one.
Snack science | A snack with protein or fat lasts longer than one of sugar alone. Yoghurt, hummus with vegetables or a handful of nuts are good to have around.
Halfway through KIV 302 | How did you sleep last night, and how do you feel in the afternoon? Write it down for a week: you’ll see how the two hang together.
Halfway through KIV 401 | If a habit has slipped, begin again with half of it. If none has, help somebody else to begin.
Halfway through KIV 402 | Choose the lesson that helped you most, and tell a friend about it. You’ll remember it better yourself.
Do a blood sugar experiment 1 | Have your usual breakfast twice this week. On the second day, add nuts or an egg, and compare the two curves.
Do a blood sugar experiment 2 | Eat the same lunch on two days. After the second, walk for ten minutes. What does your sensor say?
Do a blood sugar experiment 3 | Have dinner at eight one day, and the same dinner at six on the next. Look at the night that follows.
Do a blood sugar experiment 4 | Eat the vegetables on your plate first, and the bread or rice last. Compare it with a day on which you mix them.
Do a blood sugar experiment 5 | Try a whole fruit on one day, and the same fruit blended on another. Is there a difference for you?
Say hello to mindful eating | Sit down, breathe out, take the first bite slowly. That’s all there is to it.
Mindful eating and your cues | Where you eat tells you how much. Use a plate, sit at a table, and leave the packet in the cupboard.
What’s your poo telling you? | Smooth and soft is ideal. Hard means more water and fibre. If it’s loose for more than a week, or if you see blood, talk to your doctor.
Reading your bowel habits | Between three times a day and three times a week is normal. See your doctor if your habit changes for three weeks or more, if there’s blood, or if you lose weight without trying.
Meal planning hacks | Plan for the days when you’re busy, not for all. Cook double on Sunday, and write the list before you shop.
Let go of food labels | Food isn’t good or bad, clean or dirty. Some of it suits you every day, some of it now and then.
What to do if you slip up | Nothing. Have your next meal as you had planned it. One evening changes little, giving up changes everything.
How to decode food labels | Ingredients stand in the order of their weight. Look at the first three: that’s most of what you’ll eat.
Mix up your exercise routine | Your body gets used to anything. Take the stairs, carry the shopping, or try what your neighbour does.
Create your go-to snacks | Choose two snacks that you like and that score well. Keep one at home and one in your bag.
Time to graduate | Take one habit from this course, and write down when and where you’ll keep it. A habit with a time and a place lasts longer.
Stay active away from home | Walk to see the town, swim if there’s water, stretch if there’s only a carpet. Holidays count too.
You’re levelling up | Take a habit that has become easy, and make it a little bigger: ten minutes’ walk become fifteen, one vegetable becomes two.
How to get a 60 KIV score | The meals that fill you up count the most. If two of them score above 60, the day is likely to follow.
How to get a 75 day score | Begin with a breakfast above 75. It lifts the whole day, and lunch is easier after it.
Does meal timing matter? | Your body deals better with food in the morning and at noon than late at night. Move dinner forward a little, if your day allows.
Eat on time | Your goal for this week: have dinner at least two hours before you go to bed, on most days.
The facts on fat | Nuts, seeds, fish and olive oil: plenty. Butter and cheese: some. Fried snacks: not often. That’s nearly all you need to know.
The new five a day | Five portions a day is good, thirty different plants a week is better. It sounds like more and is easier, as spices count.
How to build great meals | Choose a vegetable first, then what goes with it. Most of us do it the other way round.
Is breakfast important? | If you’re hungry in the morning, have a good one. If you aren’t, wait. Only don’t make up for it with a pastry at ten.
How to test your own diet | Change one thing for a week, keep the rest, and note how you feel. That’s how researchers do it, too.
Great snacks for your gut | Nuts, berries, dark chocolate, kefir, or carrots with hummus. Your bacteria aren’t fussy, as long as there’s fibre.
Reject the diet mentality | Diets end, and then what? Choose only changes that you’d still like in five years.
See how far you’ve come | Open your first week in the diary, and then the last one. Count the different plants in each. Which new one would you like to keep?
What’s the deal with prebiotics? | They’re food for the bacteria that you have already. Onions, garlic, leeks, beans and oats are full of them.
Mix things up in the kitchen | Your challenge: cook a dish from a country you’ve never been to. You’ll meet at least two new plants.
Crush your thought distortions | “Always” and “never” are seldom true. When you catch one, ask for the exception. There is one.
Sequence your meals | Vegetables, then protein, then starch. It works with any meal, and a salad as a starter is the easiest way to do it.
Stress, metabolism and your gut | Long stress changes how you digest and what your bacteria get. Breaks are part of your diet.
Treat yourself | Plan something that you love, buy the best of it, and eat it sitting down. A treat that you enjoy isn’t a slip.
Keep up your motivation | Motivation comes after you’ve begun, not before. Start with two minutes.
Go with your gut | You’ve learned a lot. Cook tonight without looking at a score, then log it and see how close you were.
Mind the alcohol | The less you drink, the better for you, and every glass costs you some sleep. Have water between, and several days a week without.
What motivates you? | Some like goals, some like company, some like to know why. What has kept you here? Do more of that.
How drinks change your sleep | Coffee after lunch can still keep you awake at bedtime. Alcohol makes you drowsy, and wakes you in the night.
Revisit your big why | Read again what you wrote at the beginning. Is it still true? If it has changed, write the new one next to it.
What you take with you | Choose one meal, one habit and one sentence from these lessons. Those are yours.
It’s graduation time | Keep three things from this programme: a breakfast that lasts, a walk that you like, and a jar of seeds on the table. Congratulations!
Make time for self-care | Put half an hour for yourself in your calendar, and keep it as you would an appointment.
Let’s look back | Open your results once more, and choose the one that surprised you. What is the smallest thing that you could do about it this week?
What happens next? | Your scores, your diary and your recipes stay with you. Go on logging when it helps you, and take breaks when it doesn’t.
Give yourself a head start | The evening before, put tomorrow’s breakfast on the table. In the morning you’ll thank yourself.
Go for green | Something green with every meal today: spinach with your eggs, beans at lunch, herbs at night.
How to make a satisfying meal | If you’re hungry an hour later, something was missing. It’s mostly protein or fibre. Add beans, eggs or nuts next time.
Reflect on your progress | On a scale from 1 to 10, how well do you look after yourself? And what would make it one more?
All about sleep | Seven to nine hours are right for most people. Getting up at the same time every day helps more than going to bed early.
All about stress | A little keeps you awake, a lot keeps you from sleeping. Find out what calms you within five minutes, and use it.
All about movement | You don’t need a gym. Half an hour a day, in pieces if you like, is what your body asks for.
In conclusion | Eat plants, enjoy them, move a little, sleep enough. All the rest is detail, and you know the detail too.
Let’s recap | Plants first, whole rather than ground, together rather than alone, early rather than late. You can go a long way with those four.
Combine your foods | Eat a slice of toast alone on one day, and with peanut butter on the next. Compare the two curves of your sensor.
Make a simple swap | Have white bread on one day and whole-grain bread on the next, with the same on top. Which hill is gentler?
Eat at another time | Eat the same porridge in the morning and in the evening. Many people see a higher rise at night. Do you?
Move after a meal | Have a banana and sit still for an hour. Tomorrow, have another and go for a walk. Look at the difference.
Vegetables first | Eat your broccoli before the rice, not with it. Compare the curve with that of a day on which you mix them.
Whole or blended | Eat some fruit whole today, and drink the same fruit as a smoothie tomorrow. See which one your body prefers.
`;

export interface LessonText {
  text: string;
  answer?: string;
}

export const lessonTexts = new Map<string, LessonText>(
  TABLE.trim()
    .split('\n')
    .map((row) => {
      const [title = '', content = ''] = row.split(' | ');
      const [text = '', answer] = content.split(' » ');
      return [title, { text, answer }];
    }),
);
