import { withoutNulls } from '~/services/base/without-nulls';

import type {
  FormBranchCriterion,
  FormButton,
  FormChoice,
  FormComponent,
  FormCondition,
  FormConditionOperator,
  FormConfig,
  FormDecorator,
  FormErrorMessage,
  FormImage,
  FormInputType,
  FormPageConfig,
  FormSelect,
  FormSlider,
} from './types';

interface ServerCondition {
  operator?: { operator?: FormConditionOperator };
  values?: FormCondition['values'];
}

export interface ServerChoice {
  choiceId: string;
  text: string;
  answerNumeric?: number;
  answerText?: string;
  answerBool?: boolean;
  iconName?: string;
  remoteURL?: string;
  /** Only in forms of version 2. */
  validation?: { isCorrect: boolean; message?: FormErrorMessage | null };
}

/** `type` decides which fields are set. */
export interface ServerComponent {
  type: string;
  title?: string;
  label?: string;
  body?: string;
  /** For a card, the address of its picture. For a recap card, the picture with its size. */
  image?: string | Partial<FormImage>;
  isCentered?: boolean;
  remoteURL?: string;
  width?: number;
  height?: number;
  size?: number;
  list?: string[];
  iconName?: string;
  visibilityCriteria?: ServerCondition;
  questionId?: string;
  choices?: ServerChoice[];
  minChoices?: number;
  maxChoices?: number;
  sliderConfig?: Partial<FormSlider['sliderConfig']>;
  sliderEndpointLabels?: string[];
  sliderValuesLabels?: string[];
  defaultValue?: number;
}

export interface ServerPage {
  id: string;
  components: ServerComponent[];
  cta?: { text?: string; accessibilityHint?: string | null };
  nextPageId?: string | null;
  branchCriteria?: (ServerCondition & { nextPageId: string })[];
  /** Only in forms of version 1: the correct choice on this page. */
  validation?: {
    expectedChoiceId: string;
    errorMessage: Omit<FormErrorMessage, 'cta'> & { cta?: string };
  };
}

export interface ServerForm {
  id: string;
  title: string;
  description?: string;
  pages: ServerPage[];
}

export type ComponentTransform = (component: ServerComponent) => FormComponent;

const transformCondition = ({ operator, values }: ServerCondition): FormCondition => ({
  operator: operator?.operator,
  values,
});

const visibilityOf = ({ visibilityCriteria }: ServerComponent) =>
  visibilityCriteria && transformCondition(visibilityCriteria);

const transformBranch = ({
  nextPageId,
  ...condition
}: ServerCondition & { nextPageId: string }): FormBranchCriterion => ({
  ...transformCondition(condition),
  nextPageId,
});

const transformImage = ({ remoteURL = '', width = 0, height = 0 }: Partial<FormImage>): FormImage => ({
  category: 'decorator',
  type: 'image',
  remoteURL,
  width,
  height,
});

/**
 * Functions that convert the parts of a form that ask nothing, such as images, by their `type` in the response.
 * The service has two formats for forms. `transform-v2.ts` uses all these functions, and `transform-v1.ts` all
 * except `textBlock`.
 */
export const decoratorTransforms: Record<string, (component: ServerComponent) => FormDecorator> = {
  card: (component) => ({
    category: 'decorator',
    type: 'card',
    title: component.title ?? '',
    label: component.label,
    body: component.body,
    image: typeof component.image === 'string' ? component.image : undefined,
    visibilityCriteria: visibilityOf(component),
  }),
  textBlock: ({ title = '', body }) => ({ category: 'decorator', type: 'textBlock', title, body }),
  footnote: (component) => ({
    category: 'decorator',
    type: 'footnote',
    body: component.body ?? '',
    visibilityCriteria: visibilityOf(component),
  }),
  image: ({ remoteURL, width, height }) => transformImage({ remoteURL, width, height }),
  spacer: ({ size = 8 }) => ({ category: 'decorator', type: 'spacer', size }),
  responseRecapCard: (component) => ({
    category: 'decorator',
    type: 'responseRecapCard',
    image: typeof component.image === 'object' ? transformImage(component.image) : undefined,
    label: component.label ?? '',
    title: component.title ?? '',
    body: component.body ?? '',
    iconName: component.iconName,
    horizontalAlignment: 'center',
    visibilityCriteria: visibilityOf(component),
  }),
};

export const transformTextChoice = (choice: ServerChoice): FormChoice => ({
  choiceId: choice.choiceId,
  text: choice.text,
  answerNumeric: choice.answerNumeric,
  answerText: choice.answerText,
  answerBool: choice.answerBool,
});

export const transformSelect =
  (type: FormSelect['type'], transformChoice: (choice: ServerChoice) => FormChoice): ComponentTransform =>
  ({ questionId = '', choices = [], minChoices, maxChoices }) => {
    const select: FormSelect = { category: 'input', type, questionId, choices: choices.map(transformChoice) };
    return isMultiSelect(type) ? { ...select, minChoices, maxChoices } : select;
  };

const isMultiSelect = (type: FormInputType) => type.startsWith('multi');

export const transformSlider: ComponentTransform = ({
  questionId = '',
  body = '',
  sliderConfig: { first = 0, last = 10, increment = 1 } = {},
  sliderEndpointLabels: [start = '', end = ''] = [],
  sliderValuesLabels = [],
  defaultValue,
}) => ({
  category: 'input',
  type: 'slider',
  questionId,
  body,
  sliderConfig: { first, last, increment },
  sliderEndpointLabels: [start, end],
  sliderValuesLabels,
  defaultValue,
});

/** Converts a form. Throws if it contains an unknown component, because the member might miss a question. */
export function transformForm(
  answer: ServerForm,
  transformsOf: (page: ServerPage) => Record<string, ComponentTransform>,
  transformButton: (cta: NonNullable<ServerPage['cta']>) => FormButton,
): FormConfig {
  const { id, title, description, pages } = withoutNulls(answer);
  return {
    id,
    title,
    description,
    pages: pages.map((page): FormPageConfig => {
      const transforms = transformsOf(page);
      return {
        id: page.id,
        components: page.components.map((component) => {
          const transform = transforms[component.type];
          if (!transform) throw new Error(`Unsupported component type: ${component.type}`);
          return transform(component);
        }),
        cta: transformButton(page.cta ?? {}),
        nextPageId: page.nextPageId ?? null,
        branchCriteria: page.branchCriteria?.map(transformBranch),
      };
    }),
  };
}
