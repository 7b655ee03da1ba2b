import { type ReactNode, useState } from 'react';
import { Dialog, DialogContent, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';

/** A tap beside a form must not cost what has been typed into it. */
function useTyped() {
  const [typed, setTyped] = useState(false);
  return { dismissible: !typed, onInput: () => setTyped(true) };
}

interface FormDrawerProps {
  children: ReactNode;
  'data-testid': string;
  dismiss: Dismiss;
  title: string;
}

/** A bottom sheet for one form. */
export function FormDrawer({ children, dismiss, title, ...props }: FormDrawerProps) {
  const { dismissible, onInput } = useTyped();
  return (
    <DrawerModal dismiss={dismiss} dismissible={dismissible}>
      <DrawerContent onInput={onInput} {...props}>
        <DrawerHeader>
          <DrawerTitle>{title}</DrawerTitle>
        </DrawerHeader>
        <DrawerScroll className="pb-2">{children}</DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
}

/** A dialog for one form. */
export function FormDialog({ title, children }: { title: string; children: ReactNode }) {
  const { dismissible, onInput } = useTyped();
  return (
    <Dialog dismissible={dismissible}>
      <DialogContent onInput={onInput}>
        <DialogHeader>
          <DialogTitle>{title}</DialogTitle>
        </DialogHeader>
        {children}
      </DialogContent>
    </Dialog>
  );
}
