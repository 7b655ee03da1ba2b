type ScrollBox = Pick<HTMLElement, 'scrollTop' | 'clientHeight' | 'scrollHeight'>;

/** Whether at most so many pixels remain below what is in view. */
export const isNearEnd = (box: ScrollBox, threshold: number) =>
  box.scrollTop + box.clientHeight >= box.scrollHeight - threshold;
