/** Every file of this folder may bring handlers and commands; nobody has to list them. */
export const loadHandlers = () =>
  Promise.all(
    Object.values(import.meta.glob(['./*.ts', '!./*.test.ts', '!./test*.ts'])).map((load) => load()),
  );
