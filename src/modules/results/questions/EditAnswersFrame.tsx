import { DSButton, DSGrid, DSScreen, DSText, DSTopNavigation } from 'design-system';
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

/** A screen with questions, and a button that saves the answers. */
export function EditAnswersFrame({ title, editMode, answers, children }: Props) {
  const navigation = useAppNavigation();
  const heading = (
    <DSText typography="p2Regular" textAlign="center" accessibilityRole="header">
      {title}
    </DSText>
  );
  return (
    <DSScreen
      stickyHeader={
        <DSTopNavigation
          colorVariant="white"
          close={navigation.goBack}
          leftItems={{ defaultState: { items: [{ item: <View style={styles.besideTitle} /> }] } }}
          middleItems={{ defaultState: { items: [{ item: heading }] } }}
        />
      }
      stickyFooter={
        <DSButton
          variant="primary"
          size="xl"
          text={t(editMode === 'edit' ? 'results-playback.edit.update' : 'results-playback.edit.save')}
          isDisabled={!answers.canSave}
          onPress={answers.save}
          onDisabledPress={answers.showMissingAnswers}
        />
      }
    >
      <Loaded query={answers.query}>{() => <View style={styles.questions}>{children}</View>}</Loaded>
    </DSScreen>
  );
}

const styles = StyleSheet.create({
  /** As wide as the close button on the other side, so that the title is centred. */
  besideTitle: { width: DSGrid[32] },
  questions: { gap: DSGrid[40], paddingBottom: DSGrid[24] },
});
