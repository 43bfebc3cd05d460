import { DSGrid, DSText, TextLink, ToggleSwitch } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { openUrlInAppBrowser } from '~/shared/browser/open-url';
import '~/translations/en/onboarding-intro';
import { t } from '~/translations/i18n';
import { TaggedText } from '~/translations/TaggedText';
import type { TranslationKey } from '~/translations/types';

interface Props {
  isActive: boolean;
  onToggle: (isActive: boolean) => void;
  textKey: TranslationKey;
  /** URL that the highlighted words of the text open. */
  textLink?: string;
  testID: string;
  accessibilityLabel: string;
}

/** A switch for one consent, with its text. */
export function ConsentItem({ isActive, onToggle, textKey, textLink, testID, accessibilityLabel }: Props) {
  const change = t(isActive ? 'data-consent-screen.disable' : 'data-consent-screen.enable');
  const link = textLink && (
    <TextLink typography="p2Light" onPress={() => void openUrlInAppBrowser(textLink)} />
  );
  return (
    <View style={styles.row}>
      <ToggleSwitch
        isActive={isActive}
        onToggle={onToggle}
        activeColor="secondaryBrandDefault"
        testID={testID}
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={t('data-consent-screen.toggle-accessibility-hint', { value: change })}
      />
      <DSText typography="p2Light" style={styles.text}>
        <TaggedText text={textKey} elements={link ? { highlight: link } : {}} />
      </DSText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: DSGrid[16] },
  text: { flex: 1 },
});
