import { ScaledText } from 'design-system/base/ScaledText';
import { Touchable } from 'design-system/base/Touchable';

import { showActionSheet } from '~/platform/dialogs';

import { boxOf, FieldFrame, textOf } from './FieldFrame';
import type { BugReportTheme, FormComponent, PickerItem } from './index';

interface Props {
  theme: BugReportTheme;
  field: Extract<FormComponent, { type: 'picker' }>;
  chosen: string | PickerItem | undefined;
  onChoose: (item: PickerItem) => void;
}

export function PickerField({ theme, field: { label, items }, chosen, onChoose }: Props) {
  const text = typeof chosen === 'object' ? chosen.text : '';
  const choose = () =>
    showActionSheet({
      title: label,
      options: items.map((item) => item.text),
      onPress: (index) => onChoose(items[index]!),
    });
  return (
    <FieldFrame theme={theme} label={label}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={`${label}: ${text}`}
        onPress={choose}
        style={boxOf(theme)}
      >
        <ScaledText style={textOf(theme)}>{text}</ScaledText>
      </Touchable>
    </FieldFrame>
  );
}
