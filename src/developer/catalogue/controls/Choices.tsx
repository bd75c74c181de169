import { useState } from 'react';

import type { ValidatorRule } from '@/core/validation/rules';
import { SelectButton } from '@/design-system/choices/SelectButton';
import { StandardCheckBox } from '@/design-system/choices/StandardCheckBox';
import { StandardCheckBoxGroup } from '@/design-system/choices/StandardCheckBoxGroup';
import { StandardRadioGroup } from '@/design-system/choices/StandardRadioGroup';
import { StandardToggleButton } from '@/design-system/choices/StandardToggleButton';
import { LinkLabelCheckBox } from '@/design-system/forms/LinkLabelCheckBox';
import { RequiredValidator } from '@/design-system/validators/RequiredValidator';

import { Control, Sample } from './Sample';

const yes = { value: true, label: 'TRANSLATION.YES' } as const;
const no = { value: false, label: 'TRANSLATION.NO' } as const;
const answers = [yes, no];
const sides = [
  { value: 'left', label: 'TRANSLATION.LEFT' },
  { value: 'right', label: 'TRANSLATION.RIGHT' },
] as const;
const chosen: ValidatorRule[] = [{ function: RequiredValidator.validate, label: 'TRANSLATION.INPUT_VALIDATOR.MAKE_SELECTION' }];

function Switch({ initially }: { initially: boolean }) {
  const [on, setOn] = useState(initially);
  return <StandardToggleButton label="TRANSLATION.PROFILE.ITEMS.NOTIFICATIONS" selected={on} onSelectChanged={setOn} />;
}

export function Choices() {
  return (
    <>
      <Control name="StandardRadioGroup">
        <Sample state="idle">
          <StandardRadioGroup aria-label="?" options={answers} />
        </Sample>
        <Sample state="filled, in one column">
          <StandardRadioGroup aria-label="?" options={answers} selected={yes} flexRow={false} />
        </Sample>
        <Sample state="invalid">
          <StandardRadioGroup aria-label="?" options={answers} validators={chosen} validationVisible />
        </Sample>
      </Control>

      <Control name="StandardCheckBoxGroup">
        <Sample state="filled">
          <StandardCheckBoxGroup options={sides} selected={['left']} />
        </Sample>
        <Sample state="invalid">
          <StandardCheckBoxGroup options={sides} validators={chosen} validationVisible useRedBorder />
        </Sample>
      </Control>

      <Control name="StandardCheckBox">
        <Sample state="idle">
          <StandardCheckBox label="TRANSLATION.LEFT" />
        </Sample>
        <Sample state="filled, small">
          <StandardCheckBox label="TRANSLATION.RIGHT" selected appearance="small" />
        </Sample>
      </Control>

      <Control name="LinkLabelCheckBox">
        {[false, true].map(invalid => (
          <Sample key={String(invalid)} state={invalid ? 'invalid' : 'idle'}>
            <LinkLabelCheckBox
              appearance="small"
              showValidation={invalid}
              startLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_START"
              linkFirstLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_LINK_FIRST"
              middleLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_MIDDLE"
              linkSecondLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_LINK_SECOND"
              endLabel="TRANSLATION.ONBOARDING.TERMS_AND_CONDITIONS.AGREE_TERMS_AND_POLICY_END"
              onFirstLinkPressed={() => undefined}
              onSecondLinkPressed={() => undefined}
            />
          </Sample>
        ))}
      </Control>

      <Control name="SelectButton">
        <Sample state="idle">
          <SelectButton translate="TRANSLATION.YES" />
        </Sample>
        <Sample state="selected">
          <SelectButton translate="TRANSLATION.YES" selected dirty />
        </Sample>
        <Sample state="another one is selected">
          <SelectButton translate="TRANSLATION.NO" dirty />
        </Sample>
      </Control>

      <Control name="StandardToggleButton">
        <Sample state="off">
          <Switch initially={false} />
        </Sample>
        <Sample state="on">
          <Switch initially />
        </Sample>
      </Control>
    </>
  );
}
