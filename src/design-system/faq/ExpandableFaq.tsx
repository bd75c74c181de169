import { useState } from 'react';
import { LayoutAnimation, View } from 'react-native';

import { Faq, type FaqEntry } from './Faq';
import { PressableDropdown, type PressableDropdownProps } from './PressableDropdown';

interface ExpandableFaqProps extends Pick<PressableDropdownProps, 'title'> {
  data: readonly FaqEntry[];
  /** Told at each opening, for the analytics. */
  onExpand?: () => void;
  /** The answers have opened below the page's end, or closed. */
  onChange?: () => void;
}

/** A row that opens common questions with their answers below it. */
export function ExpandableFaq({ title, data, onExpand, onChange }: ExpandableFaqProps) {
  const [isExpanded, setIsExpanded] = useState(false);

  function flip() {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.linear);
    setIsExpanded(!isExpanded);
    if (!isExpanded) onExpand?.();
    onChange?.();
  }

  return (
    <View>
      <PressableDropdown title={title} expanded={isExpanded} onPress={flip} />
      {isExpanded && <Faq data={data} />}
    </View>
  );
}
