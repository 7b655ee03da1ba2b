/*
 * Replaces children that throw while rendering with a fallback, and logs the error. The failure
 * stays in the state until `active` changes to true, which renders the children again.
 */
import { Component, type ComponentType, type ReactNode } from 'react';
import { logger } from '@/core/logger';

interface ErrorBoundaryProps {
  fallback: ComponentType<{ error: unknown }>;
  /** Whether the children are visible. After an error, they render again when they become visible. */
  active?: boolean;
  children: ReactNode;
}

interface ErrorBoundaryState {
  /**
   * The wrapper object marks a failure even if the thrown value is undefined or null.
   */
  failure?: { error: unknown };
  active?: boolean;
}

export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = {};

  static getDerivedStateFromError = (error: unknown): ErrorBoundaryState => ({ failure: { error } });

  static getDerivedStateFromProps({ active }: ErrorBoundaryProps, state: ErrorBoundaryState) {
    // React also calls this after an error has set the state. Without this check, a visible
    // boundary would clear its failure immediately and render the broken children again.
    if (active === state.active) return null;
    return active ? { active, failure: undefined } : { active };
  }

  override componentDidCatch(error: unknown) {
    logger.error('A screen failed', error);
  }

  override render() {
    const { fallback: Fallback, children } = this.props;
    const { failure } = this.state;
    return failure ? <Fallback error={failure.error} /> : children;
  }
}
