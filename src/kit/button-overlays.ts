import { Children, type ReactElement, type ReactNode, cloneElement, isValidElement } from 'react';
import { displayNameOf } from './element-name';

const OVERLAY_MARK = Symbol.for('quarnveil.buttonOverlay');
const OVERLAY_NAMES = new Set(['AttentionBadge', 'GuidedBadge', 'RedDotBadge']);

/** Marks a component, such as a badge, that buttons draw at their corner. */
export const markButtonOverlay = <T extends object>(component: T): T =>
  Object.assign(component, { [OVERLAY_MARK]: true });

function isOverlay(child: ReactNode): child is ReactElement {
  if (!isValidElement<{ className?: unknown }>(child)) return false;
  const { className } = child.props;
  const classes = typeof className === 'string' ? className.split(/\s+/) : [];
  if (classes.includes('static')) return false;
  if (classes.includes('absolute')) return true;
  if (OVERLAY_MARK in Object(child.type)) return true;
  return OVERLAY_NAMES.has(displayNameOf(child) ?? '');
}

export function splitButtonOverlays(children: ReactNode) {
  const content: ReactNode[] = [];
  const overlays: ReactNode[] = [];
  for (const child of Children.toArray(children)) (isOverlay(child) ? overlays : content).push(child);
  return { content, overlays };
}

/**
 * Applies `arrange` to the children of a button. With `asChild`, `children` is an element that replaces the button, such
 * as a link. `arrange` is then applied to the children of the link.
 */
export function arrangeButtonChildren(
  children: ReactNode,
  asChild: boolean,
  arrange: (inner: ReactNode) => ReactNode,
): ReactNode {
  if (!asChild) return arrange(children);
  if (!isValidElement<{ children?: ReactNode }>(children)) return children;
  return cloneElement(children, undefined, arrange(children.props.children));
}
