import {
  DSColorPalette,
  DSDefaultScreenHorizontalPadding,
  DSDivider,
  DSGrid,
  DSRow,
  DSScreen,
  DSScreenColumn,
  DSText,
  DSTextInput,
  DSTopNavigation,
} from 'design-system';
import { useMemo, useState, useSyncExternalStore } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { kameleeonClient } from '~/platform/feature-flags';
import { useProfile } from '~/store/slices/auth-selectors';
import { useAppNavigation } from '~/utils/navigation';

interface FlagEntry {
  /** Name of the flag in analytics, which begins with "fk_". */
  key: string;
  value: string;
}

/** Lists the feature flags, with the variations that the Classic member gets. */
export function DevKameleoonFlagsScreen() {
  const navigation = useAppNavigation();
  const [searchText, setSearchText] = useState('');
  const entries = useFlagEntries();
  const shown = entries.filter(({ key }) => key.toLowerCase().includes(searchText.toLowerCase()));

  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      keyboardAvoidingBehavior="height"
      stickyHeader={
        <>
          <DSTopNavigation colorVariant="white" title="Kameleoon flags" back={navigation.goBack} />
          <View style={styles.search}>
            <DSTextInput
              iconName="Search"
              placeholder="Kameleoon flagname"
              value={searchText}
              onChangeText={setSearchText}
              autoCapitalize="none"
              autoCorrect={false}
            />
          </View>
        </>
      }
    >
      <FlatList
        data={shown}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <FlagEntryItem item={item} />}
        ItemSeparatorComponent={DSDivider}
        ListEmptyComponent={<DSText typography="lotaH3Regular">No feature flags</DSText>}
        contentContainerStyle={styles.list}
        keyboardShouldPersistTaps="handled"
      />
    </DSScreen>
  );
}

const FlagEntryItem = ({ item }: { item: FlagEntry }) => (
  <DSRow style={styles.row}>
    <DSText typography="p2Light" color="textSecondary" style={styles.key}>
      {item.key}
    </DSText>
    <DSText typography="p2Regular" textAlign="right" style={styles.value}>
      {item.value}
    </DSText>
  </DSRow>
);

function useFlagEntries(): FlagEntry[] {
  const isInitialized = useSyncExternalStore(kameleeonClient.onInitialized, kameleeonClient.isInitialized);
  const username = useProfile()?.username;
  return useMemo(() => (isInitialized && username ? readFlags(username) : []), [isInitialized, username]);
}

const readFlags = (username: string) =>
  kameleeonClient.getFeatureFlags().flatMap(({ key }): FlagEntry[] => {
    try {
      return [{ key: `fk_${key}`, value: kameleeonClient.getVariationKey(username, key) ?? '' }];
    } catch {
      // Skips flags for which the service can't choose a variation.
      return [];
    }
  });

const styles = StyleSheet.create({
  search: { paddingBottom: DSGrid[16], paddingHorizontal: DSDefaultScreenHorizontalPadding },
  list: {
    ...DSScreenColumn,
    paddingBottom: DSGrid[24],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
  },
  row: { gap: DSGrid[8], paddingVertical: DSGrid[12] },
  // Lets long names wrap.
  key: { flex: 2, minWidth: 0 },
  value: { color: DSColorPalette.system.indigo[500], flex: 1, minWidth: 0 },
});
