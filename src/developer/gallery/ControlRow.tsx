import {
  DSButton,
  DSColumn,
  DSGrid,
  DSSegmentedSwitch,
  DSText,
  DSTextInput,
  ToggleSwitch,
} from 'design-system';
import type { StoryControl } from 'design-system/gallery/device-stories';
import { useState } from 'react';

import { showActionSheet } from '~/platform/dialogs';

interface Props {
  name: string;
  control: StoryControl;
  value: unknown;
  onChange: (value: unknown) => void;
}

/** Shows one property of a component, with a control to change it. */
export const ControlRow = (props: Props) => (
  <DSColumn style={{ gap: DSGrid[8] }}>
    <DSText typography="p3Regular">{props.name}</DSText>
    {props.control.description ? (
      <DSText typography="p4Light" color="textSecondary">
        {props.control.description}
      </DSText>
    ) : null}
    <Control {...props} />
  </DSColumn>
);

const nameOf = (option: unknown) => (option === undefined ? 'none' : String(option));

function Control({ name, control: { control, options = [] }, value, onChange }: Props) {
  switch (control) {
    case 'boolean':
      return <ToggleSwitch accessibilityLabel={name} isActive={Boolean(value)} onToggle={onChange} />;
    case 'select':
      return (
        <DSButton
          variant="secondary"
          size="s"
          shouldFitContainer={false}
          text={nameOf(value)}
          accessibilityLabel={`${name}: ${nameOf(value)}`}
          onPress={() =>
            showActionSheet({
              title: name,
              options: options.map(nameOf),
              onPress: (index) => onChange(options[index]),
            })
          }
        />
      );
    case 'text':
      return (
        <DSTextInput
          accessibilityLabel={name}
          multiline
          value={String(value ?? '')}
          onChangeText={onChange}
        />
      );
    case 'number':
      return <NumberInput name={name} value={value} onChange={onChange} />;
    default:
      return (
        <DSSegmentedSwitch
          backgroundVariant="grey"
          elements={options.map((option) => ({ text: nameOf(option) }))}
          initialIndex={options.indexOf(value as string)}
          onElementSelect={(index) => onChange(options[index])}
        />
      );
  }
}

/** Keeps the text as it was typed. Otherwise, "0." would become "0" before you could type "0.5". */
function NumberInput({ name, value, onChange }: Omit<Props, 'control'>) {
  const [text, setText] = useState(String(value ?? ''));
  const change = (typed: string) => {
    setText(typed);
    const number = Number.parseFloat(typed);
    onChange(Number.isFinite(number) ? number : undefined);
  };
  return (
    <DSTextInput accessibilityLabel={name} keyboardType="decimal-pad" value={text} onChangeText={change} />
  );
}
