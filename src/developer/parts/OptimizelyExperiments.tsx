import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { Market } from '@/core/config/markets';
import { Experiments, type ExperimentFlag, type Variant } from '@/core/experiments/definitions';
import { Optimizely } from '@/core/experiments/experiments';
import { useAppConfig } from '@/core/root/contexts';
import { StandardRadioButton } from '@/design-system/choices/StandardRadioButton';
import { StandardToggleButton } from '@/design-system/choices/StandardToggleButton';
import { red } from '@/design-system/tokens/colors';
import { Body } from '@/design-system/typography/Body';
import { BodySmall } from '@/design-system/typography/BodySmall';
import { Overline } from '@/design-system/typography/Overline';
import { Subtitle } from '@/design-system/typography/Subtitle';

import { DebugSection } from './DebugSection';

/** The experiments in which the patient has a variant. */
const currentVariants = (market: Market) =>
  Optimizely.getCurrentVariations(market).flatMap(([flag, variant]) =>
    variant ? [{ flag, variant, forced: Optimizely.getForcedDebugVariation(flag) }] : [],
  );

/** Which variants of the running experiments the patient gets, and a way to choose others. */
export function OptimizelyExperiments() {
  const { market } = useAppConfig();
  const [isForcing, setForcing] = useState(false);
  const [current, setCurrent] = useState(() => currentVariants(market));
  const [isReady] = useState(Optimizely.isReady);

  useEffect(() => {
    void Optimizely.isForceDebugExperimentsEnabled().then(setForcing);
  }, []);

  async function toggle() {
    if (isForcing) await Optimizely.setForcedDebugExperiments(true);
    setCurrent(currentVariants(market));
    setForcing(!isForcing);
  }

  async function force(flag: ExperimentFlag, variant: Variant) {
    await Optimizely.forceDebugVariation(flag, variant, true);
    setCurrent(currentVariants(market));
  }

  return (
    <View>
      <Overline>Optimizely experiments</Overline>
      {isReady ? (
        <>
          <Body>Current variants</Body>
          {current.map(({ flag, variant }) => (
            <BodySmall key={flag}>{`${flag}: ${variant}`}</BodySmall>
          ))}
          <DebugSection>
            <StandardToggleButton translatedLabel="Force experiments" selected={isForcing} onSelectChanged={toggle} />
            {isForcing &&
              current.map(({ flag, forced }) => (
                <View key={flag} role="radiogroup" aria-label={flag}>
                  <Subtitle>{flag}</Subtitle>
                  {Experiments[flag].shape.variant.options.map((variant, index) => (
                    <StandardRadioButton
                      key={variant}
                      index={index}
                      translatedLabel={variant}
                      selected={forced === variant}
                      onSelectedIndex={() => void force(flag, variant)}
                    />
                  ))}
                </View>
              ))}
          </DebugSection>
        </>
      ) : (
        <Body color={red._100}>Optimizely not initialized, is OPTIMIZELY_SDK_KEY set?</Body>
      )}
    </View>
  );
}
