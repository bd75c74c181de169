import { StyleSheet, View } from 'react-native';

import { Avatar } from '@/design-system/content/Avatar';
import { CheckmarkBulletList } from '@/design-system/content/CheckmarkBulletList';
import { FormattedText } from '@/design-system/content/FormattedText';
import { GenericOfflineMessage } from '@/design-system/content/GenericOfflineMessage';
import { IconListItem } from '@/design-system/content/IconListItem';
import { LoadingView } from '@/design-system/content/LoadingView';
import { AlertBox } from '@/design-system/forms/AlertBox';
import { ErrorMessage } from '@/design-system/forms/ErrorMessage';
import { FormDivider } from '@/design-system/forms/FormDivider';
import { Card } from '@/design-system/layout/Card';
import { Divider } from '@/design-system/layout/Divider';
import { NavigationBar } from '@/design-system/layout/NavigationBar';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { TypographyType } from '@/design-system/typography/TypographyStyles';

import { Control, Sample } from './Sample';

const nothing = () => undefined;

export function Contents() {
  return (
    <>
      <Control name="FormattedText">
        <FormattedText translate="TRANSLATION.CREATE_ACCOUNT.ERROR_EMAIL_IN_USE_RESET" onLinkPress={nothing} />
      </Control>

      <Control name="CheckmarkBulletList">
        <CheckmarkBulletList
          overline={{ translate: 'TRANSLATION.HELLO' }}
          bullets={['TRANSLATION.OFFLINE.GENERIC_MESSAGE', 'TRANSLATION.ERROR_MESSAGES.DEFAULT']}
        />
      </Control>

      <Control name="Avatar">
        <View style={styles.row}>
          <Avatar appearance="small" fullName="Anna Ek" variant={TypographyType.BODYBOLD} />
          <Avatar appearance="medium" fullName="Anna Ek" />
          <Avatar appearance="large" fullName="Anna Ek" />
        </View>
      </Control>

      <Control name="IconListItem">
        <IconListItem icon="bell" translationKey="TRANSLATION.PROFILE.ITEMS.NOTIFICATIONS" onPress={nothing} />
        <IconListItem icon="information" translationKey="TRANSLATION.PROFILE.ITEMS.ABOUT" onPress={nothing} showRedDot />
      </Control>

      <Control name="LoadingView">
        <Sample state="busy">
          <LoadingView loading message="TRANSLATION.LOADING.SHORTER_DELAY" />
        </Sample>
      </Control>

      <Control name="GenericOfflineMessage">
        <View style={styles.page}>
          <GenericOfflineMessage />
        </View>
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SpacingScale.md },
  page: { height: 420 },
});
