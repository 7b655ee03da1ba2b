/** A number with its own notation, such as "150K". Messages select their plural form by the value. */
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
