import { DSBorderRadius, DSButton, DSColors, DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import '~/translations/en/shell';
import { t } from '~/translations/i18n';

interface Props {
  /** Says what couldn't be loaded. */
  title?: string;
  onTryAgain: () => unknown;
}

/** A `LoadFailure` for a part of a page. */
export const LoadFailureLine = ({ title = t('load-failure.title'), onTryAgain }: Props) => (
  <View style={styles.line}>
    <View style={styles.text}>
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

// Limits the font size, because the line is also used on pages that can't scroll.
const onFixedPages = { maxFontSizeMultiplier: 1.5 };

const styles = StyleSheet.create({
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
  text: { flexShrink: 1 },
});
