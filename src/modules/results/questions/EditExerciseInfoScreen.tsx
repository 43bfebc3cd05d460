import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { QuestionCode } from '~/services/user-health-assessment/types';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppRoute } from '~/utils/navigation';

import { EditAnswersFrame } from './EditAnswersFrame';
import { HoursMinutesInput } from './HoursMinutesInput';
import { useEditedAnswers } from './use-edited-answers';

const { MODERATE_VIGOROUS_ACTIVITIES, RESISTANCE_EXERCISE, SITTING_ON_WEEKDAY } = QuestionCode;
const codes = [SITTING_ON_WEEKDAY, MODERATE_VIGOROUS_ACTIVITIES, RESISTANCE_EXERCISE];
const MINUTES = /^\d+$/;

const questions = [
  [MODERATE_VIGOROUS_ACTIVITIES, 'results-playback.edit.exercise.moderate-vigorous', 'weekly'],
  [RESISTANCE_EXERCISE, 'results-playback.edit.exercise.resistance-exercise', 'weekly'],
  [SITTING_ON_WEEKDAY, 'results-playback.edit.exercise.sitting', 'daily'],
] as const;

export function EditExerciseInfoScreen() {
  const editMode = useAppRoute<'EditExerciseInfo'>().params?.editMode ?? 'edit';
  const answers = useEditedAnswers(codes, { factor: 'activity-level', editMode, form: MINUTES });
  return (
    <EditAnswersFrame title={t('results-playback.edit.exercise.title')} editMode={editMode} answers={answers}>
      {questions.map(([code, texts, counterType]) => (
        <View key={code} style={styles.question}>
          <DSText typography="p2Light">{t(`${texts}.question`)}</DSText>
          {t(`${texts}.description`) ? (
            <DSText typography="p4Light" color="textSecondary">
              {t(`${texts}.description`)}
            </DSText>
          ) : null}
          <HoursMinutesInput
            counterType={counterType}
            value={answers.answerOf(code)}
            onChange={(minutes) => answers.change(code, minutes)}
          />
        </View>
      ))}
    </EditAnswersFrame>
  );
}

const styles = StyleSheet.create({ question: { gap: DSGrid[8] } });
