import { DSButton, DSGrid, DSScreen, DSTopNavigation } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loaded } from '~/shared/lists/Loaded';
import '~/translations/en/results-playback';
import { t } from '~/translations/i18n';
import { useAppNavigation } from '~/utils/navigation';

import type { EditedAnswers } from './use-edited-answers';

interface Props {
  title: string;
  editMode: 'add' | 'edit';
  answers: EditedAnswers;
  children: ReactNode;
}

/** Questions under each other, and the button that stores their answers. */
export function EditAnswersFrame({ title, editMode, answers, children }: Props) {
  const navigation = useAppNavigation();
  return (
    <DSScreen
      stickyHeader={<DSTopNavigation colorVariant="white" title={title} close={navigation.goBack} />}
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t(editMode === 'edit' ? 'results-playback.edit.update' : 'results-playback.edit.save')}
          isDisabled={!answers.canSave}
          onPress={answers.save}
        />
      }
    >
      <Loaded query={answers.query}>{() => <View style={styles.questions}>{children}</View>}</Loaded>
    </DSScreen>
  );
}

const styles = StyleSheet.create({ questions: { gap: DSGrid[40], paddingBottom: DSGrid[24] } });
