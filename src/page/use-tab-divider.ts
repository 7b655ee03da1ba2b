/*
 * Paints the line along a row of tabs as a background gradient, computed from the measured
 * positions of the tabs. The caller passes the ref of the row and attaches the returned ref to the
 * element of the line. One layout effect measures and paints before the browser draws, and a
 * second one then plays the reveal.
 */
import { type RefObject, useLayoutEffect, useRef } from 'react';
import { useTranslation } from '@/i18n-shared';
import { useUiAnimation } from '@/kit/use-ui-animation';
import {
  type TabAlign,
  activeTabBorderColor,
  dominantInactiveTabTone,
  tabDividerGradient,
  tabIndicatorClip,
} from './tab-divider';
import type { TabsStore } from './tabs-store';

interface TabDividerOptions {
  tabsStore: TabsStore;
  align: TabAlign;
  dividerBorderColor: 'inactive' | 'active';
}

/** Draws the line along the row of tabs. When another tab is selected, an animation draws the line again. */
export function useTabDivider(
  listRef: RefObject<HTMLElement | null>,
  { tabsStore, align, dividerBorderColor }: TabDividerOptions,
) {
  const { dir } = useTranslation();
  const animated = useUiAnimation();
  const lineRef = useRef<HTMLDivElement>(null);
  // Stays true until the animation effect has run once, so the line doesn't animate when the
  // component mounts.
  const first = useRef(true);
  const { tab, defs } = tabsStore;

  useLayoutEffect(() => {
    const list = listRef.current;
    const line = lineRef.current;
    if (!list || !line) return;
    const measure = () => {
      const triggers = [...list.querySelectorAll('[role="tab"]')];
      const color = (dividerBorderColor === 'active' ? activeTabBorderColor : dominantInactiveTabTone)(
        triggers,
      );
      const extents = triggers.map((trigger) => trigger.getBoundingClientRect());
      line.style.background = tabDividerGradient(align, color, dir, list.getBoundingClientRect(), extents);
    };
    measure();
    // The row can change its size without a render, and the gradient would then no longer match
    // the tabs.
    const observer = new ResizeObserver(measure);
    observer.observe(list);
    return () => observer.disconnect();
  }, [listRef, align, dir, dividerBorderColor, tab, defs.length]);

  useLayoutEffect(() => {
    // Also runs when the number of tabs, the alignment, the direction or `animated` changes.
    if (!first.current && animated) {
      const frames = [false, true].map((revealed) => ({ clipPath: tabIndicatorClip(align, dir, revealed) }));
      lineRef.current?.animate(frames, { duration: 300, easing: 'ease-out' });
    }
    first.current = false;
  }, [align, dir, animated, tab, defs.length]);
  return lineRef;
}
