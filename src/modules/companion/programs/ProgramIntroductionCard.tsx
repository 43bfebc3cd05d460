import { DSBorderRadius, DSChip, DSColorPalette, DSGrid, DSIcon, DSText } from 'design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { analyticsService } from '~/analytics/classic/analytics-service';
import { useGetProgramOverviewQuery, useGetUserProgramQuery } from '~/services/programs/endpoints';
import { mapProgram, mapUserProgram } from '~/services/programs/mappers';
import { getTimeEstimateChipProps } from '~/shared/programs/chips';
import { ProgramBaseCard } from '~/shared/programs/ProgramBaseCard';
import { ProgramState } from '~/shared/programs/program-types';
import { openProgram } from '~/store/slices/program';
import { useAppDispatch } from '~/store/store';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { getSupportedLocaleStringFromCurrentLanguage } from '~/translations/locale';
import { useAppNavigation } from '~/utils/navigation';

import { useComponentPayload } from '../list/component-context';
import { useLeaveListWhen } from '../list/display-context';

/** Introduces the programme that the service sent with the component. */
export function CompanionProgramNotStartedCard() {
  const payload = useComponentPayload();
  return payload?.programId ? <ProgramIntroductionCard programId={payload.programId} /> : null;
}

/** Introduces a programme that hasn't started yet or is already completed. */
export function ProgramIntroductionCard({
  programId,
  userProgramId,
}: {
  programId: string;
  userProgramId?: string;
}) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const locale = getSupportedLocaleStringFromCurrentLanguage();
  const own = useGetUserProgramQuery({ id: userProgramId ?? '', locale }, { skip: !userProgramId });
  const overview = useGetProgramOverviewQuery({ id: programId, locale }, { skip: Boolean(userProgramId) });
  const program = own.data?.program ?? overview.data;
  const levels = own.data?.levels ?? overview.data?.levels ?? [];
  const isCompleted = own.data?.status === 'COMPLETED';

  const isLoading = own.isLoading || overview.isLoading;
  useLeaveListWhen(!program && !isLoading);

  const content = program?.datocms_schema;
  const program_title = content?.name;
  const program_internal_id = program?.internal_id ?? '';
  const version = program?.version ?? '';
  useEffect(() => {
    const details = describeProgram(program_title, program_internal_id, version);
    analyticsService.track({ type: 'program_homepage_card_viewed', ...details });
  }, [program_title, program_internal_id, version]);

  if (!program) return <ProgramBaseCard isLoading minHeight={240} />;
  const image = content?.header_thumbnail?.src;
  return (
    <ProgramBaseCard
      minHeight={240}
      backgroundImageSource={image ? { uri: image } : undefined}
      accessibilityLabel={program.name}
      onPress={() => {
        const details = describeProgram(program_title, program_internal_id, version);
        analyticsService.track({ type: 'program_homepage_card_tapped', tap_location: 'content', ...details });
        if (own.data) dispatch(openProgram(mapUserProgram(own.data)));
        else if (overview.data) dispatch(openProgram(mapProgram(overview.data)));
        navigation.navigate('ProgramOverview');
      }}
      style={styles.card}
    >
      <View style={styles.pill}>
        <DSText typography="p4Regular" color="textSuccess">
          {t(`programs.program-cards.${isCompleted ? 'completed' : 'not-started'}.chip-text`)}
        </DSText>
      </View>
      <DSText typography="nantesH3Light" color="textInverse" isMarkdownEnabled style={styles.name}>
        {program.name ?? ''}
      </DSText>
      <View style={styles.foot}>
        <DSChip {...getTimeEstimateChipProps(content?.time_estimate ?? '')} />
        <DSChip size="M" text={`${levels.length} Levels`} leftIconName="List" />
        <View style={styles.arrow}>
          <DSIcon name="ArrowRightSmallCentreAligned" size="m" color="textInverse" />
        </View>
      </View>
    </ProgramBaseCard>
  );
}

function describeProgram(program_title: string | undefined, program_internal_id: string, version: string) {
  const [program_major_version = '', program_minor_version = ''] = version.split('.');
  return {
    program_state: ProgramState.NotStarted,
    program_title,
    program_internal_id,
    program_major_version,
    program_minor_version,
  };
}

const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', padding: DSGrid[16] },
  pill: {
    alignSelf: 'flex-start',
    backgroundColor: DSColorPalette.decorative.lime[200],
    borderRadius: DSBorderRadius.full,
    paddingHorizontal: DSGrid[12],
    paddingVertical: DSGrid[4],
  },
  name: { marginVertical: DSGrid[40] },
  foot: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: DSGrid[8] },
  arrow: { alignItems: 'flex-end', flexGrow: 1 },
});
