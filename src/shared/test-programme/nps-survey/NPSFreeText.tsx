import { DSButton, DSGrid, DSText, DSTextInput } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  placeholder: string;
  buttonLabel: string;
  maxLength: number;
  /** Called without a text if the member wrote none. */
  onSubmit: (text?: string) => void;
}

export function NPSFreeText({ title, placeholder, buttonLabel, maxLength, onSubmit }: Props) {
  const [text, setText] = useState('');
  return (
    <View style={styles.question}>
      <DSText typography="lotaH6Light" textAlign="center" accessibilityRole="header">
        {title}
      </DSText>
      <DSTextInput
        multiline
        numberOfLines={6}
        value={text}
        onChangeText={setText}
        maxLength={maxLength}
        placeholder={placeholder}
        accessibilityLabel={title}
      />
      <DSButton variant="primary" size="xl" text={buttonLabel} onPress={() => onSubmit(text || undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({ question: { gap: DSGrid[24] } });
