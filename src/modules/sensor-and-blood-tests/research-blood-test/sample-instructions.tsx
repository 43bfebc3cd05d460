import doResearchBloodTest4 from 'assets/images/tasks/task/do-research-blood-test/research_blood_test_4.png';
import doResearchBloodTest5 from 'assets/images/tasks/task/do-research-blood-test/research_blood_test_5.png';

import '~/translations/en/blood-tests';
import { t } from '~/translations/i18n';

import { BloodTestStep } from '../blood-test/BloodTestStep';

interface Props {
  onNext: () => void;
  onBack?: () => void;
  onClose: () => void;
}

export function SampleInstructions({ onNext, ...ways }: Props) {
  return (
    <BloodTestStep
      image={doResearchBloodTest4}
      miniTitle={t('blood-test-research.instructions.mini-title')}
      title={t('blood-test-research.instructions.title')}
      body="blood-test-research.instructions.body"
      button={{ text: t('blood-test-research.instructions.cta'), onPress: onNext }}
      {...ways}
    />
  );
}

export function SamplePackageInstructions({ onNext, ...ways }: Props) {
  return (
    <BloodTestStep
      image={doResearchBloodTest5}
      miniTitle={t('blood-test-research.package-instructions.mini-title')}
      title={t('blood-test-research.package-instructions.title')}
      body="blood-test-research.package-instructions.body"
      button={{ text: t('blood-test-research.package-instructions.cta'), onPress: onNext }}
      {...ways}
    />
  );
}
