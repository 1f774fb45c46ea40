type Size = { width: number; height: number };
type Circle = { x: number; y: number; r: number };

/** The tab that a step speaks of: none at first, then the first three, and at last the player's own. */
export function getTourTab(step: number, tabCount: number): number | undefined {
  if (step === 0) return undefined;
  return step === 4 ? tabCount - 1 : step - 1;
}

/** The hole in the dimming that uncovers a tab of the bar at the foot of the page. */
export function getTourHole(tab: number, tabCount: number, body: Size, barHeight: number): Circle {
  const width = body.width / tabCount;
  return {
    x: (tab + 0.5) * width,
    y: body.height - barHeight / 2,
    r: Math.min(width, barHeight) / 2,
  };
}
