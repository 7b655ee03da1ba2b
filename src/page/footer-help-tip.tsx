import { useEffect, useId } from 'react';
import { HelpTip } from '@/kit/help-tip';
import { usePageFooter } from './footer-slot';

/** A help button. If the footer has a back button, the help button is next to it, otherwise in the header. */
export function FooterHelpTip({ texts }: { texts: readonly string[] }) {
  const id = useId();
  const { footerLeaveVisible, registerFooterEnd, unregisterFooterEnd } = usePageFooter();
  useEffect(() => {
    if (!footerLeaveVisible) return;
    registerFooterEnd(id, <HelpTip asButton texts={texts} />);
    return () => unregisterFooterEnd(id);
  }, [id, texts, footerLeaveVisible, registerFooterEnd, unregisterFooterEnd]);
  return footerLeaveVisible ? null : <HelpTip asButton texts={texts} />;
}
