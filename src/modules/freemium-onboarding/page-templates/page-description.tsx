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
  /** The component that draws it. */
  template: Template;
  /** Its name in what is reported; no two pages of a pager share one. */
  pageName: string;
  buttonText?: string;
  /** In place of leading to the next page. */
  onPress?: (goToNextPage: () => void) => unknown;
}

type PageFrom<Template extends string, Props> = PageOf<Template> & Omit<Props, keyof PageOf<Template>>;

type CharacterPage = PageFrom<'CHARACTER_TEMPLATE', CharacterTemplateProps> & { buttonText: string };
type ImagePage = PageFrom<'IMAGE_TEMPLATE', ImageTemplateProps> & { buttonText: string };
type QuizPage = PageFrom<'QUIZ_TEMPLATE', QuizTemplateProps> & { buttonText: string };
type ConsentPage = PageFrom<'CONSENT_TEMPLATE', ConsentTemplateProps>;

export type PageDescription = CharacterPage | ImagePage | QuizPage | ConsentPage;

/** What a page says, and whatever else sets it apart. */
type Words<Page extends { text: string }> = Pick<Page, 'text'> & Partial<Omit<Page, 'template' | 'pageName'>>;

/** The character says something. */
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

/** An image page whose picture begins at the top edge, under the bar. */
export const picturePage = (pageName: string, picture: ImageSourcePropType, words: Words<ImagePage>) =>
  imagePage(pageName, <PagePicture source={picture} />, words);

export const questionPage = (
  question: QuestionConfig,
  selectedOptionKey: string | undefined,
  /** Where the page goes by another name than its question. */
  pageName = question.pageName,
): QuizPage => ({
  ...question,
  template: 'QUIZ_TEMPLATE',
  pageName,
  selectedOptionKey,
  hasOverlayHeader: true,
});
