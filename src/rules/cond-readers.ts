import type { CondType } from '@/proto-enums';
import type { Cond } from './conditions/cond';

type Reader = (cond: Cond) => number | null | undefined;
type Test = (cond: Cond) => boolean;

const readers = new Map<CondType, Reader>();
const tests = new Map<CondType, Test>();

/** Registers how to read the number that a condition depends on, such as the player's level. */
export const registerCondValue = (type: CondType, reader: Reader) => void readers.set(type, reader);
export const readCondValue = (cond: Cond) => readers.get(cond.type!)?.(cond);

/** Registers the test for a yes-or-no condition, such as "has a guild". */
export const registerCondTest = (type: CondType, test: Test) => void tests.set(type, test);
export const runCondTest = (cond: Cond) => tests.get(cond.type!)?.(cond) ?? false;
