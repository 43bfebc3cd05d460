import spiralBackground from 'assets/images/community/spiral-background.png';
import communityGuidelines4 from 'assets/images/community/guidelines/CelebrateBodies.jpg';
import communityGuidelines3 from 'assets/images/community/guidelines/NoHateSpeech.jpg';
import communityGuidelines1 from 'assets/images/community/guidelines/NoMedicalAdvice.jpg';
import communityGuidelines2 from 'assets/images/community/guidelines/PracticeKindness.jpg';
import communityGuidelines5 from 'assets/images/community/guidelines/RespectPrivacy.jpg';
import communityGuidelines6 from 'assets/images/community/guidelines/StayOnTopic.jpg';

import pendingAllocationImage from 'assets/images/community/pending-allocation.png';

export const communityImages = {
  pendingAllocationImage,
  spiralBackground,
  communityGuidelines1,
  communityGuidelines2,
  communityGuidelines3,
  communityGuidelines4,
  communityGuidelines5,
  communityGuidelines6,
};
