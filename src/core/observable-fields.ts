import { type AnnotationsMap, computed, isComputedProp, makeObservable, observableRef } from 'mobx';

/**
 * Makes the named fields observable by reference and all getters computed (MobX). Each class of a hierarchy
 * calls it in its constructor with its own fields:
 *
 *   constructor() {
 *     super();
 *     makeFieldsObservable(this, 'heroes', 'capacity');
 *   }
 *
 * Assign new values to these fields instead of mutating them: objects and arrays inside aren't observable.
 */
export function makeFieldsObservable(target: object, ...fields: string[]) {
  const annotations: Record<string, unknown> = {};
  for (const field of fields) annotations[field] = observableRef;
  for (
    let proto = Object.getPrototypeOf(target);
    proto !== Object.prototype;
    proto = Object.getPrototypeOf(proto)
  ) {
    for (const [name, property] of Object.entries(Object.getOwnPropertyDescriptors(proto))) {
      if (property.get && !isComputedProp(target, name)) annotations[name] = computed;
    }
  }
  makeObservable(target, annotations as AnnotationsMap<object, never>);
}
