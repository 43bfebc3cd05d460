import { DSBorderRadius, DSColors, DSGrid, DSLinkButton, DSRow, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { CurrentSuggestion } from '~/services/insights/types';
import '~/translations/en/improve';
import { t } from '~/translations/i18n';

import { ConversationalCard } from './ConversationalCard';

interface Props {
  suggestions: readonly CurrentSuggestion[];
  onEditFocusAreasPress: () => void;
}

/** Lists the focus areas that the member has chosen, before they confirm them. */
export function ConfirmFocusPage({ suggestions, onEditFocusAreasPress }: Props) {
  const committed = suggestions.filter(({ commitment }) => commitment === 'COMMITTED');
  const count = committed.length;
  const body = count > 1 ? 'coach-title-plural' : 'coach-title';
  return (
    <>
      <ConversationalCard body={t(`improve.checkin-flow.confirm-focus-page.${body}`, { count })} />
      {committed.map(({ id, title }, index) => (
        <FocusAreaCard key={id} index={index + 1} title={title} />
      ))}
      <DSLinkButton
        size="l"
        text={t('improve.checkin-flow.confirm-focus-page.edit-focus-areas')}
        onPress={onEditFocusAreasPress}
      />
    </>
  );
}

const FocusAreaCard = ({ index, title }: { index: number; title: string }) => (
  <DSRow style={styles.card}>
    <View style={styles.number}>
      <DSText typography="lotaH5Regular">{index}</DSText>
    </View>
    <DSText typography="p1Regular" style={styles.title}>
      {title}
    </DSText>
  </DSRow>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    gap: DSGrid[16],
    padding: DSGrid[16],
  },
  number: {
    alignItems: 'center',
    backgroundColor: DSColors.primaryBrandDefault,
    borderRadius: DSBorderRadius[12],
    justifyContent: 'center',
    minWidth: 56,
    paddingVertical: DSGrid[12],
  },
  title: { flex: 1 },
});
