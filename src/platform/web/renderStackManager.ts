import { RenderStackManager as Rows } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';

/** Keyboards and screen readers go by the order of the rows in the page, which the package leaves to chance. */
export class RenderStackManager extends Rows {
  override getRenderStack() {
    return new Map([...super.getRenderStack()].sort(([, one], [, other]) => one.index - other.index));
  }
}
