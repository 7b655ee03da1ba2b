import { type FormEvent, type ReactNode, useState } from 'react';
import { Dialog, DialogContent, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';

/** A tap beside a form must not cost what stands in its fields. */
export function useFilled() {
  const [filled, setFilled] = useState(false);
  return {
    filled,
    onInput: ({ currentTarget }: FormEvent<HTMLElement>) =>
      setFilled([...currentTarget.querySelectorAll('input')].some(({ value }) => value)),
    forget: () => setFilled(false),
  };
}

interface FormDrawerProps {
  children: ReactNode;
  'data-testid': string;
  dismiss: Dismiss;
  title: string;
}

/** A bottom sheet for one form. */
export function FormDrawer({ children, dismiss, title, ...props }: FormDrawerProps) {
  const { filled, onInput } = useFilled();
  return (
    <DrawerModal dismiss={dismiss} dismissible={!filled}>
      <DrawerContent onInput={onInput} {...props}>
        <DrawerHeader>
          <DrawerTitle>{title}</DrawerTitle>
        </DrawerHeader>
        <DrawerScroll className="pb-2">{children}</DrawerScroll>
      </DrawerContent>
    </DrawerModal>
  );
}

interface FormDialogProps {
  children: ReactNode;
  /** A code is on its way to the player, who may be looking for it in another app. */
  mailed?: boolean;
  title: string;
}

/** A dialog for one form. */
export function FormDialog({ children, mailed = false, title }: FormDialogProps) {
  const { filled, onInput } = useFilled();
  return (
    <Dialog dismissible={!filled && !mailed}>
      <DialogContent onInput={onInput}>
        <DialogHeader>
          <DialogTitle>{title}</DialogTitle>
        </DialogHeader>
        {children}
      </DialogContent>
    </Dialog>
  );
}
