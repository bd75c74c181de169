import { Card } from '@/design-system/layout/Card';
import { Divider } from '@/design-system/layout/Divider';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { AlertBox } from '@/design-system/forms/AlertBox';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { FormDivider } from '@/design-system/forms/FormDivider';
import { BaseText } from '@/design-system/typography/BaseText';
import { Body } from '@/design-system/typography/Body';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import { Control, Sample } from './Sample';

const variants = Object.values(TypographyType).filter(variant => typeof variant === 'number');
const nothing = () => undefined;

export function Contents() {
  return (
    <>
      <Control name="BaseText">
        {variants.map(variant => (
          <BaseText key={variant} variant={variant}>
            {TypographyType[variant]}
          </BaseText>
        ))}
      </Control>

      <Control name="AlertBox">
        <Sample state="note">
          <AlertBox>
            <Body translate="TRANSLATION.OFFLINE.GENERIC_MESSAGE" />
          </AlertBox>
        </Sample>
        <Sample state="warning">
          <AlertBox type="ERROR">
            <Body translate="TRANSLATION.ERROR_MESSAGES.DEFAULT" />
          </AlertBox>
        </Sample>
      </Control>

      <Control name="ErrorMessage">
        <ErrorMessage visible translateMessage="TRANSLATION.ERROR_MESSAGES.DEFAULT" />
      </Control>

      <Control name="Card, Divider, FormDivider">
        <Card>
          <Body translate="TRANSLATION.HELLO" />
          <Divider />
          <Body translate="TRANSLATION.THANKS" />
          <FormDivider />
          <Body translate="TRANSLATION.HELLO" />
        </Card>
      </Control>

      <Control name="NavigationBar">
        <NavigationBar
          translateTitle="TRANSLATION.NAVIGATION.ACTIVITIES"
          leftButton={{ icon: 'back', onPress: nothing }}
          rightButton={{ icon: 'close', onPress: nothing }}
          showBottomEdge
        />
      </Control>
    </>
  );
}
