type ScrollBox = Pick<HTMLElement, 'scrollTop' | 'clientHeight' | 'scrollHeight'>;

/** Whether at most `threshold` pixels remain below the visible part. */
export const isNearEnd = (box: ScrollBox, threshold: number) =>
  box.scrollTop + box.clientHeight >= box.scrollHeight - threshold;
