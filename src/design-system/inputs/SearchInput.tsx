import { Glyph } from '../icons/Glyph';
import { dark_blue } from '../tokens/colors';
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput';
import { ClearInputButton } from './ClearInputButton';

/** The caller holds the text. */
export function SearchInput({ value, onChangeText, ...rest }: Omit<BaseTextInputProps, 'icon' | 'children'>) {
  return (
    <BaseTextInput
      icon={<Glyph name="search" size={22} color={dark_blue._50} />}
      role="searchbox"
      returnKeyType="search"
      value={value}
      onChangeText={onChangeText}
      {...rest}
    >
      {value ? <ClearInputButton onPress={() => onChangeText?.('')} /> : null}
    </BaseTextInput>
  );
}
