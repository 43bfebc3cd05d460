import { DSBorderRadius, DSButton, DSColors, DSGrid, DSImage, DSText, DSTextBlock } from 'design-system';
import { differenceInCalendarDays } from 'date-fns';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { CelebrationFrame } from '~/shared/app-modal/celebration/CelebrationFrame';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { ProgramCompletionType } from '~/shared/programs/program-types';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { newDateWithArgs } from '~/utils/dates';

import { programImages } from '../program-images';
import { useShowOverview } from '../use-show-overview';
import { useCompletionEvents } from './use-completion-events';

declare module '~/shared/app-modal/modal-requests' {
  interface AppModalInputs {
    PROGRAM_COMPLETE: {
      program: {
        title: string;
        startDateTime?: string | null;
        endDateTime?: string | null;
        numberOfLevels: number;
        numberOfTasks: number;
      };
    };
  }
}

/** Celebrates the end of the programme, with its number of levels, days and tasks. */
export function ProgramComplete({ program, onClose }: AppModalContentProps<'PROGRAM_COMPLETE'>) {
  const { title, startDateTime, endDateTime, numberOfLevels, numberOfTasks } = program;
  const trackTap = useCompletionEvents({
    completion_type: ProgramCompletionType.Program,
    current_level: numberOfLevels,
    next_level: numberOfLevels,
  });
  const days = countDays(startDateTime, endDateTime);
  const cta = t('programs.complete-modal.cta');

  return (
    <CelebrationFrame onEntered={useShowOverview()}>
      <View style={styles.top}>
        <DSImage source={programImages.levelComplete} resizeMode="contain" style={styles.picture} />
        <DSText typography="p2Light" style={styles.eyebrow}>
          {t('programs.complete-modal.title')}
        </DSText>
        <DSText typography="nantesH3Light" textAlign="center" isMarkdownEnabled accessibilityRole="header">
          {title}
        </DSText>
      </View>
      <View style={styles.cards}>
        <NumberCard
          picture={programImages.completeLevels}
          number={numberOfLevels}
          label={t('programs.complete-modal.levels-label')}
        />
        {days === undefined ? null : (
          <NumberCard
            picture={programImages.completeDays}
            number={days}
            label={t('programs.complete-modal.time-label')}
          />
        )}
        <NumberCard
          picture={programImages.completeTasks}
          number={numberOfTasks}
          label={t('programs.complete-modal.task-label')}
        />
      </View>
      <DSButton
        variant="primary"
        size="l"
        text={cta}
        onPress={() => {
          trackTap('primary_cta', cta);
          onClose();
        }}
      />
    </CelebrationFrame>
  );
}

/** Returns `undefined` if a date is missing or can't be read. `newDateWithArgs` reports unreadable dates. */
function countDays(start?: string | null, end?: string | null): number | undefined {
  if (!start || !end) return undefined;
  try {
    return differenceInCalendarDays(newDateWithArgs(end), newDateWithArgs(start));
  } catch {
    return undefined;
  }
}

interface NumberCardProps {
  picture: ImageSourcePropType;
  number: number;
  label: string;
}

const NumberCard = ({ picture, number, label }: NumberCardProps) => (
  <View style={styles.card}>
    <DSImage source={picture} resizeMode="contain" style={styles.cardPicture} />
    <DSTextBlock size="XXS" isCentered label={label} title={String(number)} />
  </View>
);

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: DSGrid[8] },
  picture: { height: 160, width: 196 },
  eyebrow: { marginTop: DSGrid[32] },
  cards: { flexDirection: 'row', gap: DSGrid[8], marginVertical: DSGrid[40], width: '100%' },
  card: {
    alignItems: 'center',
    backgroundColor: DSColors.surfacePrimary,
    borderRadius: DSBorderRadius[8],
    flex: 1,
    justifyContent: 'center',
    minHeight: 128,
    padding: DSGrid[8],
    paddingBottom: DSGrid[16],
  },
  cardPicture: { height: 52, width: 52 },
});
