import {
  DSBottomActions,
  DSDefaultScreenHorizontalPadding,
  DSGrid,
  DSScreen,
  DSScreenColumn,
  DSText,
  DSTopNavigation,
} from 'design-system';
import { FlatList, StyleSheet } from 'react-native';

import { copyText } from '~/platform/clipboard';
import { DefaultUIMessageDismissTime, useMessage } from '~/shared/messages/use-message';
import { clearRequestLog } from '~/store/slices/dev';
import { useAppDispatch, useAppSelector } from '~/store/store';
import { useAppNavigation } from '~/utils/navigation';

import { LogEntryItem } from './LogEntryItem';

/** Shows the last requests to our services, oldest first. */
export function DevUserRequestLogsScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showToast } = useMessage();
  const logs = useAppSelector((state) => state.dev.logs);

  const copyLogs = async () => {
    const body = await copyText(JSON.stringify(logs, null, 2)).then(
      () => 'Logs copied to clipboard',
      () => 'The logs could not be copied',
    );
    showToast(body, { dismissAfter: DefaultUIMessageDismissTime });
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      scrollDisabled
      horizontalPadding={false}
      stickyHeader={
        <DSTopNavigation colorVariant="transparent" title="User request logs" back={navigation.goBack} />
      }
      stickyFooter={
        <DSBottomActions
          buttons={[
            {
              variant: 'primary',
              size: 'xl',
              text: 'Copy logs',
              accessibilityHint: 'Copy logs to clipboard',
              onPress: copyLogs,
            },
            {
              variant: 'tertiary',
              size: 'xl',
              text: 'Clear logs',
              accessibilityHint: 'Clear logs',
              onPress: () => void dispatch(clearRequestLog()),
            },
          ]}
        />
      }
    >
      <FlatList
        data={logs}
        keyExtractor={({ startTime }, index) => `${startTime}-${index}`}
        renderItem={({ item }) => <LogEntryItem item={item} />}
        ListEmptyComponent={<DSText typography="lotaH3Regular">No logs</DSText>}
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
      />
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  list: {
    ...DSScreenColumn,
    gap: DSGrid[12],
    paddingBottom: DSGrid[24],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
  },
});
