import { useEffect, useId } from 'react';
import { HelpTip } from '@/kit/help-tip';
import { usePageFooter } from './footer-slot';

/** A help button next to the back button in the footer or, if the footer has none, in the header. */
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
