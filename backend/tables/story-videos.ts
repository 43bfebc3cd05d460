/** Subtitles of films, one film per line: its name, then its sentences. */
const FILM_TABLE = `
kiv_test_kit_welcome | Welcome! We’re so glad you’re here. | Your test kit has everything you’ll need for the next two weeks. | Let’s go through it step by step.
onboarding_1 | Every body responds to food in its own way. | You’ll soon see how your body responds to food. | Once your kit has arrived, scan its code.
setup_day | Today is for getting ready. | Find a quiet hour, and keep your kit close by. | The app guides you through it, step by step.
start_of_test_day | Today is your test day. | Eat only the test meals until your last fast is over, and take your medication as your doctor instructed. | If you feel faint, eat something sweet, and stop the test.
after_breakfast | That’s breakfast done. | Note the time, and don’t eat until your test lunch. | A gentle walk is welcome. Save hard exercise for tomorrow.
after_lunch | That was your second test meal. | Now fast until the time shown in your diary. | Your diary tells you when to take your blood test.
end_of_test_day | Your blood test for today is done. | Eat whatever you like for dinner. | From tomorrow, eat as usual, and log everything.
choose_your_start_date_1 | Choose a date when you’ll be at home all day. | You’ll fast overnight, and between two test meals. | Pregnant? Don’t take part. Diabetic or on medication? Ask your doctor first.
choose_your_start_date_2 | Avoid alcohol and hard exercise the day before you start. | That makes your results more accurate. | Then pick your date in the calendar.
choose_your_start_date_3 | Is your date coming up too soon? | Move it in the app at any time before you begin. | Your kit can wait.
first_time_science_upgrade | We’ve changed how we work out your scores. | Your meals and our measurements haven’t changed. | But some of your foods have a new score.
how_to_log_a_meal_in_kiv_app | Tap the plus to log a meal. | Search for a food, scan its code or take a photo. | Check the amounts, then save.
logging_meal_stories | A photo is the quickest way to remember a meal. | Take a photo before you tuck in. | You can add the details later.
blood_fat_and_blood_test | After a meal, fat travels through your blood. | How long fat stays in your blood shows how you handle it. | A few drops of blood are enough to measure this.
prepare_for_tasso_tips | Drink a glass of water before you begin. | Keep your arm warm to help your blood flow well. | Sit down, and take your time. | Do you feel faint when you see blood, or take a blood thinner? Ask your doctor first, and have someone with you.
prepare_for_tasso_complete_test | Put everything on the table in front of you. | Keep the return box within reach. | You’ll need about 15 minutes.
tasso_package_1_of_3 | Put the tube into its return bag. | Leave the soft pad inside, and press the bag shut.
tasso_package_2_of_3 | Put the bag in the return box, with the tube upright. | Close the box.
tasso_package_3_of_3 | The used device contains a needle, so put it in a sharps bin. | To log your test, just tell us what time you pressed the button.
tasso_assemble_1_of_9 | Wash your hands with warm water. | Dry them well.
tasso_assemble_2_of_9 | Use the outside of your upper arm. | Pick a spot without hair or scars.
tasso_assemble_3_of_9 | Rub your arm for two minutes. | Warmth helps the blood flow.
tasso_assemble_4_of_9 | Clean the spot with a wipe. | Let your skin air-dry.
tasso_assemble_5_of_9 | Now tear open the device’s pouch at the notch. | Only touch the sides of the device.
tasso_assemble_6_of_9 | Push the tube that you scanned into the device. | You’ll hear a click.
tasso_assemble_7_of_9 | Hold the device, tube pointing down. | Keep the tube facing down throughout.
tasso_assemble_8_of_9 | Peel off the backing paper. | Don’t touch the sticky side.
tasso_assemble_9_of_9 | Have a clock, a clean pad and the plaster to hand. | You’ll need to reach them one-handed.
tasso_collect_1_of_12 | Stick the device to the clean spot. | Press all round the edge.
tasso_collect_2_of_12 | Sit back, and let your arm hang loosely. | If you feel faint, peel the device off and lie down. | You matter more than the test.
tasso_collect_3_of_12 | Press the button firmly, all the way down. | It feels like a small snap. Note the time.
tasso_collect_4_of_12 | Let go of the button. | Blood will start to flow by itself.
tasso_collect_5_of_12 | Now wait for up to five minutes. | Keep your arm still.
tasso_collect_6_of_12 | Watch the tube fill up. | It should reach the line.
tasso_collect_7_of_12 | Tube filling slowly? | Open and close your hand a few times.
tasso_collect_8_of_12 | Peel off the device when the line is reached, or after five minutes. | Begin at the top.
tasso_collect_9_of_12 | Press a clean pad onto the spot until the bleeding stops. | Then put on the plaster.
tasso_collect_10_of_12 | Pull the tube out, and close its lid. | You’ll hear another click.
tasso_collect_11_of_12 | Turn the tube over ten times. | Turn it gently, don’t shake.
tasso_collect_12_of_12 | Write the date and time on the label, and stick it on the tube. | Don’t cover the barcode.
kiv_test_kit_blood_sugar_biology | When you eat carbohydrates, your blood sugar rises. | Blood sugar falls as your body uses it. | A small sensor lets you watch it happen.
LL_kiv_test_kit_how_to_apply_blood_sugar_sensor | The sensor sits on the back of your upper arm. | Wear the sensor for two weeks, day and night. | Let’s put it on together.
apply_blood_sugar_sensor_activate_1_android | Open the reader app on your phone. | Turn on NFC if it asks you to.
apply_blood_sugar_sensor_activate_1_android_v2 | Open the reader app on your phone. | Choose to start a new sensor.
apply_blood_sugar_sensor_activate_1_apple | Open the reader app on your phone. | Scan with the top of your phone.
apply_blood_sugar_sensor_activate_1_apple_v2 | Open the reader app on your phone. | Choose to start a new sensor.
apply_blood_sugar_sensor_activate_2 | Hold your phone close to the sensor. | Wait until it buzzes.
apply_blood_sugar_sensor_activate_2_v2 | Hold your phone against the sensor. | You’ll get your first reading in an hour.
apply_blood_sugar_sensor_apply_1 | Choose the back of your upper arm. | Avoid areas with scars or moles.
apply_blood_sugar_sensor_apply_2 | Clean the skin with a wipe. | Let it dry completely.
apply_blood_sugar_sensor_apply_3 | Place the applicator on the spot. | Don’t press yet.
apply_blood_sugar_sensor_apply_4 | Push down firmly until you hear a click. | Hold it for a moment.
apply_blood_sugar_sensor_apply_5 | Lift the applicator off slowly, and put its cap back on: there’s a needle inside. | The sensor stays on your arm.
apply_blood_sugar_sensor_apply_6 | Run a finger round the edge. | It should lie flat everywhere.
apply_blood_sugar_sensor_assemble_1 | Take the pack and the applicator out of the box. | Their codes should match.
apply_blood_sugar_sensor_assemble_2 | Peel the lid off the pack. | Put the pack on a firm table.
apply_blood_sugar_sensor_assemble_3 | Unscrew the cap from the applicator. | Keep the cap for later.
apply_blood_sugar_sensor_assemble_4 | Line up the two dark marks. | They show how the parts fit.
apply_blood_sugar_sensor_assemble_5 | Press the applicator down until it stops. | Use the table, not your hand.
apply_blood_sugar_sensor_assemble_6 | Lift the applicator out. | The sensor is inside now, with a needle: don’t touch it.
apply_blood_sugar_sensor_tips_android_version | Scan your sensor at least every eight hours. | Keep NFC turned on. | Showers and short swims are fine.
apply_blood_sugar_sensor_tips_apple_version | Scan your sensor at least every eight hours. | Hold the top of your phone to it. | Showers and short swims are fine.
apply_blood_sugar_sensor_tips_v2 | Your phone gets readings automatically. | Keep it near you, even at night. | Showers and short swims are fine.
libre_3_intro_small | This sensor is the size of two coins. | It sends your blood sugar to your phone every minute.
libre_3_apply_sensor_small | Clean the back of your upper arm. | Press the applicator down, and lift it off.
libre_3_sign_in_small | Sign in to the reader app. | Use the account we set up for you.
understanding_your_results_1 | Your results are here. | They show how you respond to sugar and fat, and what feeds your gut. | No result is simply good or simply bad.
understanding_your_results_2 | Each food now has a score that’s just for you. | Combine foods, and see how the score changes. | Small steps add up.
microbiome_retest_intro | A few months have passed since your first test. | Your gut bacteria change with your diet. | Let’s see what has changed.
microbiome_retest_disappointed_by_results | Were you hoping for more? | Bacteria take their time, and one test is a snapshot. | Eating well still does you good, every day.
excellent-results-blood-fat | Your blood clears fat quickly. | That’s good news for your heart. | Olive oil, nuts and fish are still the best fats for it.
good-results-blood-fat | Your blood clears fat well. | Leave time between fatty meals. | Nuts, fish and olive oil suit you.
poor-results-blood-fat | Fat stays in your blood for a while. | Leave a few hours between fatty meals. | Good fats still belong on your plate.
bad-results-blood-fat | Your blood is slow to clear fat. | Have no more than one rich meal a day, and walk after it. | We’ll help you find what works.
excellent-results-blood-sugar | Your blood sugar stays steady. | Your body is good at handling sugar from meals. | Whole grains, beans and fruit can keep it steady.
good-results-blood-sugar | Your blood sugar rises gently. | Add fibre or protein to sweet and starchy food. | You’re doing well.
poor-results-blood-sugar | Your blood sugar rises quickly. | Start meals with vegetables, and save sweet things for the end. | A walk afterwards helps.
bad-results-blood-sugar | Your blood sugar rises a lot, and fast. | Pair carbohydrates with fat, fibre and protein. | Show this result to your doctor.
excellent-results-microbiome | Your gut is home to many helpful bacteria. | Plants of all colours feed them. | This week, try a plant you haven’t had for a while.
good-results-microbiome | Your gut has a good mix of bacteria. | Try a new plant every week. | Fermented food is welcome too.
poor-results-microbiome | Your gut could do with more helpful bacteria. | Good bacteria live on fibre. | Add a little more fibre every day.
bad-results-microbiome | Many helpful bacteria are missing from your gut. | That can change within weeks. | Start with the beans, nuts and vegetables you like.
programme_foundations | This programme turns your results into habits. | You’ll learn in short lessons and try things out in small challenges. | Go at your own pace, one step at a time.
programme_happy_gut | Your gut bacteria live on what you eat. | For two weeks, feed them well with fermented food and fibre. | Start with a spoonful, and let your gut adjust.
programme_your_results | Your tests show how your body responds to food. | Look at your results first, one after the other. | Then try ways to flatten your curve.
membership | Your results are still here for you. | Photograph a meal, and see its score. | Plan your week with recipes that suit you. | Come back at any time.
`;

export interface StoryVideo {
  name: string;
  sentences: string[];
}

export const storyVideos: readonly StoryVideo[] = FILM_TABLE.trim()
  .split('\n')
  .map((row) => {
    const [name = '', ...sentences] = row.split('|').map((cell) => cell.trim());
    return { name, sentences };
  });
