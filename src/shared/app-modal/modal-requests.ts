import { nameTable } from '~/utils/name-table';

/** Everything that the app's one modal can show. */
export const AppModalTypes = nameTable(
  'ADD_MEAL_TO_FAVOURITES_HINT',
  'COMMUNITY_CHAT_GROUP_INFO',
  'COMMUNITY_CLUBS_MOVE_POST',
  'CORE_LOOP_BARCODE_ERROR',
  'CORE_LOOP_BARCODE_FAILED',
  'CORE_LOOP_BARCODE_LOADING',
  'CORE_LOOP_BARCODE_MULTIPLE_RESULTS',
  'CORE_LOOP_BARCODE_SINGLE_RESULT',
  'FOOD_IN_EDIT_QUANTITY_MODAL',
  'GENERIC_MODAL',
  'FORCE_UPDATE',
  'HEALTH_INTEGRATION',
  'LEARNING_PURCHASE_CONFIRMATION',
  'LEARNING_CONTENT_COMPLETE',
  'MEAL_PLAN_NEXT_PLAN',
  'MEAL_PLAN_ONBOARDING',
  'PROGRAM_CHALLENGE_OPTIONS',
  'PROGRAM_COMPLETE',
  'PROGRAM_LEVEL_COMPLETE',
  'PROGRAM_ONBOARDING',
  'PROGRAM_TASK_COMPLETE',
  'QUIZ_INCORRECT_ANSWER',
  'START_LOGGING_MEAL_TYPE_PICKER',
  'STREAK_REPAIR',
  'UGC_INTRO',
  'UGC_UNAVAILABLE',
  'FREEMIUM_APP_FEEDBACK',
);
export type AppModalTypes = keyof typeof AppModalTypes;

/** A scanned code that is no food's, and a look-up that failed. */
export const CoreLoopBarcodeErrorType = nameTable('INVALID_BARCODE', 'GENERIC_ERROR');
export type CoreLoopBarcodeErrorType = keyof typeof CoreLoopBarcodeErrorType;

/**
 * What each kind of content is given by whoever opens it. A feature adds its own beside its content:
 * `declare module '~/shared/app-modal/modal-requests' { interface AppModalInputs { UGC_INTRO: { barcode: string } } }`
 */
export interface AppModalInputs {
  CORE_LOOP_BARCODE_ERROR: { errorType: CoreLoopBarcodeErrorType };
  GENERIC_MODAL: { title: string; subtitle: string; onPressCta?: string; isModalPressable?: boolean };
}

type InputsOf<Type extends AppModalTypes> = Type extends keyof AppModalInputs ? AppModalInputs[Type] : object;

export interface AppModalCallbacks {
  /** The member closed the modal. Not called when another one takes its place. */
  onClose?: () => void;
  /** The member took the content's main action, which closes the modal too. */
  onPress?: (argument?: unknown) => void;
}

export type AppModalRequest = {
  [Type in AppModalTypes]: {
    type: Type;
    modalCallbacks?: AppModalCallbacks;
  } & (Type extends keyof AppModalInputs
    ? { modalContent: AppModalInputs[Type] }
    : { modalContent?: object });
}[AppModalTypes];

/** What a content component gets: its own inputs, and what it may do with the modal that holds it. */
export type AppModalContentProps<Type extends AppModalTypes> = InputsOf<Type> & {
  onClose: () => void;
  onPress: (argument?: unknown) => void;
};
