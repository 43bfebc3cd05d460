import { DSBorderRadius, DSColorPalette, DSColors, DSColumn, DSGrid, DSRow, DSText } from 'design-system';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { RequestRecord } from '~/store/slices/dev';
import { newDateWithArgs } from '~/utils/dates';

export const LogEntryItem = memo(function LogEntryItem({ item }: { item: RequestRecord }) {
  const { method, url, status, traceId, startTime, endTime } = item;
  return (
    <DSColumn style={styles.card}>
      <DSRow style={styles.outcome}>
        <DSText typography="p2Regular">{method}</DSText>
        <DSText typography="p2Regular" style={{ color: getStatusColor(status) }}>
          {`Status: ${status ?? ''}`}
        </DSText>
      </DSRow>
      <DSText typography="p3Light">{url}</DSText>
      <DSText typography="p3Light">{`Trace ID: ${traceId ?? 'N/A'}`}</DSText>
      <DSText typography="p3Light">{`Start time: ${newDateWithArgs(startTime).toISOString()}`}</DSText>
      <DSText typography="p3Light">{`End time: ${newDateWithArgs(endTime).toISOString()}`}</DSText>
    </DSColumn>
  );
});

/** Grey if there was no response. */
function getStatusColor(status: number | undefined): string {
  const { core, system, scores } = DSColorPalette;
  if (!status) return core.darkNeutral[500];
  if (status < 300) return system.green[400];
  if (status < 400) return system.indigo[400];
  return status < 500 ? scores.poor : system.red[400];
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[12],
    gap: DSGrid[4],
    padding: DSGrid[16],
  },
  outcome: { gap: DSGrid[16] },
});
