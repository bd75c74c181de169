import { LineDrawing } from './Glyph';

/** A price tag, for discounts. */
export const TagIcon = (props: { size?: number; color?: string }) => <LineDrawing path="M4 4h8l8.5 8.5-8 8L4 12ZM8.5 8.5v.1" {...props} />;
