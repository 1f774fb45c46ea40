// Drawings of our own, each in a box of 100 x 100: sights of countries, and a mark that no set has.
const sail = (x, y, width, height) =>
  `<path d="M${x} ${y}q${width * 0.1} ${-height * 0.8} ${width} ${-height}q${-width * 0.2} ${height * 0.6} ${-width * 0.15} ${height}z" fill="#FFF8EE" stroke="#C9B9A6" stroke-width="1"/>`;

/**
 * Drawn upright above the hub at 50 36, then turned clockwise around it by `turn` degrees. The tip
 * is 34 from the hub, so at any angle a blade stays between 16 and 84 across and between 2 and 70
 * down. Whoever moves the hub must change the centre of the turn, the path and the windmill's dot
 * together.
 */
const blade = (turn) =>
  `<g transform="rotate(${turn} 50 36)"><path d="M49 36V2h2v34z" fill="#5A3A22"/><path d="M51 4h9v26h-9z" fill="#fff" stroke="#B98B5E" stroke-width="1"/><path d="M51 12h9M51 21h9" stroke="#B98B5E" stroke-width="1"/></g>`;

/**
 * Joins what `draw` returns for 0 up to count - 1; a count of 0 gives an empty text. It repeats
 * more than storeys: nested, it sets 5 arches in each of 7 floors of the leaning tower. Which way
 * the index runs is up to `draw`: there 0 is the lowest floor, in the twin towers it is the
 * highest line.
 */
const floors = (count, draw) => Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * The path starts at the tip, 1.5 sizes above `y`, runs down the right side, along the foot and up
 * the left. The foot lies 0.05 sizes below `y`, and the belly is about 1.2 sizes wide: size 15 at
 * y = 24 has its tip at 1.5. `size` must be positive, because some minus signs are written in
 * front of the numbers, and a negative one would give two in a row and break the path.
 */
const onion = (x, y, size, color) =>
  `<path d="M${x} ${y - size * 1.5}q${size * 0.1} ${size * 0.5} ${size * 0.45} ${size * 0.75}q${size * 0.35} ${size * 0.45} -${size * 0.1} ${size * 0.8}h-${size * 0.7}q-${size * 0.45}-${size * 0.35} -${size * 0.1}-${size * 0.8}q${size * 0.35}-${size * 0.25} ${size * 0.45}-${size * 0.75}z" fill="${color}"/>`;

/**
 * Stands on `base`, 2.2 sizes high and 1.2 wide at the foot: size 20 on 72 reaches up to 28 and
 * from x - 12 to x + 12. The three cross lines get shorter towards the top so that they end inside
 * the curved sides. Here too `size` must be positive.
 */
const lotusTower = (x, base, size) =>
  `<path d="M${x} ${base - size * 2.2}q${size * 0.75} ${size * 0.7} ${size * 0.6} ${size * 2.2}h-${size * 1.2}q-${size * 0.15}-${size * 1.5} ${size * 0.6}-${size * 2.2}z" fill="#B98F62" stroke="#6E4B2C" stroke-width="1"/>` +
  `<path d="M${x - size * 0.5} ${base - size * 0.5}h${size}M${x - size * 0.48} ${base - size}h${size * 0.96}M${x - size * 0.38} ${base - size * 1.45}h${size * 0.76}" stroke="#6E4B2C" stroke-width="1"/>`;

/**
 * Later shapes cover earlier ones, so order matters: the windmill's hub hides where its blades
 * meet, and the middle temple tower overlaps its neighbours. The leaning tower turns by 8 degrees
 * around its foot at 50 96, and its grass follows outside the group to stay level. Its seventh
 * floor starts at 84 - 6 * 11 = 18, where the top sits. In the arena the square of (index - 4)
 * lifts the outer arches: by 0.2 * 16 = 3.2 at both ends and 0 in the middle, so the rows sag like
 * the lines between them.
 */
