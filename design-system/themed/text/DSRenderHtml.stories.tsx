import type { Meta, StoryObj } from '@storybook/react-native-web-vite';

import { textControls } from '../../gallery/control-choices';
import { InScrollView } from '../../gallery/InScrollView';
import { DSRenderHtml } from './DSRenderHtml';

const link = '<a href="https://kiv.test/">';
const allStyles = '<bold><italic><underline><strike>';
const endOfAllStyles = '</strike></underline></italic></bold>';

const sampleMarkup = `This text has more than one paragraph. Here come some line breaks.


Words can be <italic>italic</italic>, <em>emphasised</em> or <bold>bold</bold>, and styles add up:
<ul><li><bold>bold</bold></li>\
<li><italic>italic</italic></li>\
<li><strike>strike</strike></li>\
<li><underline>underline</underline></li>\
<li>${link}a link</a></li>\
<li><bold><italic>bold italic</italic></bold></li>\
<li><bold><underline>bold underline</underline></bold></li>\
<li><italic><underline>italic underline</underline></italic></li>\
<li><bold><italic><underline>bold italic underline</underline></italic></bold></li>\
<li>${allStyles}bold italic underline strike${endOfAllStyles}</li>\
<li>${link}${allStyles}bold italic underline strike in a link${endOfAllStyles}</a></li></ul>
An unordered list:
<ul><li>Beans</li><li>Nuts</li></ul>
An ordered list:
<ol><li>Soak the beans over night, in so much water that all of them are still covered the next morning</li>\
<li>Boil them</li></ol>`;

const meta = {
  title: 'Design System/Components/RenderHtml',
  component: DSRenderHtml,
  decorators: [InScrollView],
  args: { children: sampleMarkup, typography: 'paragraphBody' },
  argTypes: { children: { control: 'text' }, ...textControls },
} satisfies Meta<typeof DSRenderHtml>;

export default meta;

export const Playground: StoryObj<typeof meta> = {};
