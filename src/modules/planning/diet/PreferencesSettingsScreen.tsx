import { DSCard, DSColumn, DSGrid, DSScreen, DSTextBlock, DSTopNavigation } from 'design-system';
import { StyleSheet } from 'react-native';

import { typeformURL } from '~/shared/browser/form-urls';
import { Loaded } from '~/shared/lists/Loaded';
import { dietaryPreferencesImage, dietaryPreferencesFeedbackImage } from '~/shared/planning/planning-images';
import { useProfile } from '~/store/slices/auth-selectors';
import { selectUserDietPreferences } from '~/store/slices/user-diet-preferences';
import { useAppSelector } from '~/store/store';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { NO_RESTRICTION, useDietChoice } from './diet-choice';

const FEEDBACK_FORM = 'dietary-preferences-feedback';

/** Leads to the member's diet settings and to a feedback form. */
export function PreferencesSettingsScreen() {
  const navigation = useAppNavigation();
  const profile = useProfile();
  const [diet] = useDietChoice();
  const { intolerances } = useAppSelector(selectUserDietPreferences);

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="transparent"
          title={t('user-preferences.dietary-preferences.title')}
          back={() => navigation.goBack()}
        />
      }
    >
      <DSColumn style={styles.content}>
        <DSTextBlock
          size="L"
          title={t('user-preferences.dietary-preferences.update')}
          body={t('user-preferences.dietary-preferences.body')}
        />
        <DSColumn style={styles.cards}>
          <Loaded query={diet} isPart>
            {(known) => (
              <DSCard
                imageSource={dietaryPreferencesImage}
                title={t('planning.dietary-requirements.top-navigation-title')}
                body={t('user-preferences.dietary-preferences.count', {
                  count: intolerances.length + (known === NO_RESTRICTION ? 0 : 1),
                })}
                rightIcon={{ name: 'ArrowRightSmallCentreAligned' }}
                onPress={() => navigation.push('DietaryRequirementsSettingsScreen')}
              />
            )}
          </Loaded>
          <DSCard
            imageSource={dietaryPreferencesFeedbackImage}
            title={t('user-preferences.dietary-preferences.feedback.title')}
            body={t('user-preferences.dietary-preferences.feedback.body')}
            rightIcon={{ name: 'ArrowRightSmallCentreAligned' }}
            onPress={() =>
              navigation.push('FeedbackForm', { typeformUrl: typeformURL(FEEDBACK_FORM, profile) })
            }
          />
        </DSColumn>
      </DSColumn>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  cards: { gap: DSGrid[8] },
  content: { gap: DSGrid[32], paddingTop: DSGrid[24] },
});
