import { useScaledTextStyle } from 'design-system/base/font-scale';
import { TextInput } from 'react-native';

import { boxOf, FieldFrame, textOf } from './FieldFrame';
import type { BugReportTheme, FormComponent } from './index';

interface Props {
  theme: BugReportTheme;
  field: Extract<FormComponent, { isRequired: boolean }>;
  value: string;
  onChange: (text: string) => void;
}

export function TextField({ theme, field: { type, label, isRequired }, value, onChange }: Props) {
  const isLong = type === 'text';
  const text = useScaledTextStyle(textOf(theme), {});
  return (
    <FieldFrame theme={theme} label={isRequired ? `${label} (required)` : label}>
      <TextInput
        aria-label={label}
        multiline={isLong}
        numberOfLines={isLong ? 5 : 1}
        textAlignVertical="top"
        value={value}
        onChangeText={onChange}
        style={[boxOf(theme), text]}
      />
    </FieldFrame>
  );
}
