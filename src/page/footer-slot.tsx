import { type ReactNode, createContext, useContext, useMemo, useState } from 'react';

interface FooterEndEntry {
  id: string;
  content: ReactNode;
}

/** Lets controls appear at the end of the footer instead of in the header. */
interface PageFooterSlot {
  footerEndEntries: readonly FooterEndEntry[];
  /** Whether the footer has a back button. Other controls can then appear next to it. */
  footerLeaveVisible: boolean;
  registerFooterEnd(id: string, content: ReactNode): void;
  unregisterFooterEnd(id: string): void;
  setFooterLeaveVisible(visible: boolean): void;
}

export const PageFooterContext = createContext<PageFooterSlot>({
  footerEndEntries: [],
  footerLeaveVisible: false,
  registerFooterEnd() {},
  unregisterFooterEnd() {},
  setFooterLeaveVisible() {},
});

export function FooterSlotProvider({ children }: { children: ReactNode }) {
  const [footerEndEntries, setEntries] = useState<readonly FooterEndEntry[]>([]);
  const [footerLeaveVisible, setFooterLeaveVisible] = useState(false);
  const slot = useMemo(() => {
    const without = (entries: readonly FooterEndEntry[], id: string) =>
      entries.filter((entry) => entry.id !== id);
    return {
      registerFooterEnd: (id: string, content: ReactNode) =>
        setEntries((entries) => [...without(entries, id), { id, content }]),
      unregisterFooterEnd: (id: string) => setEntries((entries) => without(entries, id)),
      setFooterLeaveVisible,
    };
  }, []);
  const value = useMemo(
    () => ({ ...slot, footerEndEntries, footerLeaveVisible }),
    [slot, footerEndEntries, footerLeaveVisible],
  );
  return <PageFooterContext value={value}>{children}</PageFooterContext>;
}

export const usePageFooter = () => useContext(PageFooterContext);
