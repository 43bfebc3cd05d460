import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { t } from '~/translations/i18n';

import type { ConsentTemplateProps } from '../consent/ConsentTemplate';
import type { QuestionConfig } from '../questions/question';
import type { CharacterTemplateProps } from './CharacterTemplate';
import type { ImageTemplateProps } from './ImageTemplate';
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

type Rest<Page> = Partial<Omit<Page, 'template' | 'pageName' | 'text'>>;

export const characterPage = (
  pageName: string,
  text: string,
  imageSource: ImageSourcePropType,
  rest?: Rest<CharacterPage>,
): CharacterPage => ({
  template: 'CHARACTER_TEMPLATE',
  pageName,
  text,
  imageSource,
  buttonText: t('onboarding-treatment-screen.continue-cta'),
  hasOverlayHeader: true,
  ...rest,
});

export const imagePage = (
  pageName: string,
  text: string,
  body: ReactNode,
  rest?: Rest<ImagePage>,
): ImagePage => ({
  template: 'IMAGE_TEMPLATE',
  pageName,
  text,
  renderBody: () => body,
  buttonText: t('onboarding-treatment-screen.continue-cta'),
  ...rest,
});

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
