import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import type { ConfirmationPopupParams } from '@/core/activities/activityActions';
import { ActivityTopIllustration } from '@/design-system/activity-headers/ActivityTopIllustration';
import { CTAButton } from '@/design-system/buttons/CTAButton';
import { LiveMessage } from '@/design-system/content/LiveMessage';
import { usePopOwnRoute } from '@/design-system/dialogs/usePopOwnRoute';
import { CheckmarkBadge } from '@/design-system/icons/CheckmarkBadge';
import { useScreenPadding } from '@/design-system/layout/useScreenPadding';
import { Colors } from '@/design-system/tokens/colors';
import { SpacingScale } from '@/design-system/tokens/spacing';
import { Body } from '@/design-system/typography/Body';
import { H2 } from '@/design-system/typography/H2';

const SHOWN_FOR = 2500;

/** Thanks for a completed activity. Without more to read, it makes way by itself. */
export default function ConfirmationPopupScreen({ route }: StaticScreenProps<ConfirmationPopupParams>) {
  const { activityType, illustrationUrl, translateHeader, translateBody, onClose } = route.params;
  const pop = usePopOwnRoute();
  const padding = useScreenPadding();

  const close = useEffectEvent(() => {
    pop();
    onClose?.();
  });
  useEffect(() => {
    if (translateBody) return;
    const timer = setTimeout(() => close(), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [translateBody]);

  return (
    <View style={[styles.screen, padding]}>
      <ScrollView contentContainerStyle={styles.content}>
        <ActivityTopIllustration activityType={activityType} illustrationUri={illustrationUrl} />
        <CheckmarkBadge />
        <LiveMessage role="status" style={styles.texts}>
          <H2 role="heading" aria-level={1} translate={translateHeader || 'TRANSLATION.THANKS'} style={styles.centred} />
          {translateBody && <Body translate={translateBody} style={styles.centred} />}
        </LiveMessage>
      </ScrollView>
      {translateBody && <CTAButton translationKey="TRANSLATION.OK" onPress={pop} style={styles.button} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1, alignItems: 'center' },
  texts: { gap: SpacingScale.md, padding: SpacingScale.lg },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'center' },
});
