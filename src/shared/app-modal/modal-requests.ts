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

/** `INVALID_BARCODE`: the scanned code can't be that of a food. `GENERIC_ERROR`: the search has failed. */
export const CoreLoopBarcodeErrorType = nameTable('INVALID_BARCODE', 'GENERIC_ERROR');
export type CoreLoopBarcodeErrorType = keyof typeof CoreLoopBarcodeErrorType;

/**
 * Data that the caller has to pass for each type of modal. A feature adds its own type next to the modal's
 * content:
 *
 *     declare module '~/shared/app-modal/modal-requests' {
 *       interface AppModalInputs {
 *         UGC_INTRO: { barcode: string };
 *       }
 *     }
 */
export interface AppModalInputs {
  CORE_LOOP_BARCODE_ERROR: { errorType: CoreLoopBarcodeErrorType };
  GENERIC_MODAL: { title: string; subtitle: string; onPressCta?: string; isModalPressable?: boolean };
}

type InputsOf<Type extends AppModalTypes> = Type extends keyof AppModalInputs ? AppModalInputs[Type] : object;

export interface AppModalCallbacks {
  /** Called after the member has closed the modal. Not called if another modal replaces it. */
  onClose?: () => void;
  /** Called when the member uses the main action of the content, which also closes the modal. */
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

/** Props of a content component: its own data, and the functions that close the modal. */
export type AppModalContentProps<Type extends AppModalTypes> = InputsOf<Type> & {
  onClose: () => void;
  onPress: (argument?: unknown) => void;
};
