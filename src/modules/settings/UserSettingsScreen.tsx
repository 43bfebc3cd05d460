import { DSBorderRadius, DSColors, DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/user-settings';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { AccountBlock } from './AccountBlock';
import { AlphaInfo } from './AlphaInfo';
import { useAppSettingsItems } from './items/use-app-settings-items';
import { useFeedbackSurvey } from './items/use-feedback-survey';
import { useHelpAndAccountItems } from './items/use-help-and-account-items';
import { useStartDateItems } from './items/use-start-date-items';
import { useSurveyItems } from './items/use-survey-items';
import { SettingsMenuBlock } from './SettingsMenuBlock';
import { VersionItem } from './VersionItem';

export function UserSettingsScreen() {
  const navigation = useAppNavigation();
  const appSettings = useAppSettingsItems();
  const surveys = useSurveyItems();
  const startDates = useStartDateItems();
  const { survey, feedback } = useFeedbackSurvey();
  const helpAndAccount = useHelpAndAccountItems();

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation colorVariant="grey" title={t('user-settings.title')} back={navigation.goBack} />
      }
    >
      <View style={styles.body}>
        <SettingsMenuBlock title={t('user-settings.app-settings')} menuItems={appSettings} />
        <AccountBlock />
        <SettingsMenuBlock title={t('user-settings.surveys')} menuItems={surveys} />
        <SettingsMenuBlock title={t('user-settings.feedback')} menuItems={feedback} />
        <SettingsMenuBlock title={t('user-settings.start-date')} menuItems={startDates} />
        <SettingsMenuBlock title={t('user-settings.help-and-account')} menuItems={helpAndAccount} />
        <View style={styles.build}>
          <AlphaInfo />
          <VersionItem />
        </View>
      </View>
      {survey}
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  body: { gap: DSGrid[16] },
  build: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    gap: DSGrid[8],
    padding: DSGrid[16],
  },
});
