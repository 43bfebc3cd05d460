import { act, renderHook } from '@testing-library/react';

import { AppModalProvider, openAppModal, useAppModal, type OpenAppModal } from './AppModalProvider';
import type { AppModalTypes } from './modal-requests';

const calls: string[] = [];

function ask(type: AppModalTypes, onClose: () => void = () => calls.push(`${type} closed`)) {
  const onPress = (argument: unknown) => void calls.push(`${type} pressed ${String(argument)}`);
  act(() =>
    openAppModal({ type, modalCallbacks: { onClose, onPress } } as Parameters<typeof openAppModal>[0]),
  );
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

function renderModal() {
  const { result } = renderHook(useAppModal, { wrapper: AppModalProvider });
  return {
    shown: () => result.current.state.type,
    /** Returns the open modal, with its functions `close` and `press`. */
    actions: () => result.current.state as OpenAppModal,
    closeModal: () => act(result.current.closeModal),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  calls.length = 0;
});
afterEach(() => jest.useRealTimers());

it('a modal calls `onClose` only once, and never closes the modal that replaced it', async () => {
  const { shown, actions } = renderModal();
  ask('UGC_INTRO');
  const first = actions();
  act(first.close);
  await pass(100);
  act(first.close);
  ask('STREAK_REPAIR');
  await pass(1000);
  expect(shown()).toBe('STREAK_REPAIR');
  expect(calls).toEqual(['UGC_INTRO closed']);
});

it('a modal that was replaced or taken away calls no callbacks', async () => {
  const { shown, closeModal } = renderModal();
  ask('CORE_LOOP_BARCODE_LOADING');
  ask('CORE_LOOP_BARCODE_FAILED');
  expect(shown()).toBe('CORE_LOOP_BARCODE_FAILED');
  closeModal();
  await pass(1000);
  expect(shown()).toBeNull();
  expect(calls).toEqual([]);
});

it('the next modal can use the `close` function of the one before', async () => {
  const { shown, actions } = renderModal();
  ask('CORE_LOOP_BARCODE_FAILED');
  const { press, close } = actions();
  act(() => press('an argument'));
  expect(shown()).toBeNull();
  ask('UGC_UNAVAILABLE', close);
  act(actions().close);
  await pass(1000);
  expect(shown()).toBeNull();
  expect(calls).toEqual(['CORE_LOOP_BARCODE_FAILED pressed an argument', 'CORE_LOOP_BARCODE_FAILED closed']);
});

it('`useAppModal` throws without its provider', () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => renderHook(useAppModal)).toThrow('useAppModal must be used within an AppModalProvider');
});
