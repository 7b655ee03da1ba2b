import type { CondType } from '@/proto-enums';
import type { Cond } from './conditions/cond';

type Reader = (cond: Cond) => number | null | undefined;
type Test = (cond: Cond) => boolean;

const readers = new Map<CondType, Reader>();
const tests = new Map<CondType, Test>();

/**
 * Registers how a condition's value is read from a store, where the server keeps no counter of it. Without a
 * reader the value is 0.
 */
export const registerCondValue = (type: CondType, reader: Reader) => void readers.set(type, reader);
export const readCondValue = (cond: Cond) => readers.get(cond.type!)?.(cond);

/** For conditions that compare no number. Until the feature has entered its test, they are not met. */
export const registerCondTest = (type: CondType, test: Test) => void tests.set(type, test);
export const runCondTest = (cond: Cond) => tests.get(cond.type!)?.(cond) ?? false;
