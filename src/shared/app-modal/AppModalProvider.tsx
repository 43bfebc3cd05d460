import { createContext, use, useInsertionEffect, useMemo, useState, type ReactNode } from 'react';

import type { AppModalRequest } from './modal-requests';

/** The one modal, as it was asked for, with what its host and its content may do to it. */
export type OpenAppModal = AppModalRequest & {
  isVisible: true;
  id: number;
  /** A modal that takes the place of another goes into its sheet, unless that one is leaving the screen. */
  sheetId: number;
  isLeaving: boolean;
  /** Lets the modal leave, then runs the request's `onClose`: once, and also when another has taken its place. */
  close: () => void;
  /** Takes the modal away and runs the request's `onPress`. */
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

/** Milliseconds that the modal takes to leave the screen. */
export const LEAVING_TIME = 250;

interface AppModalContextValue {
  state: AppModalState;
  /** Shows the modal in place of the open one, whose callbacks don't run. */
  openModal: (request: AppModalRequest) => void;
  /** Takes the modal away at once, without its callbacks. */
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

/** As a press on the back button does. An update that is forced can't be put off. */
export function leaveModal(state: AppModalState) {
  if (state.isVisible && state.type !== 'FORCE_UPDATE') state.close();
}

let openInApp: AppModalContextValue['openModal'] = () => undefined;
let leaveInApp: () => void = () => undefined;

/** Shows the modal from code outside the screens. Does nothing before the app is drawn. */
export function openAppModal(request: AppModalRequest) {
  openInApp(request);
}

/** For what leads to another screen from outside of them: the modal would lie over that one. */
export function leaveAppModal() {
  leaveInApp();
}

/** Holds the one modal. It outlives the screens: an open modal is still there after a restart of the app's content. */
export function AppModalProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState<AppModalState>(() => toClosed({ sheetId: 0 }));
  const [operations] = useState(() => createOperations(setState));
  // Before the effects of the screens, which may ask for a modal at once.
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
