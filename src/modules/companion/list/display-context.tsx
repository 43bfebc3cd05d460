import { createContext, use, useMemo, useState, type ReactNode } from 'react';

interface DisplayContextValue {
  hidden: ReadonlySet<string>;
  /** Takes a component off the list, or back on it, until the member next comes to the tab. */
  setComponentDisplay: (name: string, isShown: boolean) => void;
  reset: () => void;
}

const nobody: ReadonlySet<string> = new Set();

const CompanionDisplayContext = createContext<DisplayContextValue>({
  hidden: nobody,
  setComponentDisplay: () => undefined,
  reset: () => undefined,
});

export const useCompanionDisplay = () => use(CompanionDisplayContext);

export function CompanionDisplayProvider({ children }: { children: ReactNode }) {
  const [hidden, setHidden] = useState(nobody);
  const [operations] = useState(() => ({
    setComponentDisplay: (name: string, isShown: boolean) =>
      setHidden((before) => {
        if (before.has(name) !== isShown) return before;
        const others = [...before].filter((one) => one !== name);
        return new Set(isShown ? others : [...others, name]);
      }),
    reset: () => setHidden(nobody),
  }));
  const value = useMemo(() => ({ hidden, ...operations }), [hidden, operations]);
  return <CompanionDisplayContext value={value}>{children}</CompanionDisplayContext>;
}
