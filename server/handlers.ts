/** Loads all files in `features`, which register their own routes and commands. */
export const loadHandlers = () =>
  Promise.all(
    Object.values(import.meta.glob(['./features/**/*.ts', '!./features/**/*.test.ts'])).map((load) => load()),
  );
