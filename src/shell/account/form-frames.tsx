import { type FormEvent, type ReactNode, useState } from 'react';
import { Dialog, DialogContent, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';

/** While a form contains input, a tap next to it doesn't close it. */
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
  /** A code was sent. The dialog stays open while the player looks for it in another app. */
  mailed?: boolean;
  title: string;
}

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
