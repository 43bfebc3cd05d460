import { DSButton, DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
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
    if (await saveDiet(diet)) navigation.navigate('Plan', { source: 'planning' });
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
        <DSButton variant="primary" size="xl" text={t('planning.dietary-requirements.save')} onPress={save} />
      }
    >
      <View style={styles.chips}>
        <DietaryPreferencesChips diet={diet} onPreferencesChange={chooseDiet} />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ chips: { paddingTop: DSGrid[32] } });
