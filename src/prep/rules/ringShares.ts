/** Where each part of a ring begins and how much of the turn it takes; what is 0 takes none. */
export function getRingShares(values: readonly number[]) {
  const total = values.reduce((sum, value) => sum + value, 0);
  let start = 0;
  return values.map((value) => {
    const share = { start, part: total > 0 ? value / total : 0 };
    start += share.part;
    return share;
  });
}
