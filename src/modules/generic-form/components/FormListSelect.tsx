import { DSChip, DSGrid } from 'design-system';
import { StyleSheet, View } from 'react-native';

import type { FormSelect } from '~/services/forms/types';

import type { FormControl } from '../answers';
import { useChoiceQuestion } from './choice-question';
import { QuestionFrame } from './QuestionFrame';

interface Props {
  component: FormSelect;
  viewKey: string;
  control: FormControl;
}

/** A question with a list of texts to choose from. */
export function FormListSelect({ component, viewKey, control }: Props) {
  const { isSelected, select, ...frame } = useChoiceQuestion(component, control);
  return (
    <QuestionFrame viewKey={viewKey} {...frame}>
      <View style={styles.choices}>
        {component.choices.map((choice) => (
          <DSChip
            key={choice.choiceId}
            size="XXL"
            isFullWidth
            unselectedColor="surfacePrimary"
            text={choice.text}
            isSelected={isSelected(choice)}
            onPress={() => select(choice)}
          />
        ))}
      </View>
    </QuestionFrame>
  );
}

const styles = StyleSheet.create({ choices: { gap: DSGrid[8] } });
