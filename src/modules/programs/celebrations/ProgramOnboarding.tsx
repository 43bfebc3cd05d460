import { DSBorderRadius, DSButton, DSColors, DSGrid, DSIcon, DSText, DSTextBlock } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';

const points = [
  { number: 1, icon: 'Lightbulb' },
  { number: 2, icon: 'Target' },
  { number: 3, icon: 'Ai' },
] as const;

/** Explains in three points what programmes are. */
export const ProgramOnboarding = ({ onPress }: AppModalContentProps<'PROGRAM_ONBOARDING'>) => (
  <View style={styles.content}>
    <View style={styles.head}>
      <DSText typography="nantesH3Light" isMarkdownEnabled textAlign="center" accessibilityRole="header">
        {t('programs.onboarding-modal.title')}
      </DSText>
      <DSText typography="p3Light" textAlign="center">
        {t('programs.onboarding-modal.subtitle')}
      </DSText>
    </View>
    {points.map(({ number, icon }) => (
      <View key={number} style={styles.point}>
        <View style={styles.tile}>
          <DSIcon name={icon} size="l" color="textPrimary" />
        </View>
        <View style={styles.text}>
          <DSTextBlock
            size="XS"
            title={t(`programs.onboarding-modal.item-${number}.title`)}
            body={t(`programs.onboarding-modal.item-${number}.body`)}
          />
        </View>
      </View>
    ))}
    <DSButton
      variant="primary"
      size="xl"
      text={t('programs.onboarding-modal.cta')}
      accessibilityLabel="View program overview"
      accessibilityHint="Close this modal and show the program overview screen"
      onPress={() => onPress()}
    />
  </View>
);

const styles = StyleSheet.create({
  content: { gap: DSGrid[24], paddingBottom: DSGrid[16], paddingTop: DSGrid[24] },
  head: { gap: DSGrid[8], paddingHorizontal: DSGrid[16] },
  point: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[16], paddingHorizontal: DSGrid[8] },
  tile: {
    alignItems: 'center',
    backgroundColor: DSColors.primaryBrandDefault,
    borderRadius: DSBorderRadius[12],
    height: DSGrid[48],
    justifyContent: 'center',
    width: DSGrid[48],
  },
  text: { flex: 1 },
});
