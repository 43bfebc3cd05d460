import { DSColumn, DSGrid, DSRoundButton, DSRow, DSScreen, DSText } from 'design-system';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NPSModal } from '~/shared/test-programme/nps-survey/NPSModal';
import type { NpsType } from '~/store/slices/nps';
import { useAppNavigation } from '~/utils/navigation';

import { DrawerRow } from '../menu/DrawerRow';

const surveys: [moment: string, type: NpsType][] = [
  ['post_test', 'PostTestNps'],
  ['post_report', 'PostInsightsNps'],
  ['mature_user', 'MatureNps'],
  ['post_plan', 'PostPlanNps'],
  ['gut_retest', 'PostGutRetestNps'],
];

/** Opens the surveys that members get. Answers are recorded like those of members. */
export function DevShowSurveyScreen() {
  const navigation = useAppNavigation();
  const { top } = useSafeAreaInsets();
  const [type, setType] = useState<NpsType>('PostTestNps');
  const [isVisible, setIsVisible] = useState(false);
  // Used as a `key`, so that each survey opens without the answers to the last one.
  const [opening, setOpening] = useState(0);

  const open = (wanted: NpsType) => {
    setType(wanted);
    setOpening(opening + 1);
    setIsVisible(true);
  };
  return (
    <DSScreen
      stickyHeader={
        <DSRow style={{ padding: DSGrid[16], paddingTop: top + DSGrid[16] }}>
          <DSRoundButton
            iconName="ArrowLeftLargeLeftAligned"
            size="m"
            variant="tertiary"
            accessibilityLabel="Back"
            onPress={navigation.goBack}
          />
        </DSRow>
      }
    >
      <DSColumn style={styles.surveys}>
        <DSText typography="lotaH5Regular" textAlign="center" accessibilityRole="header">
          Choose survey type
        </DSText>
        {surveys.map(([moment, survey]) => (
          <DrawerRow key={survey} textLabel={`Trigger ${moment} survey`} onPress={() => open(survey)} />
        ))}
      </DSColumn>
      <NPSModal key={opening} type={type} isVisible={isVisible} dismissModal={() => setIsVisible(false)} />
    </DSScreen>
  );
}

const styles = StyleSheet.create({ surveys: { gap: DSGrid[24] } });
