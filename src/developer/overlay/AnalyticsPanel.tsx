import {
  DSBorderRadius,
  DSColors,
  DSColumn,
  DSDivider,
  DSGrid,
  DSRoundButton,
  DSRow,
  DSShadowStyleByElevation,
  DSText,
} from 'design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { clearAnalyticsEvents, type AnalyticsEventRecord } from '~/store/slices/dev';
import { useAppDispatch, useAppSelector } from '~/store/store';

import { formatEventProperties } from './format-event-properties';

/** Shows the last analytics events of the Freemium edition, on top of every screen. */
export function AnalyticsPanel() {
  const isVisible = useAppSelector(({ dev }) => dev.isAnalyticsPanelVisible);
  const [isMinimised, setIsMinimised] = useState(false);
  if (!isVisible) return null;
  if (!isMinimised) return <ExpandedPanel onMinimise={() => setIsMinimised(true)} />;
  return (
    <View style={[styles.floating, styles.tab]}>
      <DSRoundButton
        iconName="ArrowLeftSmallCentreAligned"
        variant="quinary"
        size="m"
        accessibilityLabel="Show events"
        onPress={() => setIsMinimised(false)}
      />
    </View>
  );
}

function ExpandedPanel({ onMinimise }: { onMinimise: () => void }) {
  const dispatch = useAppDispatch();
  const events = useAppSelector(({ dev }) => dev.analyticsEvents);
  return (
    <View style={[styles.floating, styles.panel]}>
      <DSRow style={styles.header}>
        <DSText typography="p2Regular" accessibilityRole="header" style={styles.title}>
          Freemium Analytics Track Events
        </DSText>
        <DSRoundButton
          iconName="CloseSmall"
          variant="quinary"
          size="m"
          accessibilityLabel="Clear events"
          onPress={() => void dispatch(clearAnalyticsEvents())}
        />
        <DSRoundButton
          iconName="ArrowRightSmallCentreAligned"
          variant="quinary"
          size="m"
          accessibilityLabel="Hide events"
          onPress={onMinimise}
        />
      </DSRow>
      <DSDivider />
      <ScrollView contentContainerStyle={styles.events}>
        {events.length === 0 ? (
          <DSText typography="p3Light" color="textSecondary" textAlign="center">
            No events recorded yet
          </DSText>
        ) : null}
        {events.toReversed().map((event, place) => (
          <EventCard key={events.length - place} event={event} />
        ))}
      </ScrollView>
    </View>
  );
}

const EventCard = ({ event: { name, properties } }: { event: AnalyticsEventRecord }) => (
  <DSColumn style={styles.event}>
    <DSText typography="p3Regular">{name}</DSText>
    <DSColumn style={styles.properties}>
      {formatEventProperties(properties).map(([property, value]) => (
        <DSRow key={property} style={styles.property}>
          <DSText typography="p4Light">{`${property}:`}</DSText>
          <DSText typography="p4Light" color="textSecondary" style={styles.value}>
            {value}
          </DSText>
        </DSRow>
      ))}
    </DSColumn>
  </DSColumn>
);

const styles = StyleSheet.create({
  floating: { backgroundColor: DSColors.surfacePrimary, position: 'absolute', top: 100, zIndex: 1000 },
  tab: { alignItems: 'center', height: 60, justifyContent: 'center', right: 0, width: 60 },
  panel: {
    ...DSShadowStyleByElevation[5],
    borderRadius: DSBorderRadius[12],
    height: '50%',
    right: DSGrid[8],
    width: '90%',
  },
  header: { alignItems: 'center', gap: DSGrid[8], padding: DSGrid[12] },
  title: { flex: 1 },
  events: { gap: DSGrid[8], padding: DSGrid[12] },
  event: {
    backgroundColor: DSColors.surfaceSecondary,
    borderRadius: DSBorderRadius[8],
    gap: DSGrid[4],
    padding: DSGrid[8],
  },
  properties: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    padding: DSGrid[8],
  },
  property: { gap: DSGrid[4] },
  value: { flex: 1 },
});
