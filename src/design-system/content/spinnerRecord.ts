const still = (k: number | number[]) => ({ a: 0, k });
const SIDE = 58;

/** An arc with round ends that goes round once a second, as a Lottie record. */
export function spinnerRecord(colour: string) {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5].map(start => Number.parseInt(colour.slice(start, start + 2), 16) / 255);
  const transform = { p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) };
  const arc = [
    { ty: 'el', d: 1, p: still([0, 0]), s: still([50, 50]) },
    { ty: 'tm', s: still(0), e: still(30), o: still(0), m: 1 },
    { ty: 'st', c: still([red, green, blue, 1]), o: still(100), w: still(6), lc: 2, lj: 2 },
    { ty: 'tr', ...transform },
  ];
  const turn = {
    a: 1,
    k: [
      { t: 0, s: [0], i: { x: [1], y: [1] }, o: { x: [0], y: [0] } },
      { t: 60, s: [360] },
    ],
  };

  return {
    v: '5.7.4',
    fr: 60,
    ip: 0,
    op: 60,
    w: SIDE,
    h: SIDE,
    assets: [],
    layers: [
      {
        ty: 4,
        ind: 1,
        ip: 0,
        op: 60,
        st: 0,
        sr: 1,
        bm: 0,
        ks: { o: still(100), r: turn, p: still([SIDE / 2, SIDE / 2, 0]), a: still([0, 0, 0]), s: still([100, 100, 100]) },
        shapes: [{ ty: 'gr', it: arc }],
      },
    ],
  };
}
