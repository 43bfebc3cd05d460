import { DSBorderRadius, DSColors, DSGrid, DSLinkButton, DSRow, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/search-screen';
import { t } from '~/translations/i18n';

/** Maximum number of items on a card. */
export const MOST_RECENTS = 10;

interface Props {
  title?: string;
  headerButton?: ReactNode;
  children: ReactNode;
  /** Set if there are more items than the card shows. */
  onViewMore?: () => void;
}

/** A card with recent meals or foods, shown before the member has typed a search term. */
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
