import { type AnnotationsMap, computed, isComputedProp, makeObservable, observableRef } from 'mobx';

/**
 * Makes the named fields observable by reference and every getter of the class a derived value. Called
 * in the constructor of each class of a hierarchy with the fields of its own:
 *
 *   constructor() {
 *     super();
 *     observed(this, 'heroes', 'capacity');
 *   }
 *
 * A getter that a base class's constructor has already annotated stays as it is.
 * Fields are replaced, never changed inside, so configuration rows and records stay plain.
 */
export function observed(target: object, ...fields: string[]) {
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
