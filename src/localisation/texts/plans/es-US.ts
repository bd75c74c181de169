import type { Texts } from '../../textKeys';

export default {} satisfies Texts;
