/** `record` without the fields that are present but have no value. */
export function withoutValuelessFields<T extends object>(record: object): T {
  return Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)) as T;
}

/** `record` with the fields of `patch`; a field that the patch gives without a value is taken away. */
export function patchRecord<T extends object>(record: T, patch: object): T {
  return withoutValuelessFields<T>({ ...record, ...patch });
}

/** `records` with each of `changed` in the place of its former self, or at the end. */
export function upsertById<T extends { id: string }>(records: readonly T[], changed: Iterable<T>): T[] {
  const changedById = new Map([...changed].map((record) => [record.id, record]));
  const updated = records.map((record) => changedById.get(record.id) ?? record);
  for (const { id } of records) changedById.delete(id);
  return [...updated, ...changedById.values()];
}

/** `records` with `record` in the place of the first that `isFormer` finds, or at the end. */
export function replaceOrAppend<T>(records: readonly T[], record: T, isFormer: (other: T) => boolean): T[] {
  const index = records.findIndex(isFormer);
  return index < 0 ? [...records, record] : records.with(index, record);
}
