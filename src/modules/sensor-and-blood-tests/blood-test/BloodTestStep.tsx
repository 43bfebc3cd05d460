import { DSButton, DSScreen, DSStoryInformationPage, DSTopNavigation } from 'design-system';
import type { ImageSourcePropType } from 'react-native';

import { useHardwareBack } from '~/platform/hardware-back/use-hardware-back';
import type { StoryAnswer } from '~/shared/task-screens/StoryButtons';
import { StoryCustomBody } from '~/shared/task-screens/StoryCustomBody';
import type { TranslationKey } from '~/translations/types';

interface Props {
  image: ImageSourcePropType;
  miniTitle: string;
  title: string;
  body: TranslationKey;
  button: StoryAnswer & { accessibilityHint?: string };
  screenTitle?: string;
  onBack?: () => void;
  onClose: () => void;
}

/** A step of a blood test that has a screen to itself. */
export function BloodTestStep({ body, button, screenTitle, onBack, onClose, ...page }: Props) {
  // Behind the steps that follow a logged test stands what logs it.
  useHardwareBack(() => {
    (onBack ?? onClose)();
    return true;
  });
  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      stickyHeader={
        <DSTopNavigation colorVariant="white" title={screenTitle} back={onBack} close={onClose} />
      }
    >
      <DSStoryInformationPage
        {...page}
        style={{ paddingTop: 0 }}
        storyCustomBody={<StoryCustomBody bodyTranslationKey={body} />}
        bottomView={<DSButton variant="primary" size="xl" {...button} />}
      />
    </DSScreen>
  );
}
