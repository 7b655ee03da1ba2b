import { type FormEvent, type ReactNode, useState } from 'react';
import { Dialog, DialogContent, DialogHeader, DialogTitle } from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { DrawerContent, DrawerHeader, DrawerModal, DrawerScroll, DrawerTitle } from '@/kit/drawer';

/** Detects whether a form contains input, so that its dialog can ignore taps outside. */
export function useHasInput() {
  const [hasInput, setHasInput] = useState(false);
  return {
    hasInput,
    onInput: ({ currentTarget }: FormEvent<HTMLElement>) =>
      setHasInput([...currentTarget.querySelectorAll('input')].some(({ value }) => value)),
    resetHasInput: () => setHasInput(false),
  };
}

interface FormDrawerProps {
  children: ReactNode;
  'data-testid': string;
  dismiss: Dismiss;
  title: string;
}

export function FormDrawer({ children, dismiss, title, ...props }: FormDrawerProps) {
  const { hasInput, onInput } = useHasInput();
  return (
    <DrawerModal dismiss={dismiss} dismissible={!hasInput}>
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
  /** Whether a code was sent. The dialog then stays open while the user looks for the code in another app. */
  isCodeSent?: boolean;
  title: string;
}

export function FormDialog({ children, isCodeSent = false, title }: FormDialogProps) {
  const { hasInput, onInput } = useHasInput();
  return (
    <Dialog dismissible={!hasInput && !isCodeSent}>
      <DialogContent onInput={onInput}>
        <DialogHeader>
          <DialogTitle>{title}</DialogTitle>
        </DialogHeader>
        {children}
      </DialogContent>
    </Dialog>
  );
}
