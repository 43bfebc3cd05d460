import { createContext, createElement, use, type ComponentType, type ReactNode } from 'react';

import * as buttonBase from '../themed/buttons/DSButtonBase.stories';
import * as button from '../themed/buttons/DSButton.stories';
import * as iconButton from '../themed/buttons/DSIconButton.stories';
import * as pressable from '../themed/buttons/DSPressable.stories';
import * as icon from '../themed/icon/DSIcon.stories';
import * as loadingSpinner from '../themed/icon/DSLoadingSpinner.stories';
import * as renderHtml from '../themed/text/DSRenderHtml.stories';
import * as text from '../themed/text/DSText.stories';
import * as colors from '../themed/theme/colors.stories';

// Storybook only runs in browsers. This file reads the stories of the themed components, so that phones can
// show them, too. It supports only the Storybook settings that these stories use.

export type StoryArgs = Record<string, unknown>;

export interface StoryControl {
  control?: 'inline-radio' | 'radio' | 'select' | 'text' | 'number' | 'boolean';
  options?: readonly (string | undefined)[];
  description?: string;
  /** Set instead of `control` for callbacks: each call is listed under this name. */
  action?: string;
}

interface Settings {
  args?: StoryArgs;
  render?: (args: StoryArgs) => ReactNode;
}

interface FileSettings extends Settings {
  title: string;
  component?: ComponentType;
  argTypes?: Record<string, StoryControl>;
  decorators?: ((Story: ComponentType) => ReactNode)[];
}

interface StorySettings extends Settings {
  name?: string;
  parameters?: { controls?: { exclude?: string[] } };
}

export interface DeviceStory {
  name: string;
  controls: [property: string, control: StoryControl][];
  args: StoryArgs;
  /** Renders the story with the values of `StoryArgsContext`. */
  Story: ComponentType;
}

export const StoryArgsContext = createContext<StoryArgs>({});

function readStory(file: FileSettings, id: string, story: StorySettings): DeviceStory {
  const { component, argTypes = {}, decorators = [] } = file;
  const draw = story.render ?? ((args: StoryArgs) => component && createElement(component, args));
  const Bare: ComponentType = () => draw(use(StoryArgsContext));
  const hidden = story.parameters?.controls?.exclude ?? [];
  return {
    name: story.name ?? id,
    controls: Object.entries(argTypes).filter(([property]) => !hidden.includes(property)),
    args: { ...file.args, ...story.args },
    Story: decorators.reduce<ComponentType>((Story, decorate) => () => decorate(Story), Bare),
  };
}

const files = [button, buttonBase, icon, iconButton, loadingSpinner, renderHtml, text, colors, pressable];

export const deviceStories = files.map(({ default: file, ...stories }) => ({
  title: file.title,
  stories: Object.entries(stories).map(([id, story]) =>
    readStory(file as FileSettings, id, story as StorySettings),
  ),
}));
