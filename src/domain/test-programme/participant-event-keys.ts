/** The types of participant events. The values are those of the server, including the irregular ones. */
export const ParticipantEventKey = {
  // Start and kit
  AppReady: 'APP_READY',
  OnboardingVideo: 'ONBOARDING_VIDEO',
  BoxScanned: 'BOX_SCANNED',
  PickStartDateNotReady: 'PICK_START_DATE_NOT_READY',

  // Test tasks
  TaskCompleteHealthAssessment: 'COMPLETE_HEALTH_ASSESSMENT',
  TaskSelectStartDate: 'SELECT_START_DATE',
  TaskApplyBloodSugarSensor: 'SETUP_GLUCOSE_MONITOR',
  TaskTestBloodSugarSensor: 'CGM_SCAN_INITIAL',
  TaskCheckBloodSugarSensor: 'CONFIRM_GLUCOSE_MONITOR',
  TaskDescribeYourDiet: 'DESCRIBE_YOUR_DIET_FFQ',
  TaskDoGutHealthTest: 'SETUP_STOOL_SAMPLE',
  TaskDoBloodTestResearch: 'DO_BLOOD_TEST_RESEARCH',
  TaskFastBeforeBloodTestResearch: 'FAST_BEFORE_BLOOD_TEST_RESEARCH',
  TaskReturnBloodSample: 'RETURN_BLOOD_SAMPLES',
  TaskRemoveBloodSugarSensor: 'REMOVE_GLUCOSE_MONITOR',
  TaskReturnStoolSample: 'RETURN_STOOL_SAMPLE',
  TaskPrepareForTestDay: 'PREPARE_FOR_TEST_DAY',
  TaskTimeGutTransitTime: 'TIME_YOUR_GUT_TRANSIT',
  LogGutTransitTime: 'LOG_GUT_TRANSIT_TIME',
  TaskHydrateBeforeTestDay: 'HYDRATE_BEFORE_TEST_DAY',
  TaskPrepareForBloodTestTasso: 'PREPARE_FOR_BLOOD_TEST_TASSO',

  // Results and reflection
  TaskViewYourResults: 'VIEW_YOUR_RESULTS',
  ViewYourMicrobiomeResults: 'VIEW_YOUR_MICROBIOME_RESULTS',
  ViewYourMetabolicResults: 'VIEW_YOUR_METABOLIC_RESULTS',
  TaskReflectBiology: 'REFLECT_BIOLOGY_TASK',
  TryMoreExperiments: 'LEARN_TRY_MORE_EXPERIMENTS',
  TryMoreExperimentsCPA: 'TRY_MORE_EXPERIMENTS_CPA',

  // Lessons, courses and quizzes of the test period
  LessonWhatIsTheGutMicrobiome: 'LEARN_EXLA_WHAT_IS_MICROBIOME',
  LessonWhatIsBloodFatControl: 'LEARN_EXLA_WHAT_IS_BLOOD_FAT_CONTROL',
  LessonGetTheMostFromYourSensor: 'LEARN_GET_THE_MOST_FROM_YOUR_SENSOR',
  LessonPrepareForDays8To12: 'LEARN_PREPARE_FOR_YOUR_BLOOD_SUGAR_EXPERIMENTS',
  LessonWhatIsBloodSugarControl: 'LEARN_EXLA_WHAT_IS_BLOOD_SUGAR_CONTROL',
  LessonBrowseTheExperimentLibrary: 'BROWSE_EXPERIMENT_LIBRARY',
  LessonDoesMealTimingMatter: 'LEARN_EXLA_DOES_MEAL_TIMING_MATTER',
  LessonsDoPortionSizesMatter: 'LEARN_EXLA_DO_PORTION_SIZES_MATTER',
  LessonCourseKIVMethod: 'LEARN_COURSE_KIV_METHOD',
  QuizCourseKivMethod: 'QUIZ_COURSE_KIV_METHOD',
  LessonDay8DoABloodSugarExperiment: 'LEARN_DO_A_BLOOD_SUGAR_EXPERIMENT_1',
  LessonDay8CheckYourBloodSugarCurve: 'LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_1',
  LessonCourseFlattenYourCurve: 'LEARN_COURSE_FLATTEN_YOUR_CURVE',
  LessonDay9DoABloodSugarExperiment: 'LEARN_DO_A_BLOOD_SUGAR_EXPERIMENT_2',
  LessonDay9CheckYourBloodSugarCurve: 'LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_2',
  LessonDay10DoABloodSugarExperiment: 'LEARN_DO_A_BLOOD_SUGAR_EXPERIMENT_3',
  LessonDay10CheckYourBloodSugarCurve: 'LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_3',
  LessonDay11DoABloodSugarExperiment: 'LEARN_DO_A_BLOOD_SUGAR_EXPERIMENT_4',
  LessonDay11CheckYourBloodSugarCurve: 'LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_4',
  LessonDay12DoABloodSugarExperiment: 'LEARN_DO_A_BLOOD_SUGAR_EXPERIMENT_5',
  LessonDay12CheckYourBloodSugarCurve: 'LEARN_CHECK_YOUR_BLOOD_SUGAR_CURVE_5',
  LessonBeyondFood: 'LEARN_BEYOND_FOOD',
  ChallengeFlattenYourBloodSugar: 'CHALLENGE_FLATTEN_YOUR_BLOOD_SUGAR',
  LessonTodayYourLastDayOfTesting: 'LEARN_TODAY_YOUR_LAST_DAY_OF_TESTING',
  LessonLivingWithoutYourSensor: 'LEARN_LIVING_WITHOUT_YOUR_SENSOR',
  QuizCourseFlattenCurve: 'QUIZ_COURSE_FLATTEN_YOUR_CURVE',
  LessonCourseOptimizeYourFat: 'LEARN_COURSE_OPTIMIZE_YOUR_FAT',
  LessonCalculatingBloodFatControl: 'LEARN_CALCULATING_BLOOD_FAT_CONTROL',
  LessonTheFactsOnFat: 'LEARN_THE_FACTS_ON_FAT',
  LessonSequencingFatsEffectively: 'LEARN_SEQUENCING_FATS_EFFECTIVELY',
  QuizCourseOptimizeFat: 'QUIZ_COURSE_OPTIMIZE_YOUR_FAT',
  LessonCourseFeedYourGutBugs: 'LEARN_COURSE_FEED_YOUR_GUT_BUGS',
  LessonWhatMakesSomeBugsBad: 'LEARN_WHAT_MAKES_SOME_BUGS_BAD',
  LessonScoringYourMicrobiome: 'LEARN_SCORING_YOUR_MICROBIOME',
  LessonTheNew5ADay: 'LEARN_THE_NEW_5_A_DAY',
  LessonHowToEatMorePlants: 'LEARN_HOW_TO_EAT_MORE_PLANTS',
  LessonInPraiseOfFiber: 'LEARN_IN_PRAISE_OF_FIBER',
  LessonTheScoreOnProcessing: 'LEARN_THE_SCORE_ON_PROCESSING',
  LessonGetToGripsWithTheMatrix: 'LEARN_GET_TO_GRIPS_WITH_THE_MATRIX',
  QuizCourseFeedGutBugs: 'QUIZ_COURSE_FEED_YOUR_GUT_BUGS',
  LessonCourseKivSScoringSystem: 'LEARN_COURSE_KIV_S_SCORING_SYSTEM',
  LessonHowWeScoreFoods: 'LEARN_HOW_WE_SCORE_FOODS',
  LessonGuessTheseFoodScores: 'LEARN_GUESS_THESE_FOOD_SCORES',
  LessonSelectingTheBestIngredients: 'LEARN_SELECTING_THE_BEST_INGREDIENTS',
  LessonHowWeScoreMeals: 'LEARN_HOW_WE_SCORE_MEALS',
  LessonHowToBuildGreatMeals: 'LEARN_HOW_TO_BUILD_GREAT_MEALS',
  LessonHowToUseKIVScores: 'LEARN_HOW_TO_USE_KIV_SCORES',
  QuizCourseKivScoringSystem: 'QUIZ_COURSE_KIV_S_SCORING_SYSTEM',
  LessonCourseBuildHealthyHabits: 'LEARN_COURSE_BUILD_HEALTHY_HABITS',
  LessonMakingAHabitOfInteroception: 'LEARN_MAKING_A_HABIT_OF_INTEROCEPTION',
  LessonReadingYourBowelHabits: 'LEARN_READING_YOUR_BOWEL_HABITS',
  LessonIsBreakfastAnImportantHabit: 'LEARN_IS_BREAKFAST_AN_IMPORTANT_HABIT',
  QuizCourseHealthyHabits: 'QUIZ_COURSE_BUILD_HEALTHY_HABITS',
  LessonHowToTestYourDiet: 'LEARN_HOW_TO_TEST_YOUR_OWN_DIET',
  HowToTestYourOwnMealsCPA: 'HOW_TO_TEST_YOUR_OWN_MEALS_CPA',

  // Plan lessons
  LessonIntroducingTheKivMethod: 'PLAN_LESSON_INTRODUCING_THE_KIV_METHOD',
  LessonHowToGiveYourselfAHeadStart: 'PLAN_LESSON_HOW_TO_GIVE_YOURSELF_A_HEAD_START',
  LessonWhyKivIsNotACalorieCountingProgram: 'PLAN_LESSON_WHY_KIV_IS_NOT_A_CALORIE_COUNTING_PROGRAM',
  LessonStepBackAndThinkAboutYourWhy: 'PLAN_LESSON_STEP_BACK_AND_THINK_ABOUT_YOUR_WHY',
  LessonGoForGreen: 'PLAN_LESSON_GO_FOR_GREEN',
  LessonHowToMakeASatisfyingMeal: 'PLAN_LESSON_HOW_TO_MAKE_A_SATISFYING_MEAL',
  LessonCreateYourGoToSnacks: 'PLAN_LESSON_CREATE_YOUR_GO_TO_SNACKS',
  LessonHowToListenToYourBody: 'PLAN_LESSON_HOW_TO_LISTEN_TO_YOUR_BODY',
  LessonMindfulEatingAndYourBiologicalCues: 'PLAN_LESSON_MINDFUL_EATING_AND_YOUR_BIOLOGICAL_CUES',
  LessonWhatToDoIfYouSlipUp: 'PLAN_LESSON_WHAT_TO_DO_IF_YOU_SLIP_UP',
  LessonWhyFocusOn50ScoringFoods: 'PLAN_LESSON_WHY_FOCUS_ON_50_SCORING_FOODS',
  LessonMasterCombiningFoods: 'PLAN_LESSON_MASTER_COMBINING_FOODS',
  LessonHowToBuildAGreatSavoryMeal: 'PLAN_LESSON_HOW_TO_BUILD_A_GREAT_SAVORY_MEAL',
  LessonHowToBuildAGreatSweetMeal: 'PLAN_LESSON_HOW_TO_BUILD_A_GREAT_SWEET_MEAL',
  LessonHowToImproveAMealsScore: 'PLAN_LESSON_HOW_TO_IMPROVE_A_MEALS_SCORE',
  LessonWhyAreFoodCombinationsPowerful: 'PLAN_LESSON_WHY_ARE_FOOD_COMBINATIONS_POWERFUL',
  LessonProtein: 'PLAN_LESSON_PROTEIN',
  LessonReflectOnYourProgress: 'PLAN_LESSON_REFLECT_ON_YOUR_PROGRESS',
  LessonEatForRealLife: 'PLAN_LESSON_EAT_FOR_REAL_LIFE',
  LessonHowToGetA75DayScore: 'PLAN_LESSON_HOW_TO_GET_A_75_DAY_SCORE',
  LessonHowToWorkWithYourFatTolerance: 'PLAN_LESSON_HOW_TO_WORK_WITH_YOUR_FAT_TOLERANCE',
  LessonWhyTheresMoreToHealthThanWeight: 'PLAN_LESSON_WHY_THERES_MORE_TO_HEALTH_THAN_WEIGHT',
  LessonSleep: 'PLAN_LESSON_SLEEP',
  LessonStress: 'PLAN_LESSON_STRESS',
  LessonMovement: 'PLAN_LESSON_MOVEMENT',
  LessonBoostYourGut: 'PLAN_LESSON_BOOST_YOUR_GUT',
  LessonPickingGreatSnacksForYourBugs: 'PLAN_LESSON_PICKING_GREAT_SNACKS_FOR_YOUR_BUGS',
  LessonHowToIncludeMorePlants: 'PLAN_LESSON_HOW_TO_INCLUDE_MORE_PLANTS',
  LessonFiber: 'PLAN_LESSON_FIBER',
  LessonWhyDiversityIsSoImportant: 'PLAN_LESSON_WHY_DIVERSITY_IS_SO_IMPORTANT',
  LessonHowToFindBalance: 'PLAN_LESSON_HOW_TO_FIND_BALANCE',
  LessonWhatHappensNext: 'PLAN_LESSON_WHAT_HAPPENS_NEXT',

  // Weekly plan and surveys
  SurveyWeeklyPlan: 'SURVEY_WEEKLY_PLAN',
  WeeklyPlanFilter: 'WEEKLY_PLAN_FILTER',
  WeeklyPlanShoppingList: 'WEEKLY_PLAN_SHOPPING_LIST',
  SurveyCompleteAdvancedHealthAssessment: 'COMPLETE_ADVANCED_HEALTH_ASSESSMENT',

  // Feedback
  FeedbackFoodSearch: 'FEEDBACK_FOOD_SEARCH',
  FeedbackRecipe: 'FEEDBACK_RECIPE',

  // Results playback and introductions
  PlaybackBloodSugarResults: 'PLAYBACK_BLOOD_SUGAR_RESULTS',
  PlaybackBloodFatResults: 'PLAYBACK_BLOOD_FAT_RESULTS',
  PlaybackMicrobiomeResults: 'PLAYBACK_BLOOD_MICROBIOME_RESULTS',
  PlaybackDietAssessmentResults: 'PLAYBACK_DIET_ASSESSMENT_RESULTS',
  YourGutHealthIntro: 'YOUR_GUT_HEALTH_INTRO',
  YourBacteriaIntro: 'YOUR_BACTERIA_INTRO',

  // Retest
  RetestScanned: 'RETEST_SCANNED',
  RetestMicrobiomeSelectStartDate: 'RETEST_MICROBIOME_SELECT_START_DATE',
  RetestLogYourMeals: 'RETEST_LOG_YOUR_MEALS',
  RetestDescribeCurrentDietSurvey: 'RETEST_CURRENT_DIET_SURVEY',
  RetestHealthAssessmentSurvey: 'RETEST_HEALTH_ASSESSMENT_SURVEY',
  RetestTestingCycleViewed: 'RETEST_TESTING_CYCLE_VIEWED',

  // Logging onboarding, features tried and tasks removed
  TestedRecipeOCR: 'TESTED_RECIPE_OCR',
  TestedDMM: 'TESTED_DMM',
  TestedDMMInSearch: 'TESTED_DMM_IN_SEARCH',
  TestedImportFromWeb: 'TESTED_IMPORT_FROM_WEB',
  TestedBarcodeScan: 'TESTED_BARCODE_SCAN',
  TestedSearch: 'TESTED_SEARCH',
  RemovedRecipeOCRTask: 'REMOVED_RECIPE_OCR_TASK',
  RemovedDMMTask: 'REMOVED_DMM_TASK',
  RemovedImportFromWebTask: 'REMOVED_IMPORT_FROM_WEB_TASK',
  RemovedBarcodeScanTask: 'REMOVED_BARCODE_SCAN_TASK',
  RemovedSearchTask: 'REMOVED_SEARCH_TASK',

  // Blood-sugar experiments
  BloodSugarExperimentFoodCombos: 'DO_A_BLOOD_SUGAR_EXPERIMENT_FOOD_COMBOS',
  BloodSugarExperimentSimpleSwaps: 'DO_A_BLOOD_SUGAR_EXPERIMENT_SIMPLE_SWAPS',
  BloodSugarExperimentMealTiming: 'DO_A_BLOOD_SUGAR_EXPERIMENT_MEAL_TIMING',
  BloodSugarExperimentPhysicalActivity: 'DO_A_BLOOD_SUGAR_EXPERIMENT_PHYSICAL_ACTIVITY',
  BloodSugarExperimentFoodSequencing: 'DO_A_BLOOD_SUGAR_EXPERIMENT_FOOD_SEQUENCING',
  BloodSugarExperimentFoodFormats: 'DO_A_BLOOD_SUGAR_EXPERIMENT_FOOD_FORMATS',
} as const;
export type ParticipantEventKey = (typeof ParticipantEventKey)[keyof typeof ParticipantEventKey];

// These functions accept any string, because some keys of the timeline aren't participant events.

/** Also true for the lessons of days 8 to 12 that ask for an experiment. */
export const isBloodSugarExperiment = (key: string): boolean => key.includes('DO_A_BLOOD_SUGAR_EXPERIMENT');

export const isPlanTask = (key: string): boolean => key === ParticipantEventKey.TaskReflectBiology;

const retakableSurveys = new Set<string>([
  ParticipantEventKey.TaskCompleteHealthAssessment,
  ParticipantEventKey.TaskDescribeYourDiet,
  ParticipantEventKey.SurveyCompleteAdvancedHealthAssessment,
]);

export const isRetakableSurvey = (key: string): boolean => retakableSurveys.has(key);
