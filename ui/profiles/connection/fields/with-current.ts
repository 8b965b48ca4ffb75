interface Option<Value> {
  value: Value;
  label: string;
}

/**
 * Keeps a choice in sight that isn't offered, such as something deleted meanwhile: otherwise the list would
 * show another one in its place.
 */
export function withCurrent<Value extends string>(
  options: readonly Option<Value>[],
  value: Value,
  label = '?',
): readonly Option<Value>[] {
  return options.some((option) => option.value === value) ? options : [...options, { value, label }];
}
