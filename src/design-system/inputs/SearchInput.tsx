import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput';
import { ClearInputButton } from './ClearInputButton';
import { FieldPicture } from './FieldPicture';

/** The caller holds the text. */
export function SearchInput({ value, onChangeText, ...rest }: Omit<BaseTextInputProps, 'icon' | 'children'>) {
  return (
    <BaseTextInput
      icon={<FieldPicture name="search" />}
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