export const sights = {
  vegMark:
    '<path d="M8 8H92V92H8z" fill="#fff" stroke="#128A3A" stroke-width="9"/><circle cx="50" cy="50" r="24" fill="#128A3A"/>',
  windmill:
    '<path d="M38 34H62L70 96H30z" fill="#B5523A"/><path d="M36 34q14-20 28 0z" fill="#5A3A22"/><path d="M44 96V78h12v18z" fill="#5A3A22"/><path d="M47 54h6v8h-6z" fill="#FFE7A0"/>' +
    [20, 110, 200, 290].map(blade).join('') +
    '<circle cx="50" cy="36" r="3" fill="#2E1B10"/>',
  opera:
    sail(8, 74, 24, 34) +
    sail(24, 74, 32, 50) +
    sail(44, 74, 36, 62) +
    sail(68, 74, 22, 32) +
    '<path d="M2 74H98L94 84H6z" fill="#C98F6B"/><path d="M0 84H100V96H0z" fill="#1F5FA8"/>',
  leaningTower:
    '<g transform="rotate(8 50 96)">' +
    floors(
      7,
      (index) =>
        `<path d="M34 ${84 - index * 11}h32v11h-32z" fill="#FFF6E4" stroke="#BFA98A" stroke-width="1"/>` +
        floors(
          5,
          (arch) =>
            `<path d="M${36.5 + arch * 6} ${95 - index * 11}v-5q1.8-3.5 3.6 0v5z" fill="#A08762"/>`,
        ),
    ) +
    '<path d="M38 18V9h24v9z" fill="#FFF6E4" stroke="#BFA98A" stroke-width="1"/></g><path d="M10 94H90V99H10z" fill="#3E9B4F"/>',
  clockTower:
    '<path d="M36 96V30h28v66z" fill="#D9AE63"/><path d="M41 96V52h4v44zM48 96V52h4v44zM55 96V52h4v44z" fill="#A67C37"/><path d="M33 48V26h34v22z" fill="#E9C583" stroke="#8F6A2E" stroke-width="1"/>' +
    '<circle cx="50" cy="37" r="9" fill="#fff" stroke="#2A2F45" stroke-width="1.5"/><path d="M50 31V37L54 39" stroke="#2A2F45" stroke-width="1.5" fill="none"/><path d="M34 26 50 2 66 26z" fill="#3C5A66"/>',
  statueOnHill:
    '<path d="M0 98Q32 56 50 60 68 56 100 98z" fill="#2F7A4A"/><path d="M45 62V54h10v8z" fill="#9A9A9A"/>' +
    '<path d="M12 24h76v6L58 33V54H42V33L12 30z" fill="#F4F1EA" stroke="#B7B1A4" stroke-width="1"/><circle cx="50" cy="16" r="6.5" fill="#F4F1EA" stroke="#B7B1A4" stroke-width="1"/>',
  twinTowers:
    [30, 70]
      .map(
        (x) =>
          `<path d="M${x - 11} 96V46h22v50zM${x - 8} 46V28h16v18zM${x - 5} 28V16h10v12zM${x - 2} 16 ${x} 1l2 15z" fill="#DCE6F0" stroke="#7A8CA3" stroke-width="1"/>` +
          floors(8, (index) => `<path d="M${x - 10} ${52 + index * 5.5}h20" stroke="#7A8CA3"/>`),
      )
      .join('') + '<path d="M41 60H59V65H41z" fill="#DCE6F0" stroke="#7A8CA3" stroke-width="1"/>',
  wall:
    '<path d="M0 96V70Q24 40 48 62T100 34V96z" fill="#4E8F4A"/><path d="M0 74Q24 44 48 66T100 38V52Q74 58 48 80T0 90z" fill="#C9A877" stroke="#7D5F38" stroke-width="1.5"/>' +
    '<path d="M0 74Q24 44 48 66T100 38" fill="none" stroke="#C9A877" stroke-width="6" stroke-dasharray="4 3"/>' +
    '<path d="M14 66V36h22v30zM74 54V22h20v32z" fill="#D9BA8A" stroke="#7D5F38" stroke-width="1.5"/><path d="M12 38V30h4v4h5v-4h8v4h5v-4h4v8zM72 24V16h4v4h4v-4h8v4h4v-4h4v8z" fill="#D9BA8A" stroke="#7D5F38"/><path d="M22 56V48q3-4 6 0v8zM81 44V36q3-4 6 0v8z" fill="#5E4525"/>',
  onionDomes:
    '<path d="M14 96V58h16v38zM70 96V58h16v38zM34 96V46h32v50z" fill="#B8402F"/><path d="M34 60H66M14 70H30M70 70H86" stroke="#fff" stroke-width="3"/><path d="M42 46 50 26 58 46z" fill="#B8402F"/><path d="M44 96V80q6-8 12 0v16z" fill="#5E1A12"/>' +
    onion(22, 46, 17, '#35A36B') +
    onion(78, 46, 17, '#3D7FD6') +
    onion(50, 24, 15, '#F2B32E'),
  templeTowers:
    '<path d="M4 84H96V94H4z" fill="#8A6540"/><path d="M12 84V72H88v12z" fill="#A97E52"/>' +
    lotusTower(20, 72, 12) +
    lotusTower(80, 72, 12) +
    lotusTower(35, 70, 14) +
    lotusTower(65, 70, 14) +
    lotusTower(50, 72, 20) +
    '<path d="M46 84V74q4-5 8 0v10z" fill="#4E321B"/><path d="M0 94H100V99H0z" fill="#3E8F5A"/>',
  rockFacade:
    '<path d="M0 98V10L16 2 30 8 70 4 86 2 100 12V98z" fill="#C0643F"/><path d="M22 96V50h56v46zM26 48V24h12v24zM62 48V24h12v24z" fill="#E79A6E"/><path d="M41 48V26q9-14 18 0V48z" fill="#F0AB7F"/>' +
    '<path d="M20 50 50 38 80 50z" fill="#F0AB7F" stroke="#A04E2E"/><path d="M25 96V54h5v42zM35 96V54h5v42zM60 96V54h5v42zM70 96V54h5v42z" fill="#FBC59F"/><path d="M44 96V66h12v30zM47 46V32h6v14z" fill="#5A2413"/>',
  arena:
    '<path d="M4 86V40q46-26 92-6V86q-46 12-92 0z" fill="#E3C08B"/><path d="M62 30q22 0 34 8V58q-12-8-26-10z" fill="#4AA8E0" opacity="0"/>' +
    [44, 58, 72]
      .map((y, row) =>
        floors(
          9,
          (index) =>
            `<path d="M${9 + index * 9.6} ${y + 9 + (index - 4) ** 2 * -0.2 + row}v-6q3-5 6 0v6z" fill="#7A5528"/>`,
        ),
      )
      .join('') +
    '<path d="M4 54q46 12 92 0M4 68q46 12 92 0" fill="none" stroke="#A97F48" stroke-width="1.5"/>',
};
