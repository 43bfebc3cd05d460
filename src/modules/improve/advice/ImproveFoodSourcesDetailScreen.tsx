import { DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { AdviceFoodSource } from '~/services/insights/types';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';

import { FoodSources, type SourcedAdviceType } from './FoodSources';
import { useHomeWithout } from './use-home-without';

export interface FoodSourcesParams {
  adviceType: SourcedAdviceType;
  sources: AdviceFoodSource[];
}

/** Lists all foods behind a measure. */
export function ImproveFoodSourcesDetailScreen() {
  const navigation = useAppNavigation();
  const { params } = useAppRoute<'ImproveFoodSourcesDetail'>();
  useHomeWithout(params?.sources);
  if (typeof params?.sources !== 'object') return null;

  return (
    <DSScreen
      backgroundColor="surfacePrimary"
      stickyHeader={
        <DSTopNavigation
          colorVariant="white"
          title={t(`improve.food-sources-detail.${params.adviceType}.title`)}
          back={navigation.goBack}
        />
      }
    >
      <View style={styles.sources}>
        <FoodSources sources={params.sources} />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ sources: { gap: DSGrid[8], paddingBottom: DSGrid[16] } });
