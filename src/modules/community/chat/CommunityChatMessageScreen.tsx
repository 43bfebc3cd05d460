import { DSGrid, DSText } from 'design-system';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { LoadedScreen } from '~/shared/lists/LoadedScreen';
import '~/translations/en/community-chat';
import { t } from '~/translations/i18n';

type Props<Data> = Pick<ComponentProps<typeof LoadedScreen<Data>>, 'query' | 'children'>;

/**
 * Shows its children once `query` has data. Until then, shows a loading message, or an error with a retry
 * button.
 */
export const CommunityChatMessageScreen = <Data,>(props: Props<Data>) => (
  <LoadedScreen
    {...props}
    topBar={{ colorVariant: 'transparent', title: t('community-chat.screen-header-title') }}
    placeholder={
      <View style={styles.page}>
        <DSText typography="lotaH6Light" textAlign="center">
          {t('community-chat.chat-room.loading')}
        </DSText>
      </View>
    }
  />
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: DSGrid[16] },
});
