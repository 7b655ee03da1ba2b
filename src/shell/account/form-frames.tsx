import type { ReactNode } from 'react';
import { Dialog, DialogContent, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';

interface FormDrawerProps {
  children: ReactNode;
  'data-testid': string;
  dismiss: Dismiss;
  title: string;
}

/** A bottom sheet for one form. */
export const FormDrawer = ({ children, dismiss, title, ...props }: FormDrawerProps) => (
  <DrawerModal dismiss={dismiss}>
    <DrawerContent {...props}>
      <DrawerHeader>
        <DrawerTitle>{title}</DrawerTitle>
      </DrawerHeader>
      <DrawerScroll className="pb-2">{children}</DrawerScroll>
    </DrawerContent>
  </DrawerModal>
);

/** A dialog for one form. */
export const FormDialog = ({ title, children }: { title: string; children: ReactNode }) => (
  <Dialog>
    <DialogContent>
      <DialogHeader>
        <DialogTitle>{title}</DialogTitle>
      </DialogHeader>
      {children}
    </DialogContent>
  </Dialog>
);
