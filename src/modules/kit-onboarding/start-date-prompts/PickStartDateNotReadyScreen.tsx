import { DSButton, DSChipGroup, DSGrid, DSScreen, DSTextBlock, DSTopNavigation } from 'design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { ParticipantEventKey } from '~/domain/test-programme/participant-event-keys';
import { submitParticipantEvent } from '~/services/journal/participant-event-thunks';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/kit-onboarding';
import { t } from '~/translations/i18n';
import { useAppNavigation, useAppRoute } from '~/utils/navigation';
import { within } from '~/utils/within';

import { leaveSteps } from '../leave-steps';

const LONGEST_WAIT_MS = 10_000;

const REASONS = ['1', '2', '3', '4', '5'] as const;
type Reason = (typeof REASONS)[number];

const textOf = (reason: Reason) => t(`pick-start-date-not-ready.chips.${reason}`);

/** Asks why the member isn't ready to choose their test day. */
export function PickStartDateNotReadyScreen() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const canHold = useAppRoute<'PickStartDateNotReady'>().params?.canHold ?? false;
  const [reasons, setReasons] = useState<Reason[]>([]);

  const submit = async () => {
    // Continues even if the answer can't be saved. The app then asks again another time.
    const event_type = ParticipantEventKey.PickStartDateNotReady;
    await within(LONGEST_WAIT_MS, dispatch(submitParticipantEvent({ event_type })));
    analyticsService.track({ type: 'pick_start_date_not_ready', values: reasons.map(textOf) });
    const next = { name: 'PickStartDate', params: { canHold } } as const;
    leaveSteps(navigation, ['PickStartDateNotReady', 'SelectStudyStartDate'], canHold ? undefined : next);
  };

  return (
    <DSScreen
      backgroundColor="surfaceSecondary"
      stickyHeader={<DSTopNavigation colorVariant="transparent" back={navigation.goBack} />}
      stickyFooter={
        reasons.length > 0 ? (
          <DSButton
            variant="primary"
            size="xl"
            text={t('pick-start-date-not-ready.submit')}
            onPress={submit}
          />
        ) : undefined
      }
    >
      <View style={styles.body}>
        <DSTextBlock
          size="L"
          title={t('pick-start-date-not-ready.title')}
          body={t('pick-start-date-not-ready.body')}
        />
        <DSChipGroup
          chipData={REASONS}
          chipTitle={textOf}
          size="XL"
          unselectedColor="surfacePrimary"
          multipleSelection
          onChipSelectionChange={setReasons}
        />
      </View>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ body: { gap: DSGrid[24], paddingTop: DSGrid[24] } });
