import { DSText, TextLink } from 'design-system';

import { useTrackFreemiumAppScreenView } from '~/analytics/freemium/use-track-screen-view';
import { writeToSupport } from '~/shared/browser/write-to-support';
import '~/translations/en/freemium-profile';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import { FreemiumProfileScreens, useAppNavigation } from '~/utils/navigation';

import { PictureScreen } from './PictureScreen';

/** Tells members who bought a test kit that they need the other edition for the tests. */
export function SwitchToMembershipAppScreen() {
  const navigation = useAppNavigation();
  useTrackFreemiumAppScreenView(FreemiumProfileScreens.SwitchToMembershipApp);
  return (
    <PictureScreen
      picture="switch-edition"
      title={t('switch-to-kiv-classic-screen.title')}
      body={t('switch-to-kiv-classic-screen.body')}
      back={navigation.goBack}
      button={{
        text: t('switch-to-kiv-classic-screen.cta'),
        onPress: () => navigation.navigate('TestKitEmail'),
      }}
    >
      <DSText typography="p3Light" color="textSecondary" textAlign="center">
        <TaggedText
          text="switch-to-kiv-classic-screen.subtext"
          elements={{
            highlight: <TextLink typography="p3Light" onPress={() => void writeToSupport('Data consent')} />,
          }}
        />
      </DSText>
    </PictureScreen>
  );
}
