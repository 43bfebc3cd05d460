import { DSButton, DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { Loaded } from '~/shared/lists/Loaded';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import { useDietChoice, useSaveDiet } from './diet-choice';
import { DietaryPreferencesChips } from './DietaryPreferencesChips';

export function DietaryRequirementsSettingsScreen() {
  const navigation = useAppNavigation();
  const [diet, chooseDiet] = useDietChoice();
  const saveDiet = useSaveDiet({ source: 'planning', action: 'update' });

  useEffect(() => {
    analyticsService.track({ type: 'preferences_settings_viewed', source: 'planning' });
  }, []);

  const save = async () => {
    if (diet.currentData === undefined) return;
    if (await saveDiet(diet.currentData)) navigation.popTo('Plan', { source: 'planning' }, { merge: true });
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="transparent"
          title={t('planning.dietary-requirements.top-navigation-title')}
          back={() => navigation.goBack()}
        />
      }
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t('planning.dietary-requirements.save')}
          isDisabled={diet.currentData === undefined}
          onPress={save}
        />
      }
    >
      <Loaded query={diet}>
        {(known) => (
          <View style={styles.chips}>
            <DietaryPreferencesChips diet={known} onPreferencesChange={chooseDiet} />
          </View>
        )}
      </Loaded>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ chips: { paddingTop: DSGrid[32] } });
