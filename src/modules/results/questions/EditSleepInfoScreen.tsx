import { DSGrid, DSText } from 'design-system';
import { StyleSheet, View } from 'react-native';

import { QuestionCode } from '~/services/user-health-assessment/types';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppRoute } from '~/utils/navigation';

import { EditAnswersFrame } from './EditAnswersFrame';
import { TimePickerInput } from './TimePickerInput';
import { useEditedAnswers } from './use-edited-answers';

const { SLEEP_TIME, SLEEP_TIME_DAYS_OFF, WAKE_UP_TIME, WAKE_UP_TIME_DAYS_OFF } = QuestionCode;
const codes = [SLEEP_TIME_DAYS_OFF, SLEEP_TIME, WAKE_UP_TIME_DAYS_OFF, WAKE_UP_TIME];
const TIME = /^([01]\d|2[0-3]):[0-5]\d$/;

const questions = [
  [WAKE_UP_TIME_DAYS_OFF, 'results-playback.edit.sleep.sleep-question-1'],
  [SLEEP_TIME_DAYS_OFF, 'results-playback.edit.sleep.sleep-question-3'],
  [WAKE_UP_TIME, 'results-playback.edit.sleep.sleep-question-2'],
  [SLEEP_TIME, 'results-playback.edit.sleep.sleep-question-4'],
] as const;

export function EditSleepInfoScreen() {
  const editMode = useAppRoute<'EditSleepInfo'>().params?.editMode ?? 'edit';
  const answers = useEditedAnswers(codes, { factor: 'sleep', editMode, form: TIME });
  return (
    <EditAnswersFrame title={t('results-playback.edit.sleep.title')} editMode={editMode} answers={answers}>
      {questions.map(([code, texts]) => (
        <View key={code} style={styles.question}>
          <DSText typography="p2Light">{t(`${texts}.prompt`)}</DSText>
          <TimePickerInput
            title={t(`${texts}.label`)}
            value={answers.answerOf(code)}
            onChange={(time) => answers.change(code, time)}
          />
        </View>
      ))}
    </EditAnswersFrame>
  );
}

const styles = StyleSheet.create({ question: { gap: DSGrid[16] } });
