import { DSColumn, DSDivider, DSGrid, DSText } from 'design-system';
import { StoryArgsContext, type DeviceStory, type StoryArgs } from 'design-system/gallery/device-stories';
import { GalleryTheme, themeControls, type GalleryThemeChoice } from 'design-system/gallery/GalleryTheme';
import { useMemo, useState } from 'react';

import { ControlRow } from './ControlRow';

const MOST_CALLS = 5;

interface Props {
  story: DeviceStory;
  theme: GalleryThemeChoice;
  onChangeTheme: (theme: GalleryThemeChoice) => void;
}

export function StoryPage({ story: { Story, args: defaults, controls }, theme, onChangeTheme }: Props) {
  const [args, setArgs] = useState(defaults);
  const [calls, setCalls] = useState<string[]>([]);

  const actions = useMemo(() => {
    const note = (action: string) => () => setCalls((before) => [action, ...before].slice(0, MOST_CALLS));
    return Object.fromEntries(
      controls.flatMap(([property, { action }]) => (action ? [[property, note(action)]] : [])),
    ) as StoryArgs;
  }, [controls]);
  const allArgs = useMemo(() => ({ ...args, ...actions }), [args, actions]);

  return (
    <DSColumn style={{ gap: DSGrid[24], paddingTop: DSGrid[16] }}>
      <GalleryTheme {...theme}>
        <StoryArgsContext value={allArgs}>
          <Story />
        </StoryArgsContext>
      </GalleryTheme>
      {Object.keys(actions).length > 0 ? (
        <DSText typography="p3Light">{calls.join(' · ') || 'No action yet'}</DSText>
      ) : null}
      {controls.map(([property, control]) =>
        control.control ? (
          <ControlRow
            key={property}
            name={property}
            control={control}
            value={args[property]}
            onChange={(value) => setArgs((before) => ({ ...before, [property]: value }))}
          />
        ) : null,
      )}
      <DSDivider />
      {(['palette', 'spacing'] as const).map((part) => (
        <ControlRow
          key={part}
          name={themeControls[part].title}
          control={{ ...themeControls[part], control: 'inline-radio' }}
          value={theme[part]}
          onChange={(value) => onChangeTheme({ ...theme, [part]: value })}
        />
      ))}
    </DSColumn>
  );
}
