/** Components that show something. */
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

/** Components that ask something. */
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
  /** By the id of a question: the answers that it accepts, which for a question with choices are their ids. */
  values?: Record<string, FormAnswerValue[] | undefined>;
}

export interface FormBranchCriterion extends FormCondition {
  /** Where the form goes on when the condition holds. */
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
  /** What is stored when the choice is picked. */
  answerNumeric?: number;
  answerText?: string;
  answerBool?: boolean;
  /** In a quiz. */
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
  /** An address. */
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
  /** At the start and at the end. */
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
  /** Null: the form ends here, unless a branch leads on. */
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
  /** Of the form. */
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
