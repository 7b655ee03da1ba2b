import { CompareOp } from '@/proto-enums';

export const COMPARE_OP_BY_TEXT = {
  '!=': CompareOp.ne,
  '%': CompareOp.mod,
  '<': CompareOp.lt,
  '<=': CompareOp.le,
  '==': CompareOp.eq,
  '>': CompareOp.gt,
  '>=': CompareOp.ge,
} as const;
export type CompareText = keyof typeof COMPARE_OP_BY_TEXT;

export const compareOpFromText = (text: string): CompareOp | undefined =>
  COMPARE_OP_BY_TEXT[text as CompareText];

/**
 * Returns the operator for functions such as `condLevel`: `<` for `condLevel('<', 30)`, and `fallback` for
 * `condLevel(30)`, which doesn't specify one.
 */
export const condOpArg = (opOrTarget: CompareText | number | undefined, fallback = CompareOp.ge) =>
  typeof opOrTarget === 'string' ? COMPARE_OP_BY_TEXT[opOrTarget] : fallback;

/** Returns the target for functions such as `condLevel`: 30 for `condLevel('<', 30)` and for `condLevel(30)`. */
export const condTargetArg = (opOrTarget: CompareText | number | undefined, target = 0) =>
  typeof opOrTarget === 'number' ? opOrTarget : target;

const COMPARE: Record<CompareOp, (value: number, target: number) => boolean> = {
  [CompareOp.eq]: (value, target) => value === target,
  [CompareOp.ge]: (value, target) => value >= target,
  [CompareOp.gt]: (value, target) => value > target,
  [CompareOp.le]: (value, target) => value <= target,
  [CompareOp.lt]: (value, target) => value < target,
  [CompareOp.ne]: (value, target) => value !== target,
  [CompareOp.mod]: (value, target) => value % target === 0,
};

export const compareNumber = (value: number, op: CompareOp | null | undefined, target: number) =>
  op != null && !!COMPARE[op]?.(value, target);
