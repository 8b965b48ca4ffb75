const smallest = 0.15;

/** The weights after the divider behind a pane moved by a share of the whole length. */
export function dragDivider(weights: readonly number[], pane: number, share: number): number[] {
  const change = share * weights.reduce((sum, weight) => sum + weight, 0);
  return weights.map((weight, index) => {
    if (index === pane) return Math.max(smallest, weight + change);
    if (index === pane + 1) return Math.max(smallest, weight - change);
    return weight;
  });
}
