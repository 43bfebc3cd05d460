import { createContext, use, useInsertionEffect, useMemo, useState, type ReactNode } from 'react';

import type { AppModalRequest } from './modal-requests';

/** The open modal: what was requested, and the functions that close it. */
export type OpenAppModal = AppModalRequest & {
  isVisible: true;
  id: number;
  /**
   * Identifies the sheet. A modal that replaces another one keeps its sheet, unless that sheet is already
   * closing.
   */
  sheetId: number;
  isLeaving: boolean;
  /**
   * Closes the modal with an animation, then calls `onClose`. Calls it only once, and even if another modal
   * has opened meanwhile.
   */
  close: () => void;
  /** Closes the modal at once and calls `onPress`. */
  press: (argument?: unknown) => void;
};

interface ClosedAppModal {
  isVisible: false;
  type: null;
  sheetId: number;
  isLeaving?: undefined;
}

type AppModalState = OpenAppModal | ClosedAppModal;

const toClosed = ({ sheetId }: { sheetId: number }): ClosedAppModal => ({
  isVisible: false,
  type: null,
  sheetId,
});

/** Duration of the closing animation, in milliseconds. */
export const LEAVING_TIME = 250;

interface AppModalContextValue {
  state: AppModalState;
  /** Opens a modal. If another one is open, replaces it without calling its callbacks. */
  openModal: (request: AppModalRequest) => void;
  /** Closes the modal at once, without calling its callbacks. */
  closeModal: () => void;
}

const AppModalContext = createContext<AppModalContextValue | null>(null);

let lastId = 0;

function createOperations(setState: (change: (state: AppModalState) => AppModalState) => void) {
  const openModal = (request: AppModalRequest) => {
    lastId += 1;
    const id = lastId;
    let isClosed = false;

    const change = (next: (modal: OpenAppModal) => AppModalState) =>
      setState((state) => (state.isVisible && state.id === id ? next(state) : state));

    const modal = {
      id,
      isVisible: true,
      isLeaving: false,
      close: () => {
        if (isClosed) return;
        isClosed = true;
        change((state) => ({ ...state, isLeaving: true }));
        setTimeout(() => {
          change(toClosed);
          request.modalCallbacks?.onClose?.();
        }, LEAVING_TIME);
      },
      press: (argument?: unknown) => {
        change(toClosed);
        request.modalCallbacks?.onPress?.(argument);
      },
    } as const;

    setState((state) => ({ ...request, ...modal, sheetId: state.isLeaving ? id : state.sheetId }));
  };
  return { openModal, closeModal: () => setState(toClosed) };
}

/** Closes the modal as if the member had pressed the back button. A forced update stays open. */
export function leaveModal(state: AppModalState) {
  if (state.isVisible && state.type !== 'FORCE_UPDATE') state.close();
}

let openInApp: AppModalContextValue['openModal'] = () => undefined;
let leaveInApp: () => void = () => undefined;

/** Opens a modal from code outside the components. Does nothing before the app has rendered. */
export function openAppModal(request: AppModalRequest) {
  openInApp(request);
}

/**
 * Closes the modal from code outside the components. Call this before you open another screen, which the
 * modal would cover.
 */
export function leaveAppModal() {
  leaveInApp();
}

/** Provides the state of the app's modal. An open modal stays open when the app's content restarts. */
export function AppModalProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState<AppModalState>(() => toClosed({ sheetId: 0 }));
  const [operations] = useState(() => createOperations(setState));
  // Insertion effects run before all others, so screens can open a modal in their first effect.
  useInsertionEffect(() => {
    openInApp = operations.openModal;
  }, [operations]);
  useInsertionEffect(() => {
    leaveInApp = () => leaveModal(state);
  }, [state]);
  const value = useMemo(() => ({ state, ...operations }), [state, operations]);
  return <AppModalContext value={value}>{children}</AppModalContext>;
}

export function useAppModal(): AppModalContextValue {
  const value = use(AppModalContext);
  if (!value) throw new Error('useAppModal must be used within an AppModalProvider');
  return value;
}
