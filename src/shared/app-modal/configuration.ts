import { DSColors } from 'design-system';

import type { AppModalTypes } from './modal-requests';

export interface AppModalConfiguration {
  isFullScreen: boolean;
  /** If true, the member can drag the sheet, and close it this way. */
  canDrag: boolean;
  /** True for celebrations, which appear over growing circles instead of in a sheet. */
  hasAnimatedBackground: boolean;
  backgroundColor: 'surfacePrimary' | 'surfaceSecondary' | 'transparent';
  /**
   * Heights at which the sheet can stop, besides the height of its content. At the lowest one, the modal
   * closes.
   */
  snapPoints: string[];
  hasHorizontalPadding: boolean;
  shouldUseScrollView: boolean;
}

const sheet: AppModalConfiguration = {
  isFullScreen: false,
  canDrag: true,
  hasAnimatedBackground: false,
  backgroundColor: 'surfacePrimary',
  snapPoints: ['1%', '100%'],
  hasHorizontalPadding: true,
  shouldUseScrollView: true,
};
const fixed = { canDrag: false };
/** For contents with a list that scrolls by itself. */
const withList = { canDrag: false, shouldUseScrollView: false };
const celebration = {
  isFullScreen: true,
  shouldUseScrollView: false,
  hasAnimatedBackground: true,
  backgroundColor: 'transparent',
} as const;

const exceptions: Partial<Record<AppModalTypes, Partial<AppModalConfiguration>>> = {
  COMMUNITY_CHAT_GROUP_INFO: withList,
  COMMUNITY_CLUBS_MOVE_POST: withList,
  CORE_LOOP_BARCODE_LOADING: fixed,
  CORE_LOOP_BARCODE_MULTIPLE_RESULTS: { backgroundColor: 'surfaceSecondary' },
  CORE_LOOP_BARCODE_SINGLE_RESULT: {
    backgroundColor: 'surfaceSecondary',
    snapPoints: ['1%', '75%'],
    hasHorizontalPadding: false,
  },
  FOOD_IN_EDIT_QUANTITY_MODAL: { canDrag: false, snapPoints: ['1%'] },
  FORCE_UPDATE: {
    isFullScreen: true,
    shouldUseScrollView: false,
    canDrag: false,
    backgroundColor: 'surfaceSecondary',
  },
  HEALTH_INTEGRATION: { backgroundColor: 'surfaceSecondary' },
  LEARNING_CONTENT_COMPLETE: celebration,
  LEARNING_PURCHASE_CONFIRMATION: fixed,
  PROGRAM_CHALLENGE_OPTIONS: fixed,
  PROGRAM_COMPLETE: celebration,
  PROGRAM_LEVEL_COMPLETE: celebration,
  PROGRAM_TASK_COMPLETE: celebration,
  QUIZ_INCORRECT_ANSWER: fixed,
  START_LOGGING_MEAL_TYPE_PICKER: fixed,
  STREAK_REPAIR: fixed,
};

interface Modal {
  type: AppModalTypes | null;
  modalContent?: object;
}

/**
 * Whether the modal shows a coach's group. It covers the whole screen, while other groups fit into a sheet.
 */
const isCoachGroup = ({ type, modalContent }: Modal) =>
  type === 'COMMUNITY_CHAT_GROUP_INFO' &&
  modalContent !== undefined &&
  'type' in modalContent &&
  modalContent.type === 'COACH';

/** Returns how the modal is presented. */
export function getAppModalConfiguration(modal: Modal): AppModalConfiguration {
  const configuration = { ...sheet, ...(modal.type && exceptions[modal.type]) };
  return isCoachGroup(modal) ? { ...configuration, isFullScreen: true } : configuration;
}

interface CircleColors {
  circle1Color?: string;
  circle2Color?: string;
}

const plum = { circle1Color: '#644250', circle2Color: '#532D3C' };

const circleColors: Partial<Record<AppModalTypes, CircleColors>> = {
  PROGRAM_TASK_COMPLETE: plum,
  PROGRAM_LEVEL_COMPLETE: plum,
  PROGRAM_COMPLETE: { circle1Color: DSColors.surfaceSecondary, circle2Color: DSColors.surfaceSecondary },
  LEARNING_CONTENT_COMPLETE: {
    circle1Color: DSColors.surfaceBrandPrimary,
    circle2Color: DSColors.surfaceSecondary,
  },
};

/** Returns the colours of the circles behind a celebration. Empty for other modals. */
export const getAnimatedCircleColors = ({ type }: Pick<Modal, 'type'>): CircleColors =>
  (type && circleColors[type]) ?? {};

/** Milliseconds that the circles grow before the content of a celebration appears. */
export const CONTENT_DELAY = 2000;
