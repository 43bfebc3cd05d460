import { DSBottomActions, DSGrid, DSScreen, DSText, DSTopNavigation } from 'design-system';
import { Image, StyleSheet, View } from 'react-native';

import { planningGenerationFailed } from '~/shared/planning/planning-images';
import { openIntercomChat } from '~/shared/support/kiv-intercom';
import '~/translations/en/planning';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import { useAppNavigation } from '~/utils/navigation';

/** Shown in place of a planning screen if its data couldn't be created or loaded. */
export function PlanLoadingErrorScreen({ handleRetryPress }: { handleRetryPress: () => void }) {
  const navigation = useAppNavigation();
  const goBack = () => navigation.goBack();
  const chat = (
    <DSText
      typography="p2Light"
      color="textSecondary"
      textDecorationLine="underline"
      accessibilityRole="button"
      onPress={() => void openIntercomChat('meal_plan_screen')}
    />
  );
  return (
    <DSScreen
      backgroundColor="surfaceQuinary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" back={goBack} />}
      stickyFooter={
        <DSBottomActions
          buttons={[
            {
              variant: 'tertiary',
              size: 'xl',
              text: t('planning.error.go-to-plan-btn'),
              accessibilityHint: t('planning.error.go-to-plan-accessibility-hint'),
              onPress: goBack,
            },
            {
              variant: 'primary',
              size: 'xl',
              text: t('planning.error.retry-btn'),
              accessibilityHint: t('planning.error.retry-accessibility-hint'),
              onPress: handleRetryPress,
            },
          ]}
        />
      }
    >
      <View style={styles.column}>
        <Image source={planningGenerationFailed} accessible={false} style={styles.picture} />
        <DSText typography="p1Regular" textAlign="center" accessibilityRole="header">
          {t('planning.intro.fetch-error.title')}
        </DSText>
        <DSText typography="p2Light" color="textSecondary" textAlign="center">
          <TaggedText text="planning.intro.fetch-error.body" elements={{ underline: chat }} />
        </DSText>
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    alignSelf: 'center',
    flexGrow: 1,
    gap: DSGrid[12],
    justifyContent: 'center',
    maxWidth: 295,
  },
  picture: { height: 97, width: 144 },
});
