import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';

import '~/translations/en/onboarding-intro';
import { t } from '~/translations/i18n';

import type { ConsentTemplateProps } from '../consent/ConsentTemplate';
import type { QuestionConfig } from '../questions/question';
import type { CharacterTemplateProps } from './CharacterTemplate';
import type { ImageTemplateProps } from './ImageTemplate';
import { PagePicture } from './PagePicture';
import type { QuizTemplateProps } from './QuizTemplate';

interface PageOf<Template extends string> {
  /** Selects the component that renders the page. */
  template: Template;
  /** Name of the page in analytics events. Must be unique within a pager. */
  pageName: string;
  buttonText?: string;
  /** Called instead of opening the next page. */
  onPress?: (goToNextPage: () => void) => unknown;
}

type PageFrom<Template extends string, Props> = PageOf<Template> & Omit<Props, keyof PageOf<Template>>;

type CharacterPage = PageFrom<'CHARACTER_TEMPLATE', CharacterTemplateProps> & { buttonText: string };
type ImagePage = PageFrom<'IMAGE_TEMPLATE', ImageTemplateProps> & { buttonText: string };
type QuizPage = PageFrom<'QUIZ_TEMPLATE', QuizTemplateProps> & { buttonText: string };
type ConsentPage = PageFrom<'CONSENT_TEMPLATE', ConsentTemplateProps>;

export type PageDescription = CharacterPage | ImagePage | QuizPage | ConsentPage;

/** The text of a page, and all properties that differ from the defaults. */
type Words<Page extends { text: string }> = Pick<Page, 'text'> & Partial<Omit<Page, 'template' | 'pageName'>>;

/** Describes a page on which the character says something. */
export const characterPage = (
  pageName: string,
  imageSource: ImageSourcePropType,
  words: Words<CharacterPage>,
): CharacterPage => ({
  template: 'CHARACTER_TEMPLATE',
  pageName,
  imageSource,
  buttonText: t('onboarding-treatment-screen.continue-cta'),
  hasOverlayHeader: true,
  ...words,
});

export const imagePage = (pageName: string, body: ReactNode, words: Words<ImagePage>): ImagePage => ({
  template: 'IMAGE_TEMPLATE',
  pageName,
  renderBody: () => body,
  buttonText: t('onboarding-treatment-screen.continue-cta'),
  ...words,
});

/** Describes an image page whose picture begins at the top edge, behind the bar. */
export const picturePage = (pageName: string, picture: ImageSourcePropType, words: Words<ImagePage>) =>
  imagePage(pageName, <PagePicture source={picture} />, words);

export const questionPage = (
  question: QuestionConfig,
  selectedOptionKey: string | undefined,
  /** Set this if the page has another name in analytics events than its question. */
  pageName = question.pageName,
): QuizPage => ({
  ...question,
  template: 'QUIZ_TEMPLATE',
  pageName,
  selectedOptionKey,
  hasOverlayHeader: true,
});
