import {
  DSBorderRadius,
  DSColors,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSRoundButton,
  DSRow,
  DSText,
  DSTypography,
} from 'design-system';
import { useScaledTextStyle } from 'design-system/base/font-scale';
import { MessageQuote } from 'design-system/blocks/chat/MessageQuote';
import { useGrowingField } from 'design-system/blocks/inputs/use-growing-field';
import { useEffect, useRef } from 'react';
import { Platform, StyleSheet, TextInput, View } from 'react-native';

import type { ChatMessage } from '~/shared/community-chat/chat-records';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

import { nameOfSender } from './MessageBubble';
import { withoutFormatting } from './read-formatting';
import { useWriting } from './use-writing';

/** The message that the member is replying to or editing. */
export interface MessageContext {
  kind: 'quotedReply' | 'editMessage';
  message: ChatMessage;
}

export function MessageInput(props: Parameters<typeof useWriting>[0]) {
  const { context } = props;
  const { text, onChangeText, onCancelContext, onSend } = useWriting(props);
  const input = useRef<TextInput>(null);
  const inputStyle = useScaledTextStyle(styles.input, {});
  useGrowingField(input, text);
  useEffect(() => {
    if (context) input.current?.focus();
  }, [context]);

  return (
    <View style={styles.box}>
      {context ? (
        <DSRow style={styles.context}>
          <View style={styles.quote}>
            {context.kind === 'editMessage' ? (
              <DSText typography="p4Regular">{t('community-chat.message.editing')}</DSText>
            ) : (
              <MessageQuote
                title={nameOfSender(context.message)}
                text={withoutFormatting(context.message.text)}
              />
            )}
          </View>
          <DSRoundButton
            variant="quinary"
            size="s"
            iconName="CloseSmall"
            accessibilityLabel={t('community-chat.message.cancel')}
            onPress={onCancelContext}
          />
        </DSRow>
      ) : null}
      <DSRow style={styles.row}>
        <TextInput
          ref={input}
          multiline
          value={text}
          onChangeText={onChangeText}
          placeholder={t('community-chat.message.placeholder')}
          placeholderTextColor={DSColors.textTertiary}
          accessibilityLabel={t('community-chat.message.placeholder')}
          testID="chat-input"
          style={inputStyle}
        />
        <DSRoundButton
          variant="primary"
          size="l"
          iconName="Send"
          accessibilityLabel={t('community-chat.message.send')}
          isDisabled={text.trim() === ''}
          onPress={onSend}
        />
      </DSRow>
    </View>
  );
}

const { fontFamily, fontSize, lineHeight } = DSTypography.p2Light;

const styles = StyleSheet.create({
  box: { gap: DSGrid[8], paddingHorizontal: DSDefaultScreenHorizontalPadding, paddingTop: DSGrid[8] },
  context: { alignItems: 'center', gap: DSGrid[8] },
  input: {
    backgroundColor: DSColors.surfacePrimary,
    borderColor: DSColors.borderPrimary,
    borderRadius: DSBorderRadius[16],
    borderWidth: 1,
    color: DSColors.textPrimary,
    flex: 1,
    fontFamily,
    fontSize,
    lineHeight,
    maxHeight: 120,
    minHeight: 44,
    paddingHorizontal: DSGrid[12],
    paddingVertical: 10,
    // Fits the height to the text. Phones do this without it.
    ...(Platform.OS === 'web' && { fieldSizing: 'content' }),
  },
  quote: { flex: 1 },
  row: { alignItems: 'flex-end', gap: DSGrid[8] },
});
