/** Components without a question. */
export const FormDecoratorType = {
  Card: 'card',
  TextBlock: 'textBlock',
  Footnote: 'footnote',
  Image: 'image',
  Divider: 'divider',
  Spacer: 'spacer',
  ResponseRecapCard: 'responseRecapCard',
  NumberedList: 'numberedList',
  Video: 'video',
} as const;
export type FormDecoratorType = (typeof FormDecoratorType)[keyof typeof FormDecoratorType];

/** Components that ask a question. */
export const FormInputType = {
  SingleSelectText: 'singleSelectText',
  MultiSelectText: 'multiSelectText',
  SingleSelectIcon: 'singleSelectIcon',
  MultiSelectIcon: 'multiSelectIcon',
  SingleSelectImage: 'singleSelectImage',
  MultiSelectImage: 'multiSelectImage',
  Slider: 'slider',
} as const;
export type FormInputType = (typeof FormInputType)[keyof typeof FormInputType];

export const FormComponentCategory = { Decorator: 'decorator', Input: 'input' } as const;
export type FormComponentCategory = (typeof FormComponentCategory)[keyof typeof FormComponentCategory];

export const FormConditionOperator = { AND: 'AND', OR: 'OR' } as const;
export type FormConditionOperator = (typeof FormConditionOperator)[keyof typeof FormConditionOperator];

export type FormAnswerValue = string | number | boolean;

export interface FormCondition {
  operator?: FormConditionOperator;
  /** Accepted answers, by the id of the question. For questions with choices, these are ids of choices. */
  values?: Record<string, FormAnswerValue[] | undefined>;
}

export interface FormBranchCriterion extends FormCondition {
  /** The page that follows if the condition is met. */
  nextPageId: string;
}

export interface FormButton {
  text?: string;
  accessibilityHint?: string;
}

export interface FormErrorMessage {
  label?: string;
  title?: string;
  body?: string;
  cta: FormButton;
}

export interface FormChoice {
  choiceId: string;
  text: string;
  /** Values that are saved when the member selects the choice. */
  answerNumeric?: number;
  answerText?: string;
  answerBool?: boolean;
  /** Only in quizzes. */
  validation?: { isCorrect: boolean; message?: FormErrorMessage };
  iconName?: string;
  remoteURL?: string;
}

interface Decorator<Type extends FormDecoratorType> {
  category: typeof FormComponentCategory.Decorator;
  type: Type;
}

interface Input<Type extends FormInputType> {
  category: typeof FormComponentCategory.Input;
  type: Type;
  questionId: string;
}

export interface FormImage extends Decorator<'image'> {
  remoteURL: string;
  width: number;
  height: number;
}

export interface FormCard extends Decorator<'card'> {
  title: string;
  label?: string;
  body?: string;
  /** The address of a picture. */
  image?: string;
  visibilityCriteria?: FormCondition;
}

export interface FormTextBlock extends Decorator<'textBlock'> {
  title: string;
  body?: string;
  isCentered?: boolean;
}

export interface FormFootnote extends Decorator<'footnote'> {
  body: string;
  visibilityCriteria?: FormCondition;
}

export interface FormResponseRecapCard extends Decorator<'responseRecapCard'> {
  image?: FormImage;
  label: string;
  title: string;
  body: string;
  iconName?: string;
  horizontalAlignment: 'center';
  visibilityCriteria?: FormCondition;
}

export type FormDecorator =
  | FormCard
  | FormTextBlock
  | FormFootnote
  | FormImage
  | FormResponseRecapCard
  | (Decorator<'video'> & { remoteURL: string; height: number })
  | (Decorator<'spacer'> & { size: number })
  | (Decorator<'numberedList'> & { list: string[] });

export interface FormSelect extends Input<Exclude<FormInputType, 'slider'>> {
  choices: FormChoice[];
  minChoices?: number;
  maxChoices?: number;
}

export interface FormSlider extends Input<'slider'> {
  body: string;
  sliderConfig: { first: number; last: number; increment: number };
  /** Labels at the start and at the end. */
  sliderEndpointLabels: [string, string];
  sliderValuesLabels: string[];
  defaultValue?: number;
}

export type FormInput = FormSelect | FormSlider;

export type FormComponent = FormDecorator | FormInput;

export interface FormPageConfig {
  id: string;
  components: FormComponent[];
  cta: FormButton;
  /** If `null`, the form ends after this page, unless a branch leads to another one. */
  nextPageId: string | null;
  branchCriteria?: FormBranchCriterion[];
}

export interface FormConfig {
  id: string;
  title: string;
  description?: string;
  pages: FormPageConfig[];
}

export interface FormResponse {
  /** Id of the form. */
  id: string;
  locale: string;
  startedAt: string;
  completedAt: string;
  userQuestionResponses: ({ id: string } & (
    | { userChoiceResponses: Pick<FormChoice, 'choiceId' | 'answerText' | 'answerNumeric' | 'answerBool'>[] }
    | { answerText: string }
    | { answerNumeric: number }
    | { answerBool: boolean }
  ))[];
}
