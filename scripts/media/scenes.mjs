// What each film shows at the part `p` of a movement: 0 is the beginning, 1 its far end. `t` is the time in seconds.
import { add, box, bust, colours as c, curve, disc, line, mix, person, place, shoulderHeight, turn } from './figure.mjs';

const floor = 316;
const ankle = floor - 14;
const wood = '#D9B48C';
const darkWood = '#BF9468';
const smooth = x => {
  const part = Math.min(Math.max(x, 0), 1);
  return part * part * (3 - 2 * part);
};

const chair = x => [
  line([[x, floor - 4], [x, floor - 142]], 9, darkWood), // prettier-ignore
  line([[x + 62, floor - 4], [x + 62, floor - 50]], 9, darkWood), // prettier-ignore
  line([[x, floor - 50], [x + 66, floor - 50]], 13, wood), // prettier-ignore
];
const mat = [line([[130, floor - 1], [520, floor - 1]], 10, '#9FDAD2')]; // prettier-ignore
const wall = x => [box(x, 0, 640 - x, floor, '#CADFF8'), box(x, 0, 6, floor, '#A7CAF3')];
const standing = x => ({ hip: [x, ankle - 122], feet: [{ ankle: [x + 2, ankle] }, { ankle: [x - 6, ankle] }] });

function fromChair(p, crossed) {
  const rise = smooth((p - 0.2) / 0.8);
  const hip = [mix(262, 316, rise), mix(ankle - 62, ankle - 121, rise)];
  const lean = 4 + 36 * Math.sin(Math.PI * Math.min(p * 1.05, 1)) * (1 - rise * 0.4);
  const chest = add(hip, turn([26, -shoulderHeight + 18], lean));
  const hands = crossed ? [chest, add(chest, [2, 8])] : [add(chest, [44, 18]), add(chest, [48, 12])];
  return { behind: chair(228), figure: person({ hip, lean, feet: [{ ankle: [318, ankle] }, { ankle: [310, ankle] }], hands }) };
}

const lying = { hip: [322, floor - 28], lean: -90 };
const onAllFours = (change = {}) => ({
  hip: [262, floor - 76],
  lean: 75,
  feet: [
    { ankle: [200, floor - 14], angle: 180 },
    { ankle: [194, floor - 14], angle: 180 },
  ],
  hands: [[336, floor - 10], [344, floor - 10]], // prettier-ignore
  ...change,
});

/** Small arcs that tell of a gentle pressure. */
const pressure = (at, angle, p) =>
  [0, 1].map(i => ({ ...place([curve([-14 - i * 5, 0], [0, -10 - i * 3], [14 + i * 5, 0], 4, '#84B5EE')], add(at, turn([0, -12 - i * 12 - p * 6], angle)), { angle })[0], alpha: p })); // prettier-ignore

const forearm = (from, to, width = 54) => [line([from, to], width, c.skin), line([from, [mix(from[0], to[0], 0.45), mix(from[1], to[1], 0.45)]], width + 14, c.shirt)]; // prettier-ignore
const table = (y, until = 640) => [box(0, y, until, 26, wood), box(0, y + 26, until, 8, darkWood)];

