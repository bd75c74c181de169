import { useShowDeveloperTools } from '@/core/device/useShowDeveloperTools';
import { useSetStorageValue } from '@/core/storage/hooks';
import { StandardToggleButton } from '@/design-system/choices/StandardToggleButton';

import { DebugSection } from './DebugSection';

/** Switches on what lies over the patients' screens. */
export function DeveloperTools() {
  const isOn = useShowDeveloperTools();
  const { mutate: setOn } = useSetStorageValue('SHOW_DEVELOPER_TOOLS');
  return (
    <DebugSection title="Developer tools">
      <StandardToggleButton translatedLabel="Show developer tools" selected={isOn} onSelectChanged={() => setOn(!isOn)} />
    </DebugSection>
  );
}
