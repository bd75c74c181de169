import { beginning } from '@/core/health-questions/answers';
import type { Tag } from '@/core/health-questions/tag';
import { useKeptState } from '@/core/useKeptState';

/** `useState` for what stands on a question's page. The patient finds it there again until the answers are sent or begun anew. */
export function useEntry<Entry>(tag: Tag, start: Entry) {
  const [entry, enter] = useKeptState(`question ${tag} of ${beginning()}`, start);
  return [entry, enter] as const;
}
