import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import tipPicture from '@/assets/images/exercise/tip.svg';
import { push, type Navigation } from '@/core/navigation/go';
import { GenericDialog, TitlePosition } from '@/design-system/dialogs/GenericDialog';
import { yellow } from '@/design-system/tokens/colors';

/** Shows the hint that belongs to a question; an HTML text. */
export const showQuizTip = (navigation: Navigation, tip: string) =>
  push(navigation, 'GenericDialog', {
    component: () => (
      <GenericDialog
        translateHeader="TRANSLATION.QUIZ.TIP_HEADER"
        message={tip}
        htmlParseMessage
        buttons={[{ translateLabel: 'TRANSLATION.OK' }]}
        iconRight={<Image source={tipPicture} aria-hidden style={styles.picture} />}
        headerColor={yellow._20}
        titlePosition={TitlePosition.LEFT}
      />
    ),
  });

const styles = StyleSheet.create({ picture: { width: 40, height: 40 } });
