import { DSButton, DSGrid, DSImage, DSText } from 'design-system';
import { endOfDay, startOfDay } from 'date-fns';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { useGetProgramsLevelPlaybackQuery } from '~/services/reflections/endpoints';
import { CelebrationFrame } from '~/shared/app-modal/celebration/CelebrationFrame';
import type { AppModalContentProps } from '~/shared/app-modal/modal-requests';
import { selectActiveLevelIndex, selectLevelByIndex } from '~/store/slices/program';
import '~/translations/en/programs';
import { t } from '~/translations/i18n';
import { simpleStripHtmlTags } from '~/utils/format-text';
import { ProgramCompletionType, skipRerender } from '~/shared/programs/program-types';

import { programImages } from '../program-images';
import { useShowOverview } from '../use-show-overview';
import { generatePlaybackComponentProps } from './playback';
import { PlaybackList } from './PlaybackList';
import { useCompletionEvents } from './use-completion-events';

/** Celebrates the end of a level, and shows how the member's measures have changed. */
export function ProgramLevelComplete({ onClose }: AppModalContentProps<'PROGRAM_LEVEL_COMPLETE'>) {
  // The active level follows the completed one. Its index, from 0, is the number of the completed level, from
  // 1.
  const level = useSelector(selectActiveLevelIndex, skipRerender) ?? 0;
  const completed = useSelector(selectLevelByIndex(level - 1), skipRerender);
  const before = useSelector(selectLevelByIndex(level - 2), skipRerender);
  const [today] = useState(() => new Date());
  const { data } = useGetProgramsLevelPlaybackQuery({
    fromDatetime: before?.startedAt ?? startOfDay(today).toISOString(),
    toDatetime: completed?.completedAt ?? endOfDay(today).toISOString(),
  });
  const trackTap = useCompletionEvents({
    completion_type: ProgramCompletionType.Level,
    unlocked_title: simpleStripHtmlTags(completed?.title ?? ''),
    current_level: level,
    next_level: level + 1,
  });

  const cta = t('programs.levels.complete-modal.cta');
  return (
    <CelebrationFrame onEntered={useShowOverview()}>
      <View style={styles.badge}>
        <DSImage source={programImages.levelCompleteBadge} resizeMode="contain" style={styles.badgePicture} />
        <DSText
          typography="nantesH1Light"
          textAlign="center"
          accessibilityLabel={t('programs.levels.complete-modal.level-label', { levelNumber: level })}
        >
          {level}
        </DSText>
      </View>
      <View style={styles.texts}>
        <DSText typography="nantesH3Light" color="textInverse" textAlign="center" accessibilityRole="header">
          {t('programs.levels.complete-modal.title')}
        </DSText>
        <DSText typography="p2Light" color="textInverse" textAlign="center" isMarkdownEnabled>
          {completed?.completedDescription ?? ''}
        </DSText>
      </View>
      <PlaybackList items={generatePlaybackComponentProps(data?.playback_data, completed?.playback)} />
      <View style={styles.button}>
        <DSButton
          variant="primary"
          size="l"
          text={cta}
          onPress={() => {
            trackTap('primary_cta', cta);
            onClose();
          }}
        />
      </View>
    </CelebrationFrame>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', flexGrow: 1, justifyContent: 'center', minHeight: 192 },
  badgePicture: { height: 192, position: 'absolute', width: 294 },
  texts: { gap: DSGrid[8], marginVertical: DSGrid[24], paddingHorizontal: DSGrid[16] },
  button: { marginTop: DSGrid[32], width: '100%' },
});
