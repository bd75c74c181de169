import { useState } from 'react';

import { useFeatureFlags, type FeatureFlag } from '@/core/config/featureFlags';
import { useGetStorageValue } from '@/core/storage/hooks';
import type { ValidatorRule } from '@/core/validation/rules';
import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { StandardTextInput } from '@/design-system/inputs/StandardTextInput';
import { ScreenLayout } from '@/design-system/layout/ScreenLayout';
import { VerticalSpace } from '@/design-system/layout/VerticalSpace';
import { Body } from '@/design-system/typography/Body';
import { H3 } from '@/design-system/typography/H3';

import { JsonValidator } from './JsonValidator';

interface EditorProps {
  flagKey: FeatureFlag;
  value: unknown;
  /** No value removes what was set here before. */
  onFlagUpdate: (flag: FeatureFlag, value: unknown) => void;
}

/** Sets the app's flags on this device. Each editor starts from the flag's value and goes its own way from there. */
export function FeatureFlagScreen() {
  const { featureFlagKeys, getFeatureFlag, setFeatureFlag } = useFeatureFlags();
  const { isPending } = useGetStorageValue('feature_flags');

  return (
    <ScreenLayout>
      <H3 role="heading">Feature flags</H3>
      <Body>Feature flags can be set in remote config using keys starting with ‘feature_flag_’ or overriden on this screeen.</Body>
      <VerticalSpace />
      {!isPending &&
        featureFlagKeys.map(([flag, type]) => {
          const Editor = editors[type];
          return <Editor key={flag} flagKey={flag} value={getFeatureFlag(flag)} onFlagUpdate={setFeatureFlag} />;
        })}
    </ScreenLayout>
  );
}

const BooleanFeatureFlag = ({ flagKey, value, onFlagUpdate }: EditorProps) => (
  <StandardCheckBox translatedLabel={flagKey} selected={value === true} onSelectChanged={checked => onFlagUpdate(flagKey, checked)} />
);

const StringFeatureFlag = ({ flagKey, value, onFlagUpdate }: EditorProps) => (
  <TextEditor
    flagKey={flagKey}
    placeholder="A string"
    start={typeof value === 'string' ? value : ''}
    onDone={text => onFlagUpdate(flagKey, text || undefined)}
  />
);

const jsonRules: ValidatorRule[] = [{ function: JsonValidator.validate, label: 'TRANSLATION.FEATURE_FLAGS.NOT_JSON' }];

function JsonFeatureFlag({ flagKey, value, onFlagUpdate }: EditorProps) {
  function store(text: string) {
    try {
      onFlagUpdate(flagKey, text ? JSON.parse(text) : undefined);
    } catch {
      // The field says so.
    }
  }
  return (
    <TextEditor flagKey={flagKey} placeholder="Any valid json" start={JSON.stringify(value) ?? ''} validators={jsonRules} onDone={store} />
  );
}

const editors = { boolean: BooleanFeatureFlag, string: StringFeatureFlag, json: JsonFeatureFlag };

interface TextEditorProps {
  flagKey: FeatureFlag;
  placeholder: string;
  start: string;
  validators?: readonly ValidatorRule[];
  /** The field is left, also with the keyboard's own key. */
  onDone: (text: string) => void;
}

function TextEditor({ flagKey, placeholder, start, validators, onDone }: TextEditorProps) {
  const [text, setText] = useState(start);
  return (
    <>
      <Body>{flagKey}</Body>
      <StandardTextInput
        aria-label={flagKey}
        placeholder={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        value={text}
        validators={validators}
        validationVisible
        onChangeText={setText}
        onBlur={() => onDone(text)}
      />
      <VerticalSpace />
    </>
  );
}
