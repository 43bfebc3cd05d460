import { DSButton, DSGrid, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/shell';
import { t } from '~/translations/i18n';

interface Props {
  /** Says what couldn't be loaded. */
  title?: string;
  body?: string;
  /** Use `variant` if the page has a main button of its own. */
  button?: { variant?: 'tertiary' | 'quaternary'; text?: string };
  onTryAgain: () => unknown;
  /** Further buttons, such as one to go back. */
  children?: ReactNode;
}

/**
 * Replaces a page that couldn't be loaded, and offers to try again. For a part of a page, use
 * `LoadFailureLine`.
 */
export const LoadFailure = ({ title, body, button, onTryAgain, children }: Props) => (
  <View style={styles.page}>
    <View style={styles.texts}>
      <DSText typography="nantesH6Light" textAlign="center" accessibilityRole="header">
        {title ?? t('load-failure.title')}
      </DSText>
      <DSText typography="p2Light" color="textSecondary" textAlign="center">
        {body ?? t('load-failure.body')}
      </DSText>
    </View>
    <View style={styles.buttons}>
      <DSButton
        variant={button?.variant ?? 'primary'}
        size="l"
        text={button?.text ?? t('load-failure.try-again')}
        onPress={onTryAgain}
      />
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  buttons: { gap: DSGrid[12] },
  page: { alignSelf: 'center', gap: DSGrid[32], maxWidth: 420, width: '100%' },
  texts: { gap: DSGrid[8] },
});
