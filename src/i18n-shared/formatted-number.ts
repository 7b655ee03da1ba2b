/**
 * A number with its formatted text, such as "150K". Messages display the text, but select the plural form by the
 * number.
 */
export class FormattedNumber {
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
