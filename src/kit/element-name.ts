/*
 * Recognizes React elements by tag or component name; an explicit `displayName` wins over the
 * function's own name.
 */
import { type ReactElement, type ReactNode, isValidElement } from 'react';

interface NamedComponent {
  displayName?: string;
  name?: string;
}

export const displayNameOf = ({ type }: ReactElement) =>
  typeof type === 'string' ? type : ((type as NamedComponent).displayName ?? (type as NamedComponent).name);

/**
 * Text, numbers and null have no `type`, so `isValidElement` must come first.
 */
export const isElementOfDisplayName = (element: ReactNode, name: string): element is ReactElement =>
  isValidElement(element) && displayNameOf(element) === name;
