import { createContext, use, useEffect, useState, type ReactNode } from 'react';

import { useCompanionComponent } from './component-context';

interface DisplayOperations {
  /** Takes a component off the list, or back on it, until the member next comes to the tab. */
  setComponentDisplay: (name: string, isShown: boolean) => void;
  reset: () => void;
}

const nobody: ReadonlySet<string> = new Set();

const HiddenComponentsContext = createContext(nobody);
// By itself, so that no component is drawn anew because another one leaves.
const DisplayOperationsContext = createContext<DisplayOperations>({
  setComponentDisplay: () => undefined,
  reset: () => undefined,
});

export const useHiddenComponents = () => use(HiddenComponentsContext);
export const useCompanionDisplay = () => use(DisplayOperationsContext);

/** For a card that turns out to have nothing to show. The next visit tries it again. */
export function useLeaveListWhen(isEmpty: boolean) {
  const { name } = useCompanionComponent().companionComponent;
  const { setComponentDisplay } = useCompanionDisplay();
  useEffect(() => {
    if (isEmpty) setComponentDisplay(name, false);
  }, [isEmpty, name, setComponentDisplay]);
}

export function CompanionDisplayProvider({ children }: { children: ReactNode }) {
  const [hidden, setHidden] = useState(nobody);
  const [operations] = useState<DisplayOperations>(() => ({
    setComponentDisplay: (name, isShown) =>
      setHidden((before) => {
        if (before.has(name) !== isShown) return before;
        const others = [...before].filter((one) => one !== name);
        return new Set(isShown ? others : [...others, name]);
      }),
    reset: () => setHidden(nobody),
  }));
  return (
    <DisplayOperationsContext value={operations}>
      <HiddenComponentsContext value={hidden}>{children}</HiddenComponentsContext>
    </DisplayOperationsContext>
  );
}
