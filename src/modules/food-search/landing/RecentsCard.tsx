import { DSBorderRadius, DSColors, DSGrid, DSLinkButton, DSRow, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

/** As many as a card shows. */
export const MOST_RECENTS = 10;

interface Props {
  title?: string;
  headerButton?: ReactNode;
  children: ReactNode;
  /** Where there are more than the card shows. */
  onViewMore?: () => void;
}

/** What the member ate lately, on the landing of the search. */
export const RecentsCard = ({ title, headerButton, children, onViewMore }: Props) => (
  <View style={styles.card}>
    {title ? (
      <DSRow style={styles.header}>
        <DSText typography="p1Regular" accessibilityRole="header">
          {title}
        </DSText>
        {headerButton}
      </DSRow>
    ) : null}
    {children}
    {onViewMore ? (
      <DSLinkButton
        size="s"
        iconName="ArrowRightSmallCentreAligned"
        iconPosition="right"
        text={t('search-screen.landing-recent-meals-view-more')}
        onPress={onViewMore}
      />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    gap: DSGrid[16],
    padding: DSGrid[16],
  },
  header: { alignItems: 'center', justifyContent: 'space-between' },
});
