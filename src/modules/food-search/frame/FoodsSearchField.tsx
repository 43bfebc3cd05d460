import { DSText, DSTextField, DSTopNavigation, Touchable } from 'design-system';
import type { ScrollOffset } from 'design-system/blocks/screen/scroll-offset';
import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { afterInteractions } from '~/platform/deferred-work';
import '~/translations/en/foods';
import { t } from '~/translations/i18n';

interface Props {
  text: string;
  onChangeText: (text: string) => void;
  onCancel: () => void;
  scrollY?: ScrollOffset;
}

/** A search field with a cancel button, for searches outside meal logging. */
export function FoodsSearchField({ text, onChangeText, onCancel, scrollY }: Props) {
  const input = useRef<TextInput>(null);
  useEffect(() => afterInteractions(() => input.current?.focus()), []);

  const field = (
    <DSTextField
      ref={input}
      variant="secondary"
      textInputLeftIcon="Search"
      placeholder={t('foods.search-bar')}
      value={text}
      onChangeText={onChangeText}
    />
  );
  const cancel = (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t('foods.filtered-combined-search.search-cancel-button.accessibilityLabel')}
      accessibilityHint={t('foods.filtered-combined-search.search-cancel-button.accessibilityHint')}
      hitSlop={12}
      onPress={onCancel}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <DSText typography="p3Regular">{t('foods.filtered-combined-search.search-cancel-button.text')}</DSText>
    </Touchable>
  );
  return (
    <DSTopNavigation
      colorVariant="white"
      scrollY={scrollY}
      middleItems={{ defaultState: { items: [{ item: field }] } }}
      rightItems={{ defaultState: { items: [{ item: cancel }] } }}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
