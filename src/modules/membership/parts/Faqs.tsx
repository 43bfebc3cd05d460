import { DSCard, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/membership';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';

const questions = {
  membership: ['subscribe-reason', 'can-cancel'],
  payments: ['pre-test-charges', 'membership-charge', 'how-to-cancel', 'how-to-switch'],
} as const;

interface Props {
  pageType: keyof typeof questions;
  /** Whether the answers are expanded at first. */
  isOpened?: boolean;
}

export function Faqs({ pageType, isOpened = true }: Props) {
  return (
    <View style={styles.list}>
      {questions[pageType].map((id) => (
        <DSCard key={id} collapsible isOpened={isOpened} title={t(`membership.faqs.${id}.question`)}>
          <DSText typography="p3Light" color="textSecondary" style={styles.answer}>
            <TaggedText
              text={`membership.faqs.${id}.answer`}
              elements={{ bold: <DSText typography="p3Regular" /> }}
            />
          </DSText>
        </DSCard>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  answer: { padding: DSGrid[16], paddingTop: 0 },
  list: { gap: DSGrid[8] },
});
