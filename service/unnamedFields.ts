type KeyOfAny<Union> = Union extends object ? keyof Union : never;

type FieldOfAny<Union, Key> = Union extends object
  ? Key extends keyof Union
    ? Union[Key]
    : never
  : never;

type RowOfAny<Union> = Union extends readonly (infer Row)[] ? Row : never;

/** Records that hold their own kind, such as a page's entities, would be followed for ever. */
type Deepest = 6;

/** The fields of `Sent`, at any depth, that `Known` has no name for: ".orders.total" and the like. */
export type UnnamedFields<
  Sent,
  Known,
  At extends string = '',
  Steps extends unknown[] = [],
> = unknown extends Known
  ? never
  : Steps['length'] extends Deepest
    ? never
    : Sent extends readonly (infer Row)[]
      ? UnnamedFields<Row, RowOfAny<Known>, At, [...Steps, unknown]>
      : Sent extends object
        ? {
            [Key in keyof Sent & string]: Key extends KeyOfAny<Known>
              ? UnnamedFields<
                  Sent[Key],
                  FieldOfAny<Known, Key>,
                  `${At}.${Key}`,
                  [...Steps, unknown]
                >
              : `${At}.${Key}`;
          }[keyof Sent & string]
        : never;