export const scenes = {
  caller: (_p, t) => therapist(t),

  sit_to_stand: p => fromChair(p, false),
  chair_stand: p => fromChair(p, true),

  heel_slide: p => ({
    behind: mat,
    figure: person({
      ...lying,
      feet: [
        { ankle: [mix(444, 378, p), floor - 16], angle: mix(-80, -20, p) },
        { ankle: [444, floor - 18], angle: -80 },
      ],
      hands: [[316, floor - 14], [320, floor - 20]], // prettier-ignore
    }),
  }),

  one_leg_stand(p, t) {
    const sway = Math.sin(t * 1.9) * 3;
    const { hip } = standing(300);
    const lift = smooth(t / 1.5) * smooth((10 - t) / 1.2);
    return {
      behind: [box(420, floor - 128, 150, 128, '#CADFF8'), line([[416, floor - 130], [574, floor - 130]], 14, wood)], // prettier-ignore
      figure: person({
        hip: add(hip, [sway, 0]),
        lean: -sway * 0.5,
        feet: [{ ankle: [300 + 26 * lift, ankle - 52 * lift], angle: 14 * lift }, { ankle: [298, ankle] }],
        hands: [[336 + sway * 2 + 14 * lift, 196 - 26 * lift], [270 + sway * 2 - 22 * lift, 196 - 22 * lift]], // prettier-ignore
      }),
    };
  },

  hip_lift(p) {
    const shoulder = [252, floor - 26];
    const angle = mix(1, 36, p);
    const hip = add(shoulder, turn([shoulderHeight, 0], -angle));
    return {
      behind: mat,
      figure: person({
        hip,
        lean: -90 - angle,
        feet: [{ ankle: [378, ankle] }, { ankle: [372, ankle] }],
        hands: [[322, floor - 10], [316, floor - 12]], // prettier-ignore
        head: { at: [206, floor - 30], tilt: angle },
      }),
    };
  },

  side_leg_lift(p) {
    const foot = turn([0, 124], -34 * p);
    const shoulders = [320, 118];
    const hip = add(shoulders, [0, 72]);
    const leg = (x, to, cloth, shoe) => [line([add(hip, [x, 0]), add(hip, [x + to[0], to[1]])], 30, cloth), line([add(hip, [x + to[0] - 1, to[1] + 4]), add(hip, [x + to[0] + Math.sign(x) * 8, to[1] + 5])], 17, shoe)]; // prettier-ignore
    return {
      behind: chair(196),
      figure: [
        ...leg(-13, [0, 112], c.farTrousers, c.shoe),
        ...leg(13, foot.map(part => part * 0.92), c.trousers, c.shoe), // prettier-ignore
        ...place(
          bust({
            chest: 62,
            arms: [
              { shoulder: [-36, 8], elbow: [-70, 40], hand: [-118, 54] },
              { shoulder: [36, 8], elbow: [56, 44], hand: [40, 74] },
            ],
          }),
          shoulders,
        ),
      ],
    };
  },

  cat_stretch: p => ({ behind: mat, figure: person(onAllFours({ bend: mix(-26, 52, p), head: { tilt: mix(-52, 16, p) } })) }),

  arm_leg_reach(p, t) {
    const near = t % 8 < 4;
    const hand = [mix(340, 420, p), mix(floor - 10, floor - 112, smooth(p * 1.2))];
    const foot = { ankle: [mix(198, 142, p), mix(floor - 14, floor - 88, p)], angle: mix(180, 95, p) };
    const [still, under] = [[340, floor - 10], { ankle: [198, floor - 14], angle: 180 }];
    const change = near ? { hands: [hand, still], feet: [under, foot] } : { hands: [still, hand], feet: [foot, under] };
    return { behind: mat, figure: person(onAllFours({ ...change, armsBehind: true, head: { tilt: -20 } })) };
  },

  wall_push(p) {
    const lean = mix(13, 25, p);
    const hip = add([292, ankle], turn([0, -122], lean));
    const feet = [{ ankle: [292, ankle] }, { ankle: [284, ankle] }];
    return { behind: wall(428), figure: person({ hip, lean, feet, hands: [[418, 142], [418, 150]], armsBehind: true }) }; // prettier-ignore
  },

  arm_slide: p => ({
    behind: wall(398),
    figure: person({ ...standing(330), hands: [[388, mix(158, 54, p)], [332, 192]], armsBehind: true, head: { tilt: -12 * p } }), // prettier-ignore
  }),

  shoulder_squeeze(p) {
    const blade = side => place([disc([0, 0], 9, c.sleeve, 17)], [side * mix(25, 13, p), 34], { angle: side * mix(-14, 2, p) });
    const arm = side => ({
      shoulder: [side * 38, 10],
      elbow: [side * mix(60, 50, p), mix(56, 60, p)],
      hand: [side * mix(76, 86, p), mix(94, 78, p)],
    });
    return {
      behind: [],
      figure: place([...bust({ back: true, chest: 110, arms: [arm(-1), arm(1)] }), ...blade(-1), ...blade(1)], [320, 188], { scale: 1.7 }),
    };
  },

  head_turn: (_p, t) => ({
    behind: [],
    figure: place(bust({ look: Math.sin((t * Math.PI) / 4), chest: 110 }), [320, 206], { scale: 1.8 }),
  }),

  neck_press(p) {
    const press = 0.35 + 0.65 * p;
    const seated = person({
      hip: [0, 0],
      feet: [{ ankle: [60, 62] }, { ankle: [60, 62] }],
      hands: [[33, -126], undefined], // prettier-ignore
      elbows: 'front',
    });
    return { behind: [], figure: [...place(seated, [290, 338], { scale: 1.9 }), ...pressure([384, 96], 90, press)] };
  },

  grip(p) {
    const tight = p * 12;
    return {
      behind: table(326),
      figure: [
        ...forearm([-30, 300], [210, 236], 66),
        line([[214, 236], [322, 262]], 70, c.skin), // prettier-ignore
        disc([318, 172], 62 + p * 6, '#60C2B5', 62 - tight),
        disc([298, 150 + tight * 0.6], 12, '#9FDAD2', 9),
        ...[16, 0].map((back, i) =>
          curve(
            [346 - back, 258],
            [432 - tight - back, 214 - back],
            [360 - back - tight, 116 + tight - back / 2],
            30,
            i ? c.skin : c.farSkin,
          ),
        ),
        curve([236, 226], [222, 150], [282 + tight / 2, 122 + tight], 32, c.skin),
      ],
    };
  },

  finger_spread(p) {
    const fingers = [[-38, -1.6, 84], [-13, -0.5, 104], [13, 0.5, 108], [38, 1.5, 92]]; // prettier-ignore
    return {
      behind: [box(0, 0, 640, 360, '#EBD6BC')],
      figure: [
        ...forearm([320, 400], [320, 290], 78),
        line([[298, 262], [342, 262], [342, 224], [298, 224]], 66, c.skin), // prettier-ignore
        box(298, 224, 44, 40, c.skin),
        ...fingers.map(([x, spread, length]) => line([[320 + x, 214], add([320 + x, 214], turn([0, -length], spread * mix(1.5, 13, p)))], 25, c.skin)), // prettier-ignore
        line([[282, 268], add([282, 268], turn([0, -86], mix(-22, -62, p)))], 28, c.skin), // prettier-ignore
      ],
    };
  },

  wrist_bend(p) {
    const hand = [line([[4, 0], [62, 4]], 48, c.skin), line([[62, 0], [120, 10]], 34, c.skin), curve([30, -10], [64, -34], [84, -20], 19, c.farSkin)]; // prettier-ignore
    return {
      behind: table(226, 356),
      figure: [...place(hand, [372, 196], { angle: mix(48, -42, p) }), ...forearm([-30, 196], [372, 196], 50)],
    };
  },

  heel_raise(p) {
    const angle = 40 * p;
    const footAt = x => ({ ankle: add([x + 22, floor - 7], turn([-22, -7], angle)), angle });
    const feet = [footAt(330), footAt(322)];
    return {
      behind: chair(402),
      figure: person({ hip: add(feet[0].ankle, [mix(-2, 4, p), -122]), feet, hands: [[400, 170], [398, 172]] }), // prettier-ignore
    };
  },

  ankle_circle(_p, t) {
    const angle = (t * Math.PI) / 2;
    const from = [286, 196];
    const toe = [402 + Math.cos(angle) * 18, 226 + Math.sin(angle) * 40];
    const dots = Array.from({ length: 18 }, (_, i) =>
      disc([452 + Math.cos((i * Math.PI) / 9) * 22, 228 + Math.sin((i * Math.PI) / 9) * 52], 3, '#84B5EE'),
    );
    return {
      behind: dots,
      figure: [
        line([from, [258, 214]], 40, c.skin), // prettier-ignore
        line([from, toe], 44, c.skin),
        line([[286, -30], [286, 190]], 50, c.skin), // prettier-ignore
        line([[286, -30], [286, 112]], 74, c.trousers), // prettier-ignore
        disc(toe, 23, c.skin),
      ],
    };
  },

  wrist_press(p) {
    const arm = side => ({ shoulder: [side * 38, 10], elbow: [side * 66, mix(58, 50, p)], hand: [side * 8, 44] });
    const palms = [-1, 1].map(side => line([[side * 7, 46], [side * 7, 18]], 13, side < 0 ? c.farSkin : c.skin)); // prettier-ignore
    const figure = place([...bust({ chest: 110, arms: [arm(-1), arm(1)] }), ...palms], [320, 190], { scale: 1.75 });
    return { behind: [], figure: [...figure, ...pressure([286, 246], -90, p), ...pressure([354, 246], 90, p)] };
  },
};

/** The physiotherapist on a call. */
function therapist(t) {
  return {
    behind: [box(0, 0, 640, 360, '#CFECE8'), box(430, 60, 130, 150, '#EFF9F7'), line([[80, 230], [210, 230]], 12, wood)], // prettier-ignore
    figure: place(bust({ look: Math.sin(t * 0.785) * 0.25, open: Math.max(0, Math.sin(t * 7)) * 2, chest: 110, hair: '#4A3B36' }), [320, 230], { scale: 1.8 }), // prettier-ignore
  };
}
