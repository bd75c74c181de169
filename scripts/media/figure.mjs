// Figures of soft, rounded strokes. A shape is {d, fill} or {d, stroke, width}; `d` holds only M, L, Q, C and Z with absolute points.

const skin = '#F3C7AB';
const colours = {
  skin,
  farSkin: '#E2AC8D',
  hair: '#D4DBE2',
  bun: '#BAC4D0',
  shirt: '#5096E8',
  sleeve: '#3F84D6',
  farSleeve: '#3573BF',
  trousers: '#3C4C60',
  farTrousers: '#2C3A4B',
  shoe: '#E88950',
  farShoe: '#C9713C',
  line: '#2C3A4B',
};
export { colours };

const rad = degrees => (degrees * Math.PI) / 180;
export const add = ([x, y], [a, b]) => [x + a, y + b];
/** A point turned clockwise about the origin. */
export const turn = ([x, y], degrees) => {
  const [s, c] = [Math.sin(rad(degrees)), Math.cos(rad(degrees))];
  return [x * c - y * s, x * s + y * c];
};
const text = ([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`;
export const mix = (from, to, part) => from + (to - from) * part;

export const line = (points, width, stroke) => ({ d: points.map((p, i) => `${i ? 'L' : 'M'}${text(p)}`).join(''), stroke, width });
export const curve = (from, over, to, width, stroke) => ({ d: `M${text(from)}Q${text(over)} ${text(to)}`, stroke, width });
export const box = (x, y, w, h, fill) => ({ d: `M${x} ${y}L${x + w} ${y}L${x + w} ${y + h}L${x} ${y + h}Z`, fill });
export function disc([x, y], r, fill, ry = r) {
  const [k, l] = [r * 0.5523, ry * 0.5523];
  const points = [[x + r, y + l], [x + k, y + ry], [x, y + ry], [x - k, y + ry], [x - r, y + l], [x - r, y], [x - r, y - l], [x - k, y - ry], [x, y - ry], [x + k, y - ry], [x + r, y - l], [x + r, y]]; // prettier-ignore
  return { d: `M${text([x + r, y])}C${points.map(text).join(' ')}Z`, fill };
}

const eachPoint = (d, change) => d.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_all, x, y) => text(change([Number(x), Number(y)])));
/** Shapes turned about their origin, scaled and moved. */
export const place = (shapes, at, { angle = 0, scale = 1 } = {}) =>
  shapes.map(shape => ({
    ...shape,
    d: eachPoint(shape.d, ([x, y]) => add(turn([x * scale, y * scale], angle), at)),
    ...(shape.width && { width: shape.width * scale }),
  }));

/** The joint between two bones, on the side that `towards` points to. */
function joint(a, b, upper, lower, towards) {
  const [dx, dy] = [b[0] - a[0], b[1] - a[1]];
  const distance = Math.min(Math.max(Math.hypot(dx, dy), Math.abs(upper - lower) + 1), upper + lower - 0.5);
  const [ux, uy] = [dx / Math.hypot(dx, dy), dy / Math.hypot(dx, dy)];
  const along = (upper ** 2 - lower ** 2 + distance ** 2) / (2 * distance);
  const off = Math.sqrt(Math.max(upper ** 2 - along ** 2, 0));
  const side = -uy * towards[0] + ux * towards[1] >= 0 ? 1 : -1;
  return [a[0] + ux * along - uy * off * side, a[1] + uy * along + ux * off * side];
}

const sideHead = [
  disc([0, 0], 25, skin),
  disc([25, 4], 4, skin),
  disc([-27, -12], 10, colours.bun),
  {
    d: 'M14.0 -24.0C0.0 -36.0 -30.0 -28.0 -30.0 0.0C-30.0 13.0 -24.0 21.0 -15.0 20.0C-18.0 7.0 -10.0 -3.0 2.0 -6.0C12.0 -9.0 19.0 -13.0 21.0 -17.0Z',
    fill: colours.hair,
  },
  disc([13, -1], 2.4, colours.line),
  curve([13, 12], [17, 14], [20, 10], 2.4, colours.line),
];

const thigh = 62;
const shin = 62;
const upperArm = 44;
const forearm = 42;
export const shoulderHeight = 74;

/**
 * Somebody from the side, facing right when upright. `lean` turns the trunk: 90 points the head to the right, -90 to the left.
 * Feet are {ankle, angle}; the elbow points back unless `elbows` says "front". Arms that pass the face are drawn behind it.
 */
export function person({ hip, lean = 0, feet, hands, bend = 0, head = {}, elbows = 'back', armsBehind = false }) {
  const up = turn([0, -1], lean);
  const front = turn([1, 0], lean);
  const along = (length, forward = 0) => add(hip, [up[0] * length + front[0] * forward, up[1] * length + front[1] * forward]);
  const shoulder = along(shoulderHeight - 4);

  const leg = ({ ankle, angle = 0 }, cloth, shoe) => [
    line([hip, joint(hip, ankle, thigh, shin, front), ankle], 29, cloth),
    line([add(ankle, turn([-3, 6], angle)), add(ankle, turn([21, 7], angle))], 15, shoe),
  ];
  const arm = (hand, sleeve, hue) => {
    const elbow = joint(shoulder, hand, upperArm, forearm, elbows === 'front' ? front : [-front[0] - up[0] * 0.7, -front[1] - up[1] * 0.7]);
    return [line([elbow, hand], 15, hue), disc(hand, 9, hue), line([shoulder, elbow], 20, sleeve)];
  };
  const c = colours;
  return [
    ...(hands[1] ? arm(hands[1], c.farSleeve, c.farSkin) : []),
    ...leg(feet[1], c.farTrousers, c.farShoe),
    line([along(shoulderHeight), along(92, 2)], 17, skin),
    curve(along(6), along(shoulderHeight / 2, -bend), along(shoulderHeight - 6), 42, c.shirt),
    ...leg(feet[0], c.trousers, c.shoe),
    ...(armsBehind ? arm(hands[0], c.sleeve, skin) : []),
    ...place(sideHead, head.at ?? along(116, 5), { angle: lean + (head.tilt ?? 0) }),
    ...(armsBehind ? [] : arm(hands[0], c.sleeve, skin)),
  ];
}

/** A face from the front; `look` from -1 to 1 turns it to a side. */
const frontHead = (look = 0, open = 0, hair = colours.hair) => [
  disc([-look * 5, -4], 32, hair, 33),
  disc([-26 * Math.sign(look || 1) * Math.abs(look), 4], 5, skin),
  disc([0, 2], 25, skin, 27),
  {
    d: `M-27.0 0.0C-30.0 -40.0 30.0 -40.0 27.0 0.0C${text([20 + look * 6, -16])} ${text([look * 16 + 8, -18])} ${text([look * 16, -20])}C${text([look * 12 - 8, -16])} ${text([-20 + look * 6, -14])} -27.0 0.0Z`,
    fill: hair,
  },
  ...[-9, 9].map(x => disc([x * (1 - Math.abs(look) * 0.3) + look * 13, 2], 2.6, colours.line)),
  curve([-7 + look * 13, 13], [look * 14, 18 + open * 5], [7 + look * 13, 13], 2.6, colours.line),
];

/** Somebody from the front: shoulders about the origin, the head above it. Hands and elbows are given from the origin. */
export function bust({ look = 0, open = 0, arms = [], back = false, chest = 96, hair }) {
  const head = back ? [disc([0, 0], 31, colours.hair, 33), disc([0, -30], 13, colours.bun)] : frontHead(look, open, hair);
  return [
    line([[0, -12], [0, -40]], 20, skin), // prettier-ignore
    line([[-30, 8], [30, 8], [25, chest], [-25, chest], [-30, 8]], 36, colours.shirt), // prettier-ignore
    box(-28, 8, 56, chest - 8, colours.shirt),
    ...place(head, [0, -62]),
    ...arms.flatMap(({ shoulder, elbow, hand }) => [
      line([elbow, hand], 17, skin),
      disc(hand, 10, skin),
      line([shoulder, elbow], 23, colours.sleeve),
    ]),
  ];
}
