import { DSBorderRadius, DSButton, DSColors, DSGrid, DSText } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/shell';
import { t } from '~/translations/i18n';

interface Props {
  /** In the place of a page, or on a line among what is there. */
  size: 'page' | 'line';
  /** Says what is missing. */
  title?: string;
  /** Where the page has a main button of its own, or words. */
  button?: { variant: 'tertiary' | 'quaternary'; text?: string };
  onTryAgain: () => unknown;
  /** Other ways on. */
  children?: ReactNode;
}

/** Says that something couldn't be loaded, and offers another try. */
export function LoadFailure({
  size,
  title = t(`load-failure.${size}`),
  button,
  onTryAgain,
  children,
}: Props) {
  if (size === 'line') {
    return (
      <View style={styles.line}>
        <View style={styles.lineText}>
          <DSText typography="p3Regular" color="textSecondary" textAlign="center" {...onFixedPages}>
            {title}
          </DSText>
        </View>
        <DSButton
          variant="tertiary"
          size="xs"
          shouldFitContainer={false}
          text={t('load-failure.try-again')}
          onPress={onTryAgain}
          {...onFixedPages}
        />
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <View style={styles.texts}>
        <DSText typography="nantesH6Light" textAlign="center" accessibilityRole="header">
          {title}
        </DSText>
        <DSText typography="p2Light" color="textSecondary" textAlign="center">
          {t('load-failure.body')}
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
}

// A line also stands on pages that can't be scrolled.
const onFixedPages = { maxFontSizeMultiplier: 1.5 };

const styles = StyleSheet.create({
  buttons: { gap: DSGrid[12] },
  line: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[16],
    columnGap: DSGrid[12],
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingHorizontal: DSGrid[16],
    paddingVertical: DSGrid[8],
    rowGap: DSGrid[8],
  },
  lineText: { flexShrink: 1 },
  page: { alignSelf: 'center', gap: DSGrid[32], maxWidth: 420, width: '100%' },
  texts: { gap: DSGrid[8] },
});
