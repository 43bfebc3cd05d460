import {
  DSButton,
  DSColumn,
  DSDefaultScreenHorizontalPadding,
  DSDivider,
  DSGrid,
  DSScreen,
  DSScreenColumn,
  DSText,
  DSTopNavigation,
  VerticalFlatList,
} from 'design-system';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

import { showAlert } from '~/platform/dialogs';
import {
  useGetProgramsQuery,
  useInviteUserToSpecificProgramVersionMutation,
  useUnenrollUserFromProgramMutation,
} from '~/services/programs/endpoints';
import type { ServerProgram } from '~/services/programs/types';
import { selectProgramId } from '~/store/slices/program';
import { useAppSelector } from '~/store/store';
import { getSupportedLocaleStringFromCurrentLanguage } from '~/translations/locale';
import { useAppNavigation } from '~/utils/navigation';

import { selectActiveUserProgramId } from './active-program';
import { getPhaseColor, sortByPhase } from './phases';

/** Lists all programmes, including those that members can't get yet. */
export function DevProgramsScreen() {
  const navigation = useAppNavigation();
  const { data } = useGetProgramsQuery({ locale: getSupportedLocaleStringFromCurrentLanguage() });
  const programs = useMemo(() => sortByPhase(data ?? []), [data]);
  return (
    <DSScreen
      scrollDisabled
      horizontalPadding={false}
      stickyHeader={<DSTopNavigation colorVariant="white" back={navigation.goBack} />}
    >
      <VerticalFlatList
        data={programs}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <ProgramItem program={item} />}
        ItemSeparatorComponent={Divider}
        contentContainerStyle={styles.list}
      />
    </DSScreen>
  );
}

function ProgramItem({ program }: { program: ServerProgram }) {
  const { id, name, version, phase, internal_id: internalId } = program;
  const userProgramId = useAppSelector(selectActiveUserProgramId);
  const isOwn = useAppSelector(selectProgramId) === id;
  const [invite] = useInviteUserToSpecificProgramVersionMutation();
  const [unenroll] = useUnenrollUserFromProgramMutation();

  const askForInvitation = async () => {
    const { error } = await invite({ internalId: internalId ?? '', version });
    showAlert({ title: error ? 'Error inviting, please talk to vantrel' : 'Invited successfully' });
  };
  const leave = async (ownId: string) => {
    const { error } = await unenroll({ userProgramId: ownId });
    showAlert({ title: error ? 'Error unenrolling, please talk to vantrel' : 'Unenrolled successfully' });
  };
  return (
    <DSColumn style={styles.program}>
      <DSText typography="p1Regular">{name}</DSText>
      <DSText typography="p2Light">{`Version: ${version}`}</DSText>
      <DSText typography="p2Light">
        Phase:{' '}
        <DSText typography="p2Light" color={getPhaseColor(phase)}>
          {phase}
        </DSText>
      </DSText>
      <DSText typography="p2Light">{`Internal id: ${internalId ?? ''}`}</DSText>
      {userProgramId === undefined && phase !== 'DELETED' ? (
        <DSButton variant="primary" size="m" text="Invite" onPress={askForInvitation} />
      ) : null}
      {userProgramId !== undefined && isOwn ? (
        <DSButton variant="primary" size="m" text="Unenroll" onPress={() => leave(userProgramId)} />
      ) : null}
    </DSColumn>
  );
}

const Divider = () => <DSDivider />;

const styles = StyleSheet.create({
  list: {
    ...DSScreenColumn,
    paddingBottom: DSGrid[48],
    paddingHorizontal: DSDefaultScreenHorizontalPadding,
  },
  program: { gap: DSGrid[4], paddingTop: DSGrid[16] },
});
