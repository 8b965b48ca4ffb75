/** Completes a stored order with the ids that came later, each after its nearest known predecessor. */
export function completeOrder(stored: readonly string[], defaultOrder: readonly string[]): string[] {
  const order = [...stored];
  for (const [index, id] of defaultOrder.entries()) {
    if (order.includes(id)) continue;
    const predecessor = defaultOrder.slice(0, index).findLast((earlier) => order.includes(earlier));
    order.splice(predecessor === undefined ? order.length : order.indexOf(predecessor) + 1, 0, id);
  }
  return order;
}
