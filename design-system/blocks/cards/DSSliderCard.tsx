import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { DSAccordion } from '../accordion/DSAccordion';
import { DSLabel } from '../chips/DSLabel';
import { DSIcon } from '../icon/DSIcon';
import { DSColumn } from '../../base/DSColumn';
import { DSRow } from '../../base/DSRow';
import { DSText } from '../text/DSText';
import { DSColors } from '../tokens/colors';
import { DSBorderRadius, DSGrid } from '../tokens/spacing';
import { DSSlider } from '../touch/DSSlider';

interface Props {
  text: string;
  startLabel?: string;
  endLabel?: string;
  maximumValue?: number;
  sliderInitValue?: number;
  onValueChange: (value: number) => void;
  errorMessage?: string;
  sliderAccessibilityHint?: string;
  viewKey: string;
}

/** A card with a question, and a slider to answer it. */
export function DSSliderCard({
  text,
  startLabel,
  endLabel,
  maximumValue,
  sliderInitValue,
  onValueChange,
  errorMessage,
  sliderAccessibilityHint,
  viewKey,
}: Props) {
  const [chosenValue, setChosenValue] = useState(sliderInitValue);

  const choose = (value: number) => {
    setChosenValue(value);
    onValueChange(value);
  };

  return (
    <DSColumn style={styles.card}>
      <DSRow style={styles.header}>
        <DSText typography="p1Regular" style={styles.question}>
          {text}
        </DSText>
        {chosenValue === undefined ? null : (
          <View style={styles.value}>
            <DSLabel variant="secondary" size="m" text={String(chosenValue)} shouldFitContainer />
          </View>
        )}
      </DSRow>
      <View style={styles.slider}>
        <DSSlider
          onValueChange={choose}
          maximumValue={maximumValue}
          initProgress={sliderInitValue}
          accessibilityLabel={text}
          accessibilityHint={sliderAccessibilityHint}
        />
      </View>
      <DSRow style={styles.ends}>
        <DSText typography="p3Light" color="textSecondary" style={styles.end}>
          {startLabel}
        </DSText>
        <DSText typography="p3Light" color="textSecondary" textAlign="right" style={styles.end}>
          {endLabel}
        </DSText>
      </DSRow>
      <DSAccordion isExpanded={Boolean(errorMessage)} viewKey={`${viewKey}-error`}>
        {errorMessage ? (
          <DSRow style={styles.error}>
            <DSIcon name="Warning" size="m" color="textFailure" />
            <DSText
              typography="p2Regular"
              color="textFailure"
              accessibilityRole="alert"
              style={styles.errorText}
            >
              {errorMessage}
            </DSText>
          </DSRow>
        ) : null}
      </DSAccordion>
    </DSColumn>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: DSColors.surfacePrimary, borderRadius: DSBorderRadius[8], padding: DSGrid[16] },
  header: { alignItems: 'flex-start', justifyContent: 'space-between', minHeight: DSGrid[32] },
  question: { flexShrink: 1, maxWidth: '80%' },
  value: { marginLeft: DSGrid[16], minWidth: DSGrid[40] },
  slider: { marginVertical: DSGrid[16], paddingVertical: DSGrid[4] },
  ends: { alignItems: 'flex-start', gap: DSGrid[16], justifyContent: 'space-between' },
  end: { flexShrink: 1 },
  error: { alignItems: 'center', gap: DSGrid[8], paddingTop: DSGrid[12] },
  errorText: { flexShrink: 1 },
});
