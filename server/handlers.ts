/** Every file of `features` may bring handlers and commands; they need no list. */
export const loadHandlers = () =>
  Promise.all(
    Object.values(import.meta.glob(['./features/**/*.ts', '!./features/**/*.test.ts'])).map((load) => load()),
  );
