/** A number with a way of its own to be written, such as "150K": texts still choose their plural by its value. */
export class WrittenNumber {
  constructor(
    private readonly value: number,
    readonly text: string,
  ) {}

  valueOf() {
    return this.value;
  }

  toString() {
    return this.text;
  }
}
