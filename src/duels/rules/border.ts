/** The edge of a rounded box, clockwise from the middle of its top. */
export function getBorder(width: number, height: number, radius: number) {
  const right = width - radius;
  const bottom = height - radius;
  const arc = `A${radius} ${radius} 0 0 1`;
  const path = [
    `M${width / 2} 0H${right}`,
    `${arc} ${width} ${radius}V${bottom}`,
    `${arc} ${right} ${height}H${radius}`,
    `${arc} 0 ${bottom}V${radius}`,
    `${arc} ${radius} 0Z`,
  ].join('');
  const straight = 2 * (width + height - 4 * radius);
  return { path, length: straight + 2 * Math.PI * radius };
}
