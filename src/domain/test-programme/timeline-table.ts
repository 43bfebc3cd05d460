/**
 * All tasks and lessons of the timeline. A blank line begins a new page. The columns are:
 *
 * event key | title | kind · duration | sort priority | picture | title once done (only for tasks, may be empty)
 *
 * The local backend serves them with a few changes (see backend/routes/cms.ts). The app also has them as
 * fixed content for developers.
 */
export const TIMELINE_TABLE = `
COMPLETE_HEALTH_ASSESSMENT                            | Complete your health assessment     | Health assessment · 15 min       |     | carrot                     |
DESCRIBE_YOUR_DIET_FFQ                                | Describe your diet                  | Diet assessment · 30 min         |     | avocado                    | Diet described
PREPARE_FOR_BLOOD_TEST_TASSO                          | Prepare for your blood test         | Task · 1 hour after lunch        | 11  | tasks/prepare-blood-test   | Ready for your blood test
COMPLETE_ADVANCED_HEALTH_ASSESSMENT                   | Tell us more about your health      | Advanced health assessment       | 1   | avocado                    |
SETUP_DEFROST_MEAL_1                                  | Defrost your first muffins          | Task                             |     | muffin                     | First muffins defrosted
HYDRATE_BEFORE_TEST_DAY                               | Drink plenty of water               | Task · Before noon               |     | water                      | Well hydrated
TIME_YOUR_GUT_TRANSIT                                 | Time your gut transit               | Task                             |     | biscuit                    | Time your gut transit
LOG_GUT_TRANSIT_TIME                                  | Log your gut transit time           | Task                             |     | tasks/log-gut-transit      | Gut transit time logged
RETEST_CURRENT_DIET_SURVEY                            | Describe your current diet          | Diet assessment · 20 min         |     | carrot                     |
RETEST_HEALTH_ASSESSMENT_SURVEY                       | Update your health assessment       | Health assessment · 15 min       |     | peas                       |
RETEST_LOG_YOUR_MEALS                                 | Log your meals                      | Task                             |     | salad                      |
RETEST_MICROBIOME_SELECT_START_DATE                   | Choose your retest date             | Task                             |     | tasks/choose-date          | Retest date chosen
CONFIRM_GLUCOSE_MONITOR                               | Check your sensor                   | Task · 1 hour after set up       |     | tasks/check-sensor         | Sensor checked
RETURN_STOOL_SAMPLE                                   | Return your stool sample            | Task                             | 21  | tasks/return-stool-sample  | Stool sample returned
REFLECT_BIOLOGY_TASK                                  | Reflect on your day                 | Progress · At the end of the day | 999 | carrot                     | Day reflected on
WELCOME_TO_ KIV_101_CPA                               | Welcome to KIV 101                  | Intro                            | 1   | cake
WELCOME_TO_KIV_102_CPA                                | Welcome to KIV 102                  | Intro                            | 1   | cake
WELCOME_TO_KIV_102_CPA_NS                             | Welcome to KIV 102                  | Intro                            | 1   | cake
WELCOME_TO_KIV_103_CPA                                | Welcome to KIV 103                  | Intro                            | 1   | cake
WELCOME_TO_KIV_201_CPA                                | Welcome to KIV 201                  | Intro                            | 1   | cake
WELCOME_TO_KIV_202_CPA                                | Welcome to KIV 202                  | Intro                            | 1   | cake
WELCOME_TO_KIV_203_CPA                                | Welcome to KIV 203                  | Intro                            | 1   | cake
WELCOME_TO_KIV_301_CPA                                | Welcome to KIV 301                  | Intro                            | 1   | cake
WELCOME_TO_KIV_302_CPA                                | Welcome to KIV 302                  | Intro                            | 1   | cake
WELCOME_TO_KIV_401_CPA                                | Welcome to KIV 401                  | Intro                            | 1   | cake
WELCOME_TO_KIV_402_CPA                                | Welcome to KIV 402                  | Intro                            | 1   | cake
INTRO_WELCOME_TO_WEEK_2!                              | Welcome to week 2!                  | Intro                            | 1   | cake
INTRO_WELCOME_TO_WEEK_3!                              | Welcome to week 3!                  | Intro                            | 1   | cake
LESSON_WELCOME_TO_WEEK_4!                             | Welcome to week 4!                  | Intro                            | 1   | cake
INTRO_WELCOME_TO_WEEK_5!                              | Welcome to week 5!                  | Intro                            | 1   | cake
INTRO_WELCOME_TO_WEEK_6!                              | Welcome to week 6!                  | Intro                            | 1   | cake
INTRO_WELCOME_TO_WEEK_7!                              | Welcome to week 7!                  | Intro                            | 1   | cake
INTRO_WELCOME_TO_WEEK_8!                              | Welcome to week 8!                  | Intro                            | 1   | cake
INTRO_WELCOME_TO_WEEK_9!                              | Welcome to week 9!                  | Intro                            | 1   | cake
INTRO_WELCOME_TO_WEEK_10!                             | Welcome to week 10!                 | Intro                            | 1   | cake
INTRO_WELCOME_TO_WEEK_11!                             | Welcome to week 11!                 | Intro                            | 1   | cake
INTRO_WELCOME_TO_WEEK_12!                             | Welcome to week 12!                 | Intro                            | 1   | cake
QUIZ_COURSE_OPTIMIZE_YOUR_FAT_NS                      | Choose better fats                  | Quiz                             |     | olive-oil
QUIZ_COURSE_FLATTEN_YOUR_CURVE                        | Flatten your curve                  | Quiz                             | 4   | bread
LEARN_COURSE_OPTIMIZE_YOUR_FAT_NS                     | Choose better fats                  | Intro                            | 1   | olive-oil
LEARN_COURSE_FLATTEN_YOUR_CURVE                       | Flatten your curve                  | Intro · 1 min                    | 33  | bread
LEARN_COURSE_KIV_METHOD                               | The KIV method                      | Intro                            | 1   | carrot
QUIZ_COURSE_FEED_YOUR_GUT_BUGS_NS                     | Feed your gut bacteria              | Quiz                             |     | yoghurt
QUIZ_COURSE_KIV_S_SCORING_SYSTEM_NS                   | KIV’s scoring system                | Quiz                             |     | apple
LEARN_COURSE_KIV_S_SCORING_SYSTEM_NS                  | KIV’s scoring system                | Intro                            |     | apple
LEARN_COURSE_FEED_YOUR_GUT_BUGS_NS                    | Feed your gut bacteria              | Intro                            |     | yoghurt
QUIZ_COURSE_BUILD_HEALTHY_HABITS_NS                   | Build healthy habits                | Quiz                             |     | avocado
TRY_MORE_EXPERIMENTS_CPA                              | Try more experiments                | Experiment                       |     | banana
TASK_ADD_FAVORITE_RECIPE_FROM_SCRATCH                 | Add your favourite recipe           | Task                             | 3   | stew
LESSON_COOK_IN_BULK                                   | Cook in bulk                        | Lesson                           | 1   | stew
COMBAT_YOUR_STRESS_CPA                                | Combat your stress                  | Lesson                           | 1   | tea
LESSON_COMBAT_YOUR_STRESS                             | Combat your stress                  | Lesson                           | 1   | tea
COMBAT_YOUR_CRAVINGS_CPA                              | Combat your cravings                | Lesson                           | 1   | chocolate
LESSON_COMBAT_YOUR_CRAVINGS                           | Combat your cravings                | Lesson                           | 23  | chocolate
CHECK_IN_WITH_YOUR_GUT_CPA                            | Check in with your gut              | Lesson                           |     | yoghurt
CELEBRATE_YOUR_SUCCESS_CPA                            | Celebrate your success              | Celebrate                        | 1   | cake
CELEBRATE_YOUR_PROGRESS_CPA                           | Celebrate your progress             | Celebrate                        | 1   | cake
LESSON_CELEBRATE_YOUR_PROGRESS                        | Celebrate your progress             | Celebrate                        | 1   | cake
CAN_YOU_GUESS_THESE_FOOD_SCORES_CPA                   | Can you guess these food scores?    | Quiz · 1 min                     | 3   | apple
CALORIES_AND_BLOOD_SUGAR_CPA                          | Calories and blood sugar            | Lesson                           | 1   | bread
CALCULATING_BLOOD_FAT_CONTROL_CPA                     | How we measure blood fat control    | Lesson                           | 1   | olive-oil
LESSON_BUILD_YOUR_TOOLKIT                             | Build your toolkit                  | Lesson                           | 2   | peas
BUILD_YOUR_TOOLKIT_CPA                                | Build your toolkit                  | Lesson                           | 2   | peas
BUILD_A_SATISFYING_MEAL_CPA                           | Build a satisfying meal             | Lesson                           | 1   | salad
LESSON_BUILD_A_SATISFYING_MEAL                        | Build a satisfying meal             | Lesson                           | 1   | salad
BROWSE_EXPERIMENT_LIBRARY                             | Browse the experiment library       | Experiment                       | 4   | banana
PROGRESS_BRING_IT_ALL_TOGETHER                        | Bring it all together               | Progress                         | 4   | carrot
BRING_IT_ALL_TOGETHER_CPA                             | Bring it all together               | Lesson                           | 1   | tomato
BREAK_UP_WITH_WILLPOWER_CPA                           | Break up with willpower             | Lesson                           | 1   | carrot
LESSON_BREAK_UP_WITH_WILLPOWER                        | Break up with willpower             | Lesson                           | 1   | carrot
BREAKING_A_HABIT_CPA                                  | Breaking a habit                    | Lesson                           | 1   | kiwi
LESSON_BREAKING_A_HABIT                               | Breaking a habit                    | Lesson                           | 1   | kiwi
PLAN_LESSON_BOOST_YOUR_GUT                            | Boost your gut                      | Lesson                           | 22  | yoghurt
BOOST_YOUR_FIBER_CPA                                  | Boost your fibre                    | Weekly goal                      | 2   | oats
LEARN_BEYOND_FOOD                                     | Beyond food                         | Lesson                           | 33  | strawberries
BECOME_AN_EXPERT_ON_FATS_CPA                          | Become an expert on fats            | Lesson                           | 1   | olive-oil
LESSON_BECOME_AN_EXPERT_ON_FATS                       | Become an expert on fats            | Lesson                           | 1   | olive-oil
ARE_YOU_FIBER-FUELED_CPA                              | Are you fibre-fuelled?              | Quiz                             | 1   | oats
LESSON_ARE_YOU_FIBER_FUELED?                          | Are you fibre-fuelled?              | Quiz                             | 1   | oats
QUIZ_ARE_YOU_AN_EMOTIONAL_EATER?                      | Are you an emotional eater?         | Quiz                             | 2   | salad
ARE_YOU_AN_EMOTIONAL_EATER_CPA                        | Are you an emotional eater?         | Quiz                             | 2   | salad
ALL_ABOUT_EMOTIONAL_EATING_CPA                        | All about emotional eating          | Lesson · 2 min                   | 1   | salad
LESSON_ALL_ABOUT_EMOTIONAL_EATING                     | All about emotional eating          | Lesson · 2 min                   | 1   | salad
ADD_YOUR_FAVORITE_RECIPE_FROM_SCRATCH_CPA             | Add your favourite recipe           | Task                             | 3   | stew
ADD_NEW_PLANTS_TO_YOUR_PLATE_CPA                      | Add new plants to your plate        | Challenge                        | 2   | broccoli
INTRO_MEET_YOUR_12_WEEK_ACTION_PLAN                   | Meet your 12-week action plan       | Intro                            | 1   | avocado
PLAN_LESSON_MASTER_COMBINING_FOODS                    | Master combining foods              | Lesson                           |     | avocado
QUIZ_PROCESSED_OR_UNPROCESSED?                        | Processed or unprocessed?           | Quiz                             | 1   | biscuit
PLAN_LESSON_EAT_FOR_REAL_LIFE                         | Eat for real life                   | Lesson                           |     | salad
LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_1                  | Check your blood sugar curve 1      | Experiment                       | 31  | bread
LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_2                  | Check your blood sugar curve 2      | Experiment                       | 31  | bread
LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_3                  | Check your blood sugar curve 3      | Experiment                       | 31  | bread
LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_4                  | Check your blood sugar curve 4      | Experiment                       | 31  | bread
LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_5                  | Check your blood sugar curve 5      | Experiment                       | 31  | bread

DEFROST_MEAL                                          | Defrost your muffins                | Task                             |     | muffin                     | Muffins defrosted
VIEW_YOUR_RESULTS                                     | View your results                   | Task                             |     | tomato                     | Results viewed
COMPLETE_PROFILING_SURVEY                             | Complete your profile               | Health assessment                |     | walnuts                    | Profile completed
SETUP_GLUCOSE_MONITOR                                 | Apply your blood sugar sensor       | Task · As soon as possible       |     | tasks/apply-sensor         | Apply your blood sugar sensor
CGM_SCAN_INITIAL                                      | Test your sensor                    | Task                             |     | tasks/check-sensor         | Sensor tested
SETUP_FREEZE_MEALS                                    | Freeze your muffins                 | Task · as soon as possible       |     | muffin                     | How to freeze your muffins
SELECT_START_DATE                                     | Choose your start date              | Task                             |     | tasks/choose-date          | Start date chosen
SELECT_ACTION_PLAN_START_DATE                         | Start your action plan              | KIV 201                          |     | strawberries               | Action plan started
WEEKLY_PLAN_NEW_RECOMMENDATIONS                       | See your new recommendations        | Task                             |     | carrot                     | See your new recommendations
SETUP_STOOL_SAMPLE                                    | Take your stool sample              | Gut health assessment            |     | tasks/stool-sample         | Stool sample taken
VIEW_YOUR_DIET_FEEDBACK                               | View your diet feedback             | Task                             |     | tomato                     | Diet feedback viewed
PREPARE_FOR_TEST_DAY                                  | Prepare for test day                | Task                             |     | tasks/prepare-test-day     | Ready for test day
REMOVE_GLUCOSE_MONITOR                                | Remove your sensor                  | Task                             |     | tasks/remove-sensor        | Sensor removed
RETURN_BLOOD_SAMPLES                                  | Return your blood samples           | Task                             |     | tasks/return-blood-samples | Blood samples returned
SETUP_DEFROST_MEAL_2                                  | Defrost your second muffins         | Task                             |     | muffin                     | Second muffins defrosted
INTRO_WELCOME_TO_WEEK_1!                              | Welcome to week 1!                  | Intro                            |     | cake
QUIZ_COURSE_KIV_METHOD                                | The KIV method                      | Quiz                             |     | tomato
LEARN_COURSE_OPTIMIZE_YOUR_FAT                        | Choose better fats                  | Intro                            |     | olive-oil
QUIZ_COURSE_OPTIMIZE_YOUR_FAT                         | Choose better fats                  | Quiz                             |     | olive-oil
LEARN_COURSE_FEED_YOUR_GUT_BUGS                       | Feed your gut bacteria              | Intro                            |     | yoghurt
QUIZ_COURSE_FEED_YOUR_GUT_BUGS                        | Feed your gut bacteria              | Quiz                             |     | yoghurt
LEARN_COURSE_KIV_S_SCORING_SYSTEM                     | KIV’s scoring system                | Intro                            |     | apple
QUIZ_COURSE_KIV_S_SCORING_SYSTEM                      | KIV’s scoring system                | Quiz                             |     | apple
LEARN_COURSE_BUILD_HEALTHY_HABITS                     | Build healthy habits                | Intro                            |     | strawberries
QUIZ_COURSE_BUILD_HEALTHY_HABITS                      | Build healthy habits                | Quiz                             |     | avocado
DIET_MYTH_1_CARBS_ARE_BAD_FOR_YOU_CPA                 | Myth: Carbs are bad for you         | Lesson                           |     | bread
DIET_MYTH_2_FAT_MAKES_YOU_FAT_CPA                     | Myth: Fat makes you fat             | Lesson                           |     | olive-oil
DIET_MYTH_3_ALL_CALORIES_ARE_EQUAL_CPA                | Myth: All calories are equal        | Lesson                           |     | carrot
DIET_MYTH_4_SNACKING_IS_ALWAYS_BAD_CPA                | Myth: Snacking is always bad        | Lesson                           |     | mixed-nuts
DIET_MYTH_5_YOU_NEED_A_DETOX_CPA                      | Myth: You need a detox              | Lesson                           |     | avocado
DIET_MYTH_6_FRUIT_IS_JUST_SUGAR_CPA                   | Myth: Fruit is just sugar           | Lesson                           |     | bread
DIET_MYTH_7_HEALTHY_FOOD_IS_DEAR_CPA                  | Myth: Healthy food is expensive     | Lesson                           |     | carrot
WHAT'S_WITH_ALL_THE_MUFFINS_CPA                       | Why do we all eat the same test meals? | Lesson                           |     | muffin
HOW_TO_TEST_YOUR_OWN_MEALS_CPA                        | How to test your own meals          | Task                             |     | salad
WHAT_IS_BLOOD_SUGAR_CONTROL_CPA                       | What is blood sugar control?        | Lesson                           |     | bread
GET_THE_MOST_OUT_OF_YOUR_SENSOR_CPA                   | Get the most out of your sensor     | Lesson                           |     | banana
PREPARE_FOR_YOUR_EXPERIMENTS_CPA                      | Prepare for your experiments        | Lesson                           |     | banana
HOW_TO_TEST_YOUR_OWN_MEALS_CPA_NS                     | How to test your own meals          | Task                             |     | salad
WHAT_IS_BLOOD_FAT_CONTROL_CPA                         | What is blood fat control?          | Lesson                           |     | olive-oil
SEQUENCE_YOUR_FATS_EFFECTIVELY_CPA                    | Sequence your fats effectively      | Lesson                           |     | olive-oil
WHAT_IS_THE_GUT_MICROBIOME_CPA                        | What is the gut microbiome?         | Lesson                           |     | yoghurt
GET_TO_KNOW_YOUR_GUT_CPA                              | Get to know your gut                | Lesson                           |     | yoghurt
THINK_BEYOND_FOOD_CPA                                 | Think beyond food                   | Lesson                           |     | avocado
FLATTEN_YOUR_BLOOD_SUGAR_CPA                          | Flatten your blood sugar            | Lesson                           |     | bread
LIVING_WITHOUT_YOUR_SENSOR_CPA                        | Living without your sensor          | Lesson                           |     | banana
TODAY_YOUR_LAST_DAY_OF_TESTING_CPA                    | Your last day of testing            | Lesson                           |     | carrot
GRADUATION_CPA                                        | Your graduation                     | Celebrate                        |     | cake
FOOD_COMBINATIONS_&_BLOOD_SUGAR_CPA                   | Food combinations and blood sugar   | Lesson                           |     | bread
FOOD_SEQUENCING_&_BLOOD_SUGAR_CPA                     | Food sequencing and blood sugar     | Lesson                           |     | bread
PHYSICAL_ACTIVITY_&_BLOOD_SUGAR_CPA                   | Exercise and blood sugar            | Lesson                           |     | bread
THINK_BEYOND_FOOD_CPA_NS                              | Think beyond food                   | Lesson                           |     | avocado
FLATTEN_YOUR_BLOOD_SUGAR_CPA_NS                       | Flatten your blood sugar            | Lesson                           |     | bread
GRADUATION_CPA_NS                                     | Your graduation                     | Celebrate                        |     | cake
DISCOVER_YOUR_GUT_GARDEN_CPA                          | Discover your gut garden            | Lesson                           |     | yoghurt
DIVERSIFY_YOUR_DIET_CPA                               | Diversify your diet                 | Lesson                           |     | broccoli
WHAT_COUNTS_AS_A_PLANT_CPA                            | What counts as a plant?             | Lesson                           |     | broccoli
MEASURING_YOUR_GUT_MICROBES_CPA                       | Measuring your gut microbes         | Lesson                           |     | yoghurt
RETHINK_YOUR_CARBS_CPA                                | Rethink your carbs                  | Lesson                           |     | bread
IN_PRAISE_OF_FIBER_CPA                                | In praise of fibre                  | Lesson                           |     | oats
WHY_ARE_SOME_BUGS_GOOD_OR_BAD_CPA                     | Why some bacteria are good          | Lesson                           |     | yoghurt
NOTICE_THE_DIFFERENCE_CPA                             | Notice the difference               | Lesson                           |     | walnuts
TEST_YOURSELF_CPA                                     | Test yourself                       | Quiz                             |     | carrot
HALFWAY_THROUGH_KIV_103_CPA                           | Halfway through KIV 103             | Progress                         |     | carrot
HOW_TO_EAT_MORE_PLANTS_CPA                            | How to eat more plants              | Lesson                           |     | broccoli
WHAT_CAN_YOU_ADD_CPA                                  | What can you add?                   | Lesson                           |     | peach
KIV_MICROBIOME_HEALTH_SCORE_CPA                       | Your gut health score               | Lesson                           |     | yoghurt
WHATS_THE_DEAL_WITH_POLYPHENOLS_CPA                   | What’s the deal with polyphenols?   | Lesson                           |     | herbs
EAT_THE_RAINBOW_CPA                                   | Eat the rainbow                     | Challenge                        |     | broccoli
YOUR_GUIDE_TO_GUT_BOOSTERS_CPA                        | Your guide to gut boosters          | Lesson                           |     | yoghurt
YOURE_SMASHING_THIS_CPA                               | You’re smashing this                | Celebrate                        |     | walnuts
THE_SCORE_ON_PROCESSING_CPA                           | The score on processing             | Lesson                           |     | biscuit
EAT_LESS_PROCESSED_CPA                                | Eat less processed                  | Weekly goal                      |     | biscuit
GET_TO_KNOW_FERMENTED_FOODS_CPA                       | Get to know fermented foods         | Lesson                           |     | sauerkraut
HAVE_FUN_WITH_FERMENTS_CPA                            | Have fun with ferments?             | Challenge                        |     | sauerkraut
GET_TO_GRIPS_WITH_THE_MATRIX_CPA                      | Get to grips with the matrix        | Lesson                           |     | biscuit
PASS_THE_TEST_CPA                                     | Pass the test                       | Quiz                             |     | strawberries
WHATS_THE_DEAL_WITH_EMULSIFIERS_CPA                   | What’s the deal with emulsifiers?   | Lesson                           |     | biscuit
YOUR_GUT_BUGS_ON_COFFEE_CPA                           | Your gut bacteria on coffee         | Lesson                           |     | coffee
UPGRADE_YOUR_COFFEE_BREAK_CPA                         | Upgrade your coffee break           | Challenge                        |     | coffee
GIVE_YOUR_GUT_BUGS_A_BREAK_CPA                        | Give your gut a break               | Challenge                        |     | yoghurt
MAKE_A_SUPER_SPICE_BLEND_CPA                          | Make a super spice blend            | Challenge                        |     | herbs
TEST_YOUR_KNOWLEDGE_CPA                               | Test your knowledge                 | Quiz                             |     | avocado
SAY_GOODBYE_TO_CALORIES_CPA                           | Say goodbye to calories             | Lesson                           |     | carrot
THINK_ABOUT_YOUR_ULTIMATE_WHY_CPA                     | Think about your ultimate why       | Lesson                           |     | peach
LEARN_TO_LOVE_YOUR_50_FOODS_CPA                       | Learn to love your 50+ foods        | Lesson                           |     | apple
HOW_WE_SCORE_FOODS_CPA                                | How we score foods                  | Lesson                           |     | apple
GET_FAMILIAR_WITH_YOUR_50_FOODS_CPA                   | Get to know your 50+ foods          | Lesson                           |     | apple
DO_PORTION_SIZES_MATTER_CPA                           | Do portion sizes matter?            | Lesson                           |     | salad
MASTER_FOOD_COMBINATIONS_CPA                          | Master food combinations            | Lesson                           |     | carrot
WHATS_THE_DEAL_WITH_PROTEIN_CPA                       | What’s the deal with protein?       | Lesson                           |     | egg
LEARN_TRY_MORE_EXPERIMENTS                            | Try more experiments                | Experiment                       |     | banana
LEARN_EXLA_WHAT_IS_MICROBIOME                         | What is the gut microbiome?         | Lesson                           |     | yoghurt
HAVE_QUESTIONS_ABOUT_YOUR_SENSOR                      | Questions about your sensor?        | FAQs                             |     | tasks/check-sensor
CHALLENGE_FLATTEN_YOUR_BLOOD_SUGAR                    | Flatten your blood sugar            | Challenge                        |     | bread

MEET_YOUR_KIV_COURSE_CPA                              | Meet your KIV course                | Lesson                           |     | kiwi
MEET_YOUR_GUT_BUG_TREASURES_CPA                       | Meet your gut’s treasures           | Lesson                           |     | yoghurt
MEET_VARNIE_CPA                                       | Meet Varnie                         | KIV Community                    |     | tomato
MEET_SUVELLE_CPA                                      | Meet Suvelle                        | KIV Community                    |     | kiwi
MEET_DORABEL_CPA                                      | Meet Dorabel                        | KIV Community                    |     | peas
HAVE_YOU_MET_OLUND_CPA                                | Have you met Olund?                 | KIV Community                    |     | strawberries
FEEL_YOUR_BIOLOGY_CHANGING_CPA                        | Feel your biology changing          | Lesson                           |     | walnuts
HOW_CAN_TRACKING_YOUR_DIET_HELP_YOU_CPA               | How tracking your diet helps        | Lesson                           |     | carrot
HOW_TO_PICK_THE_BEST_INGREDIENTS_CPA                  | Pick the best ingredients           | Lesson                           |     | strawberries
PREPARE_YOUR_MEAL_PLAN_CPA                            | Prepare your meal plan              | Task                             |     | salad
NOTICE_YOUR_HUNGER_AND_ENERGY_CPA                     | Notice your hunger and energy       | Lesson                           |     | peas
MASTER_THE_ART_OF_SMART_SWAPS_CPA                     | Master the art of smart swaps       | Lesson                           |     | peach
DISCOVER_THE_POWER_OF_ADD-ONS_CPA                     | Discover the power of add-ons       | Lesson                           |     | walnuts
PREPARE_YOUR_SUPPORT_GROUP_CPA                        | Prepare your support group          | Lesson                           |     | avocado
HOW_WE_SCORE_MEALS_CPA                                | How we score meals                  | Lesson · 3 min                   |     | apple
PICK_A_FEW_50_MEALS_CPA                               | Pick a few 50+ meals                | Lesson                           |     | apple
RETHINK_HOW_WEIGHT_LOSS_WORKS_CPA                     | Rethink how weight loss works       | Lesson                           |     | strawberries
YOURE_DOING_GREAT_CPA                                 | You’re doing great                  | Celebrate                        |     | salad
THE_SCIENCE_OF_EXERCISE_CPA                           | The science of exercise             | Lesson                           |     | orange
THE_POWER_IS_IN_YOUR_HANDS_CPA                        | The power is in your hands          | Lesson                           |     | peach
CREATE_YOUR_SOS_PLAN_CPA                              | Create your SOS plan                | Lesson                           |     | salad
SAVE_YOUR_GUT_BOOSTERS_CPA                            | Save your gut boosters              | Task                             |     | yoghurt
THREE_CHEERS_FOR_YOU_CPA                              | Three cheers for you                | Celebrate                        |     | cake
SET_YOUR_WATER_GOAL_CPA                               | Set your water goal                 | Weekly goal                      |     | water
MOVE_YOUR_BODY_CPA                                    | Move your body                      | Challenge                        |     | orange
HOW_TO_BUILD_A_GREAT_SAVORY_MEAL_CPA                  | Build a great savoury meal          | Lesson                           |     | salad
PREPARE_YOUR_MINDSET_CPA                              | Prepare your mindset                | Lesson                           |     | tea
HOW_TO_USE_YOUR_KIV_SCORES_CPA                        | How to use your KIV scores          | Lesson                           |     | apple
HOW_TO_BUILD_A_GREAT_SWEET_MEAL_CPA                   | Build a great sweet meal            | Lesson                           |     | chocolate
PREPARE_YOUR_ENVIRONMENT_CPA                          | Prepare your environment            | Lesson                           |     | peach
SCAN_YOUR_FAVORITES_CPA                               | Scan your favourites                | Task                             |     | avocado
PUT_IT_ALL_TOGETHER_CPA                               | Put it all together                 | Lesson                           |     | strawberries
UNPROCESS_YOUR_FOODS_CPA                              | Unprocess your foods                | Lesson                           |     | biscuit
PROCESSED_OR_UNPROCESSED_CPA                          | Processed or unprocessed            | Quiz                             |     | biscuit
REFRAME_YOUR_THOUGHTS_CPA                             | Reframe your thoughts               | Lesson                           |     | avocado
HALFWAY_THROUGH_KIV_202_CPA                           | Halfway through KIV 202             | Progress                         |     | carrot
FEED_YOUR_GUT_CPA                                     | Feed your gut                       | Lesson                           |     | yoghurt
HALFWAY_THROUGH_KIV_203_CPA                           | Halfway through KIV 203             | Progress                         |     | peach
HOW_TO_IMPROVE_A_MEALS_SCORE_CPA                      | How to improve a meal’s score       | Lesson                           |     | apple
LEARN_PREPARE_FOR_YOUR_BLOOD_SUGAR_EXPERIMENTS        | Prepare for your experiments        | Lesson                           |     | bread
LEARN_EXLA_WHAT_IS_BLOOD_FAT_CONTROL                  | What is blood fat control?          | Lesson                           |     | olive-oil
PREPARE_FOR_YOUR_EXPERIMENTS                          | Prepare for your experiments        | Lesson                           |     | banana
FERMENTED_MEAL_IDEAS_                                 | Fermented meal ideas                | Lesson                           |     | sauerkraut
LOVE_YOUR_GUT_BOOSTERS_CPA                            | Love your gut boosters              | Lesson                           |     | yoghurt
IS_STRESS_SABOTAGING_YOUR_SUCCESS_CPA                 | Is stress holding you back?         | Lesson                           |     | tea
WHATS_THE_DEAL_WITH_GUT_DIVERSITY_CPA                 | What’s the deal with gut diversity? | Lesson                           |     | yoghurt
GET_TO_KNOW_YOUR_HUNGER_CPA                           | Get to know your hunger             | Lesson · 2 min                   |     | strawberries
MAKE_SMART_DINING_OUT_CHOICES_CPA                     | Make smart dining out choices       | Lesson                           |     | salad
HOW_TO_DIVERSIFY_YOUR_DIET_CPA                        | How to diversify your diet          | Lesson                           |     | broccoli
HOW_TO_FIND_BALANCE_CPA                               | How to find balance                 | Lesson                           |     | avocado
WORK_WITH_YOUR_FAT_TOLERANCE_CPA                      | Work with your fat tolerance        | Lesson                           |     | olive-oil
WHATS_THE_DEAL_WITH_MINDFULNESS_CPA                   | What’s the deal with mindfulness?   | Lesson                           |     | tea
LETS_CELEBRATE_CPA                                    | Let’s celebrate                     | Celebrate                        |     | cake
SLEEP_IS_YOUR_SUPERPOWER_CPA                          | Sleep is your superpower            | Lesson                           |     | tea
KEEP_UP_THE_PROGRESS_CPA                              | Keep up the progress                | Progress                         |     | avocado
LISTEN_TO_YOUR_BODY_CPA                               | Listen to your body                 | Lesson                           |     | walnuts
EAT_MORE_MINDFULLY_CPA                                | Eat more mindfully                  | Lesson                           |     | tea
UNDERSTANDING_SLEEP_&_YOUR_DIET_CPA                   | How sleep shapes your diet          | Lesson                           |     | tea
HOW_TO_MUNCH_ON_MORE_PLANTS_CPA                       | How to munch on more plants         | Lesson                           |     | broccoli
WHATS_YOUR_GUT_FEELING_CPA                            | What’s your gut feeling?            | Lesson                           |     | yoghurt
REFLECT_ON_YOUR_WINS_CPA                              | Reflect on your wins                | Progress                         |     | tomato
GET_A_BETTER_NIGHTS_SLEEP_CPA                         | Get a better night’s sleep          | Lesson                           |     | tea
LEARN_TO_LOVE_FERMENTED_FOODS_CPA                     | Learn to love fermented foods       | Lesson                           |     | sauerkraut
MAKE_PEACE_WITH_YOUR_BODY_CPA                         | Make peace with your body           | Lesson                           |     | peach
STRESS_EXERCISE_&_SLEEP_CPA                           | Stress, exercise and sleep          | Lesson                           |     | tea
YOURE_HALFWAY_THERE_CTA                               | You’re halfway there                | Progress                         |     | kiwi
SNACK_SCIENCE_CPA                                     | Snack science                       | Lesson                           |     | mixed-nuts
HALFWAY_THROUGH_KIV_302_CPA                           | Halfway through KIV 302             | Progress                         |     | peach
HALFWAY_THROUGH_KIV_401_CPA                           | Halfway through KIV 401             | Progress                         |     | peach
HALFWAY_THROUGH_KIV_402_CPA                           | Halfway through KIV 402             | Progress                         |     | kiwi

LEARN_DO_A_BLOOD_SUGAR_EXPERIMENT_1                   | Do a blood sugar experiment 1       | Experiment                       |     | bread
LEARN_DO_A_BLOOD_SUGAR_EXPERIMENT_2                   | Do a blood sugar experiment 2       | Experiment                       |     | bread
LEARN_DO_A_BLOOD_SUGAR_EXPERIMENT_3                   | Do a blood sugar experiment 3       | Experiment                       |     | bread
LEARN_DO_A_BLOOD_SUGAR_EXPERIMENT_4                   | Do a blood sugar experiment 4       | Experiment                       |     | bread
LEARN_DO_A_BLOOD_SUGAR_EXPERIMENT_5                   | Do a blood sugar experiment 5       | Experiment                       |     | bread
SAY_HELLO_TO_MINDFUL_EATING_CPA                       | Say hello to mindful eating         | Lesson                           |     | tea
WHATS_YOUR_POOP_TELLING_YOU_CPA                       | What’s your poo telling you?        | Lesson                           |     | yoghurt
YOUR_FRIENDS_&_FAMILY_BY_YOUR_SIDE_CPA                | Friends and family by your side     | Lesson                           |     | peas
MEAL_PLANNING_HACKS_CPA                               | Meal planning hacks                 | Lesson                           |     | salad
LET_GO_OF_FOOD_LABELS_CPA                             | Let go of food labels               | Lesson                           |     | biscuit
WHAT_TO_DO_IF_YOU_SLIP_UP_CPA                         | What to do if you slip up           | Lesson                           |     | avocado
PORTION_DISTORTION_CPA                                | Portion distortion                  | Lesson                           |     | salad
HOW_TO_DECODE_FOOD_LABELS_CPA                         | How to decode food labels           | Lesson                           |     | biscuit
MIX_UP_YOUR_EXERCISE_ROUTINE_CPA                      | Mix up your exercise routine        | Lesson                           |     | orange
CREATE_YOUR_GO-TO_SNACKS_CPA                          | Create your go-to snacks            | Lesson                           |     | mixed-nuts
TIME_TO_GRADUATE_CPA                                  | Time to graduate                    | Celebrate                        |     | cake
STAY_ACTIVE_WHILE_AWAY_FROM_HOME_CPA                  | Stay active away from home          | Lesson                           |     | orange
YOURE_LEVELING_UP_CPA                                 | You’re levelling up                 | Celebrate                        |     | cake
HOW_TO_GET_A_60_KIV_SCORE_CPA                         | How to get a 60 KIV score           | Lesson                           |     | apple
PLAN_LESSON_INTRODUCING_THE_KIV_METHOD                | Introducing the KIV method          | Lesson                           |     | peach
LESSON_WHAT_TO_DO_IF_YOU_"SLIP_UP"                    | What to do if you slip up           | Lesson                           |     | peach
LEARN_GET_THE_MOST_FROM_YOUR_SENSOR                   | Get the most from your sensor       | Lesson                           |     | banana
LEARN_EXLA_WHAT_IS_BLOOD_SUGAR_CONTROL                | What is blood sugar control?        | Lesson                           |     | bread
LEARN_EXLA_DOES_MEAL_TIMING_MATTER                    | Does meal timing matter?            | Lesson                           |     | salad
LEARN_EXLA_DO_PORTION_SIZES_MATTER                    | Do portion sizes matter?            | Lesson                           |     | salad
LEARN_TODAY_YOUR_LAST_DAY_OF_TESTING                  | Your last day of testing            | Lesson                           |     | strawberries
LEARN_LIVING_WITHOUT_YOUR_SENSOR                      | Living without your sensor          | Lesson                           |     | banana
LEARN_CALCULATING_BLOOD_FAT_CONTROL                   | How we measure blood fat control    | Lesson                           |     | olive-oil
LEARN_THE_FACTS_ON_FAT                                | The facts on fat                    | Lesson                           |     | olive-oil
LEARN_SEQUENCING_FATS_EFFECTIVELY                     | Sequencing fats effectively         | Lesson                           |     | olive-oil
LEARN_WHAT_MAKES_SOME_BUGS_BAD                        | What makes some bacteria bad?       | Lesson                           |     | yoghurt
LEARN_SCORING_YOUR_MICROBIOME                         | Scoring your microbiome             | Lesson                           |     | yoghurt
LEARN_THE_NEW_5_A_DAY                                 | The new five a day                  | Lesson                           |     | peach
LEARN_HOW_TO_EAT_MORE_PLANTS                          | How to eat more plants              | Lesson                           |     | broccoli
LEARN_IN_PRAISE_OF_FIBER                              | In praise of fibre                  | Lesson                           |     | oats
LEARN_THE_SCORE_ON_PROCESSING                         | The score on processing             | Lesson                           |     | biscuit
LEARN_GET_TO_GRIPS_WITH_THE_MATRIX                    | Get to grips with the matrix        | Lesson                           |     | biscuit
LEARN_HOW_WE_SCORE_FOODS                              | How we score foods                  | Lesson                           |     | apple
LEARN_GUESS_THESE_FOOD_SCORES                         | Guess these food scores             | Quiz                             |     | apple
LEARN_SELECTING_THE_BEST_INGREDIENTS                  | Selecting the best ingredients      | Lesson                           |     | walnuts
LEARN_HOW_WE_SCORE_MEALS                              | How we score meals                  | Lesson · 3 min                   |     | apple
LEARN_HOW_TO_BUILD_GREAT_MEALS                        | How to build great meals            | Lesson                           |     | salad
LEARN_HOW_TO_USE_KIV_SCORES                           | How to use KIV scores               | Lesson                           |     | apple
LEARN_MAKING_A_HABIT_OF_INTEROCEPTION                 | Listen to your body’s signals       | Lesson                           |     | kiwi
LEARN_READING_YOUR_BOWEL_HABITS                       | Reading your bowel habits           | Lesson · 2 min                   |     | carrot
LEARN_IS_BREAKFAST_AN_IMPORTANT_HABIT                 | Is breakfast important?             | Lesson                           |     | strawberries
LEARN_HOW_TO_TEST_YOUR_OWN_DIET                       | How to test your own diet           | Lesson                           |     | peas
LEARN_EXLA_WHATS_WITH_ALL_THE_MUFFINS                 | Why do we all eat the same test meals? | Lesson                           |     | muffin
EAT_ON_TIME_CPA                                       | Eat on time                         | Weekly goal                      |     | salad
GREAT_SNACKS_FOR_YOUR_GUT_BUGS_CPA                    | Great snacks for your gut           | Lesson                           |     | yoghurt
REJECT_THE_DIET_MENTALITY_CPA                         | Reject the diet mentality           | Lesson                           |     | carrot
SEE_HOW_FAR_YOUVE_COME_CPA                            | See how far you’ve come             | Progress                         |     | walnuts
WHATS_THE_DEAL_WITH_PREBIOTICS_CPA                    | What’s the deal with prebiotics?    | Lesson                           |     | yoghurt
MIX_THINGS_UP_IN_THE_KITCHEN_CPA                      | Mix things up in the kitchen        | Challenge                        |     | stew
CRUSH_YOUR_THOUGHT_DISTORTIONS_CPA                    | Crush your thought distortions      | Lesson                           |     | strawberries
SEQUENCE_YOUR_MEALS_CPA                               | Sequence your meals                 | Lesson                           |     | salad
STRESS_METABOLISM_&_YOUR_GUT_CPA                      | Stress, metabolism and your gut     | Lesson                           |     | yoghurt
TREAT_YOURSELF_CPA                                    | Treat yourself                      | Lesson                           |     | chocolate
KEEP_UP_YOUR_MOTIVATION_CPA                           | Keep up your motivation             | Lesson                           |     | carrot
GO_WITH_YOUR_GUT_CPA                                  | Go with your gut                    | Lesson                           |     | yoghurt
MIND_THE_ALCOHOL_CPA                                  | Mind the alcohol                    | Lesson                           |     | wine
WHAT_MOTIVATES_YOU_CPA                                | What motivates you?                 | Lesson                           |     | peas
LEARN_ABOUT_DRINKS_&_SLEEP_CPA                        | How drinks change your sleep        | Lesson                           |     | wine
MIND_THE_MATRIX_CPA                                   | Mind the matrix                     | Lesson                           |     | biscuit
COOK_IN_BULK_CPA                                      | Cook in bulk                        | Challenge                        |     | stew
REVISIT_YOUR_BIG_WHY_CPA                              | Revisit your big why                | Lesson                           |     | walnuts
IN_CONCLUSION_CPA                                     | Keep what you’ve learned            | Lesson                           |     | peas
TEST_YOUR_KNOWLEDGE_&_LEVEL_UP_CPA                    | Test your knowledge and level up    | Quiz                             |     | cake
ITS_GRADUATION_TIME_CPA                               | It’s graduation time                | Celebrate                        |     | cake
MAKE_TIME_FOR_SELF-CARE_CPA                           | Make time for self-care             | Lesson                           |     | tea
LETS_RECAP_CPA                                        | Let’s look back                     | Lesson                           |     | kiwi
WHAT_HAPPENS_NEXT_CPA                                 | What happens next?                  | Lesson                           |     | carrot
MEET_ONDREY_CPA                                       | Meet Ondrey                         | KIV Community                    |     | peas
MEET_TAMSYL_CPA                                       | Meet Tamsyl                         | KIV Community                    |     | walnuts

KIV_COMMUNITY_MEET_ONDREY                             | Meet Ondrey                         | KIV Community                    |     | avocado
KIV_COMMUNITY_MEET_DORABEL                            | Meet Dorabel                        | KIV Community                    |     | avocado
KIV_COMMUNITY_MEET_VARNIE                             | Meet Varnie                         | KIV Community                    |     | peach
KIV_COMMUNITY_MEET_SUVELLE                            | Meet Suvelle                        | KIV Community                    |     | walnuts
KIV_COMMUNITY_MEET_TAMSYL                             | Meet Tamsyl                         | KIV Community                    |     | strawberries
PLAN_LESSON_HOW_TO_GIVE_YOURSELF_A_HEAD_START         | Give yourself a head start          | Lesson                           |     | kiwi
PLAN_LESSON_WHY_KIV_IS_NOT_A_CALORIE_COUNTING_PROGRAM | Why we don’t count calories         | Lesson                           |     | peach
PLAN_LESSON_STEP_BACK_AND_THINK_ABOUT_YOUR_WHY        | Step back and find your why         | Lesson                           |     | walnuts
PLAN_LESSON_GO_FOR_GREEN                              | Go for green                        | Lesson                           |     | broccoli
PLAN_LESSON_HOW_TO_MAKE_A_SATISFYING_MEAL             | How to make a satisfying meal       | Lesson                           |     | salad
PLAN_LESSON_CREATE_YOUR_GO_TO_SNACKS                  | Create your go-to snacks            | Lesson                           |     | mixed-nuts
PLAN_LESSON_HOW_TO_LISTEN_TO_YOUR_BODY                | How to listen to your body          | Lesson                           |     | avocado
PLAN_LESSON_MINDFUL_EATING_AND_YOUR_BIOLOGICAL_CUES   | Mindful eating and your cues        | Lesson                           |     | tea
PLAN_LESSON_WHAT_TO_DO_IF_YOU_SLIP_UP                 | What to do if you slip up           | Lesson                           |     | tomato
PLAN_LESSON_WHY_FOCUS_ON_50_SCORING_FOODS             | Why focus on 50+ foods?             | Lesson                           |     | apple
PLAN_LESSON_HOW_TO_BUILD_A_GREAT_SAVORY_MEAL          | Build a great savoury meal          | Lesson                           |     | salad
PLAN_LESSON_HOW_TO_BUILD_A_GREAT_SWEET_MEAL           | Build a great sweet meal            | Lesson                           |     | chocolate
PLAN_LESSON_HOW_TO_IMPROVE_A_MEALS_SCORE              | How to improve a meal’s score       | Lesson                           |     | apple
PLAN_LESSON_WHY_ARE_FOOD_COMBINATIONS_POWERFUL        | Why food combinations are powerful  | Lesson                           |     | carrot
PLAN_LESSON_PROTEIN                                   | All about protein                   | Lesson                           |     | egg
PLAN_LESSON_REFLECT_ON_YOUR_PROGRESS                  | Reflect on your progress            | Progress                         |     | avocado
PLAN_LESSON_HOW_TO_GET_A_75_DAY_SCORE                 | How to get a 75 day score           | Lesson                           |     | apple
PLAN_LESSON_HOW_TO_WORK_WITH_YOUR_FAT_TOLERANCE       | Work with your fat tolerance        | Lesson                           |     | olive-oil
PLAN_LESSON_WHY_THERES_MORE_TO_HEALTH_THAN_WEIGHT     | There’s more to health than weight  | Lesson                           |     | strawberries
PLAN_LESSON_SLEEP                                     | All about sleep                     | Lesson                           |     | tea
PLAN_LESSON_STRESS                                    | All about stress                    | Lesson                           |     | tea
PLAN_LESSON_MOVEMENT                                  | All about being active              | Lesson                           |     | orange
PLAN_LESSON_PICKING_GREAT_SNACKS_FOR_YOUR_BUGS        | Great snacks for your gut           | Lesson                           |     | yoghurt
PLAN_LESSON_HOW_TO_INCLUDE_MORE_PLANTS                | How to include more plants          | Lesson                           |     | broccoli
PLAN_LESSON_FIBER                                     | All about fibre                     | Lesson                           |     | oats
PLAN_LESSON_WHY_DIVERSITY_IS_SO_IMPORTANT             | Why diversity is so important       | Lesson                           |     | broccoli
PLAN_LESSON_HOW_TO_FIND_BALANCE                       | How to find balance                 | Lesson                           |     | tomato
PLAN_LESSON_WHAT_HAPPENS_NEXT                         | What happens next?                  | Lesson                           |     | kiwi
LESSON_WHATS_THE_DEAL_WITH_GUT_DIVERSITY              | What’s the deal with gut diversity? | Lesson                           |     | yoghurt
LESSON_GET_TO_KNOW_YOUR_HUNGER                        | Get to know your hunger             | Lesson · 2 min                   |     | strawberries
LESSON_MAKE_SMART_DINING_OUT_CHOICES                  | Make smart dining out choices       | Lesson                           |     | salad
LESSON_HOW_TO_DIVERSIFY_YOUR_DIET                     | How to diversify your diet          | Lesson                           |     | broccoli
LESSON_HOW_TO_FIND_BALANCE                            | How to find balance                 | Lesson                           |     | avocado
LESSON_WORK_WITH_YOUR_FAT_TOLERANCE                   | Work with your fat tolerance        | Lesson                           |     | olive-oil
LESSON_WHATS_THE_DEAL_WITH_MINDFULNESS                | What’s the deal with mindfulness?   | Lesson                           |     | tea
LESSON_LETS_CELEBRATE                                 | Let’s celebrate                     | Celebrate                        |     | cake
LESSON_SLEEP_IS_YOUR_SUPERPOWER                       | Sleep is your superpower            | Lesson                           |     | tea
LESSON_KEEP_UP_THE_PROGRESS                           | Keep up the progress                | Progress                         |     | avocado
LESSON_LISTEN_TO_YOUR_BODY                            | Listen to your body                 | Lesson                           |     | walnuts
LESSON_EAT_MORE_MINDFULLY                             | Eat more mindfully                  | Lesson                           |     | tea
LESSON_HOW_TO_MUNCH_ON_MORE_PLANTS                    | How to munch on more plants         | Lesson                           |     | broccoli
LESSON_WHATS_YOUR_GUT_FEELING                         | What’s your gut feeling?            | Lesson                           |     | yoghurt
LESSON_REFLECT_ON_YOUR_WINS                           | Reflect on your wins                | Progress                         |     | tomato
LESSON_GET_A_BETTER_NIGHTS_SLEEP                      | Get a better night’s sleep          | Lesson                           |     | tea
LESSON_LEARN_TO_LOVE_FERMENTED_FOODS                  | Learn to love fermented foods       | Lesson                           |     | sauerkraut
LESSON_MAKE_PEACE_WITH_YOUR_BODY                      | Make peace with your body           | Lesson                           |     | peach
LESSON_HAVE_YOU_MET_OLUND                             | Have you met Olund?                 | KIV Community                    |     | strawberries
LESSON_SNACK_SCIENCE                                  | Snack science                       | Lesson                           |     | mixed-nuts
LESSON_EAT_ON_TIME                                    | Eat on time                         | Weekly goal                      |     | salad
LESSON_GREAT_SNACKS_FOR_YOUR_GUT_BUGS                 | Great snacks for your gut           | Lesson                           |     | yoghurt
LESSON_REJECT_THE_DIET_MENTALITY                      | Reject the diet mentality           | Lesson                           |     | carrot
LESSON_SEE_HOW_FAR_YOUVE_COME                         | See how far you’ve come             | Progress                         |     | walnuts
LESSON_WHATS_THE_DEAL_WITH_PREBIOTICS                 | What’s the deal with prebiotics?    | Lesson                           |     | yoghurt
LESSON_MIX_THINGS_UP_IN_THE_KITCHEN                   | Mix things up in the kitchen        | Challenge                        |     | stew
LESSON_CRUSH_YOUR_THOUGHT_DISTORTIONS                 | Crush your thought distortions      | Lesson                           |     | strawberries
LESSON_SEQUENCE_YOUR_MEALS                            | Sequence your meals                 | Lesson                           |     | salad
LESSON_TREAT_YOURSELF                                 | Treat yourself                      | Lesson                           |     | chocolate
LESSON_KEEP_UP_YOUR_MOTIVATION                        | Keep up your motivation             | Lesson                           |     | carrot
LESSON_GO_WITH_YOUR_GUT                               | Go with your gut                    | Lesson                           |     | yoghurt
LESSON_MIND_THE_ALCOHOL                               | Mind the alcohol                    | Lesson                           |     | wine
LESSON_WHAT_MOTIVATES_YOU                             | What motivates you?                 | Lesson                           |     | peas
LESSON_MIND_THE_MATRIX                                | Mind the matrix                     | Lesson                           |     | biscuit
LESSON_REVISIT_YOUR_BIG_WHY                           | Revisit your big why                | Lesson                           |     | walnuts
LESSON_IN_CONCLUSION                                  | In conclusion                       | Lesson                           |     | peas
LESSON_ITS_GRADUATION_TIME                            | It’s graduation time                | Celebrate                        |     | cake
LESSON_MAKE_TIME_FOR_SELF-CARE                        | Make time for self-care             | Lesson                           |     | tea
LESSON_LETS_RECAP                                     | Let’s recap                         | Lesson                           |     | kiwi
LESSON_WHAT_HAPPENS_NEXT                              | What happens next?                  | Lesson                           |     | carrot
CELEBRATE_THE_POWER_IS_IN_YOUR_HANDS!                 | The power is in your hands!         | Celebrate                        |     | cake
PROGRESS_WHAT_HAPPENS_NEXT?                           | What happens next?                  | Progress                         |     | carrot
`;
