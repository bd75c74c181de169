import { useState } from 'react';

/**
 * Whether a field may show its error now: never while the patient types in it; after that once the field has been left, or
 * as soon as the form asks for it.
 */
export function useShowValidation(valid: boolean, focused: boolean, showValidationErrors: boolean): boolean {
  const [visited, setVisited] = useState(false);
  if (focused && !visited) setVisited(true);
  return !valid && !focused && (showValidationErrors || visited);
}
