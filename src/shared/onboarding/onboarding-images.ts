import appIntro4 from 'assets/images/freemium-onboarding/appIntro4.png';
import appIntro5 from 'assets/images/freemium-onboarding/appIntro5.png';
import appIntro6 from 'assets/images/freemium-onboarding/appIntro6.png';
import appIntro7 from 'assets/images/freemium-onboarding/appIntro7.png';
import jivFullBodyWave from 'assets/images/freemium-onboarding/jiv-full-body-wave.png';
import jivIntroduceMindfulEating from 'assets/images/freemium-onboarding/jiv-introduce-mindful-eating.png';
import jivStandard from 'assets/images/freemium-onboarding/jiv-standard.png';
import jivStreakCommitment from 'assets/images/freemium-onboarding/jiv-streak-commitment.png';
import jivUpfsAdditives from 'assets/images/freemium-onboarding/jiv-upfs-additives.png';
import notificationAndroid from 'assets/images/freemium-onboarding/notification-android.png';
import preDefinedMealChickenPoke from 'assets/images/freemium-onboarding/pre-defined-meal-chicken-poke.jpeg';
import preDefinedMealGrilledHalloumi from 'assets/images/freemium-onboarding/pre-defined-meal-grilled-halloumi.jpeg';
import preDefinedMealStuffedPeppers from 'assets/images/freemium-onboarding/pre-defined-meal-stuffed-peppers.jpeg';
import rechargeScoreOnboardingOne from 'assets/images/freemium-onboarding/recharge-score-onboarding-1.png';
import rechargeScoreOnboardingTwo from 'assets/images/freemium-onboarding/recharge-score-onboarding-2.png';
import rechargeScoreOnboardingThree from 'assets/images/freemium-onboarding/recharge-score-onboarding-3.png';

/** Images for the onboarding that are included in the app. */
export const onboardingImages = {
  appIntro4,
  appIntro5,
  appIntro6,
  appIntro7,
  preDefinedMealChickenPoke,
  preDefinedMealGrilledHalloumi,
  preDefinedMealStuffedPeppers,
  jivIntroduceMindfulEating,
  jivUpfsAdditives,
  jivStandard,
  notificationAndroid,
  jivStreakCommitment,
  jivFullBodyWave,
  rechargeScoreOnboardingOne,
  rechargeScoreOnboardingTwo,
  rechargeScoreOnboardingThree,
};
