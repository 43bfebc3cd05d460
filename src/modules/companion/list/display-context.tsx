import { createContext, use, useEffect, useState, type ReactNode } from 'react';

import { useCompanionComponent } from './component-context';

interface DisplayOperations {
  /** Hides a component or shows it again, until the member's next visit to the tab. */
  setComponentDisplay: (name: string, isShown: boolean) => void;
  reset: () => void;
}

const nobody: ReadonlySet<string> = new Set();

const HiddenComponentsContext = createContext(nobody);
// Separate from `HiddenComponentsContext`, so that hiding one component doesn't re-render the others.
const DisplayOperationsContext = createContext<DisplayOperations>({
  setComponentDisplay: () => undefined,
  reset: () => undefined,
});

export const useHiddenComponents = () => use(HiddenComponentsContext);
export const useCompanionDisplay = () => use(DisplayOperationsContext);

/** Hides the current card if it has nothing to show. The next visit tries it again. */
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
