/** The dragged button takes the place that the other one had. */
export function moveToolbarButton(
  order: readonly string[],
  dragged: string,
  target: string,
): readonly string[] {
  const place = order.indexOf(target);
  if (dragged === target || place < 0 || !order.includes(dragged)) return order;
  return order.filter((id) => id !== dragged).toSpliced(place, 0, dragged);
}
