import { DSButton, DSGrid, DSText } from 'design-system';
import { TextInput } from 'design-system/blocks/inputs/TextInput';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useFirstFocus } from '~/platform/keyboard/use-first-focus';
import { BottomModal } from '~/shared/bottom-modal/BottomModal';
import { RefusableAmount } from '~/shared/quantity-sheet/RefusableAmount';
import '~/translations/en/create-recipes';
import { t } from '~/translations/i18n';

interface Props {
  isVisible: boolean;
  initialValue: number;
  onConfirm: (portions: number) => void;
  dismissModal: () => void;
}

/** Asks how many people the recipe serves. */
export const ServingsQuantityModal = ({ isVisible, dismissModal, ...question }: Props) => (
  <BottomModal isOpen={isVisible} setIsOpen={dismissModal}>
    <Question key={question.initialValue} {...question} />
  </BottomModal>
);

function Question({ initialValue, onConfirm }: Pick<Props, 'initialValue' | 'onConfirm'>) {
  const title = t('create-recipes.servings-quantity-edit-model-title');
  const [text, setText] = useState(String(initialValue));
  const input = useFirstFocus();
  const portions = text === '' ? initialValue : Math.round(Number(text.replace(',', '.')));
  const isRefused = !(portions > 0);
  const confirm = () => {
    if (!isRefused) onConfirm(portions);
  };
  return (
    <View style={styles.content}>
      <DSText typography="p1Regular" textAlign="center" accessibilityRole="header">
        {title}
      </DSText>
      <RefusableAmount refusal={isRefused ? t('create-recipes.servings-quantity-refusal') : undefined}>
        <TextInput
          ref={input}
          accessibilityLabel={title}
          inputMode="decimal"
          maxLength={3}
          selectTextOnFocus
          value={text}
          onChangeText={(typed) => setText(typed === '.' ? '0.' : typed)}
          onSubmitEditing={confirm}
          containerStyle={styles.field}
          style={styles.number}
        />
      </RefusableAmount>
      <DSButton
        variant="primary"
        size="xl"
        text={t('create-recipes.servings-quantity-edit-cta')}
        isDisabled={isRefused}
        onPress={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: DSGrid[24] },
  field: { alignSelf: 'center', width: 96 },
  number: { textAlign: 'center', width: '100%' },
});
