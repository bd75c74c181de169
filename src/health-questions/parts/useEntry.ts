import { beginning } from '@/core/health-questions/answers';
import type { Tag } from '@/core/health-questions/tag';
import { useKeptState } from '@/core/useKeptState';

/** `useState` for what the patient enters on a question's page. It is kept until the answers are cleared. */
export function useEntry<Entry>(tag: Tag, start: Entry) {
  const [entry, enter] = useKeptState(`question ${tag} of ${beginning()}`, start);
  return [entry, enter] as const;
}
