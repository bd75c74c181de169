import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View, type GestureResponderEvent, type ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import analytics from '@/core/telemetry/analytics';
import type { TranslationKey } from '@/localisation/textKeys';

import { CTAButton } from '../buttons/CTAButton';
import { FloatingNavigationBarButton } from '../buttons/FloatingNavigationBarButton';
import { CheckmarkBulletList } from '../content/CheckmarkBulletList';
import { FormattedText } from '../content/FormattedText';
import { StickyFooterLayout } from '../layout/StickyFooterLayout';
import { WidePicture } from '../layout/WidePicture';
import { blue, Colors, dark_blue } from '../tokens/colors';
import { Shadows } from '../tokens/shadows';
import { SpacingScale } from '../tokens/spacing';
import { readingColumn } from '../tokens/widths';
import { H2 } from '../typography/H2';
import { Slide } from './Slide';

export interface GuideButton {
  translate: TranslationKey;
  /** What the page does itself. The guide moves on when it is done, and stays when it fails. */
  onPress?: () => unknown;
  icon?: 'arrow' | 'check';
  isSecondary?: boolean;
}

export interface GuidePage {
  image: number;
  title: TranslationKey;
  body: TranslationKey;
  /** One or two. */
  buttons: readonly GuideButton[];
  /** Its buttons end the guide. */
  lastPage: boolean;
  /** Names the page when the guide is closed on it. */
  screenName?: string;
  /** Shown only with `animateText`. */
  checkmarkBulletList?: readonly TranslationKey[];
}

interface GuideModalProps {
  /** May change while the guide is shown. */
  modalPages: readonly GuidePage[];
  /** Leads on, after the close button and after a button of a last page. */
  onFinish: () => void;
  /** With `analyticsExtra` the event of the first page, else what the screen name of each page begins with. */
  analyticsScreenName: string;
  analyticsClosedName: string;
  analyticsFinishedName: string;
  analyticsExtra?: Record<string, unknown>;
  enableSwiping?: boolean;
  /** The texts slide with the pictures. */
  animateText?: boolean;
}

const swipe = 100;
/** In browsers only the single touches have a position, not the event itself. */
const placeOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.changedTouches[0]?.pageX ?? NaN;

/** Leads through a few pages, each with a picture, some words and what to do next. */
export function GuideModal({
  modalPages,
  onFinish,
  analyticsScreenName,
  analyticsClosedName,
  analyticsFinishedName,
  analyticsExtra,
  enableSwiping = false,
  animateText = false,
}: GuideModalProps) {
  const { width } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  const [step, setStep] = useState(0);
  const scroller = useRef<ScrollView>(null);
  const touchedAt = useRef(0);
  const hasFinished = useRef(false);
  // The list may have become shorter than the step in view.
  const index = Math.min(step, modalPages.length - 1);
  const page = modalPages[index];

  const tellOfPage = useEffectEvent(() => {
    if (!analyticsExtra) analytics.screen(`${analyticsScreenName}${index + 1}`);
    else if (index === 0) analytics.track(analyticsScreenName, { analyticsExtra });
  });
  useEffect(() => {
    tellOfPage();
    scroller.current?.scrollTo({ y: 0, animated: false }); // large texts may have been scrolled on the previous page
  }, [index, analyticsScreenName]);

  if (!page) return null;

  /** Once only: a question of the system may still be open when the patient closes the guide. */
  function finish() {
    if (hasFinished.current) return;
    hasFinished.current = true;
    onFinish();
  }

  function close() {
    analytics.track(
      analyticsClosedName,
      page?.screenName ? { screen_name: page.screenName } : { location: `${analyticsScreenName}${index + 1}` },
    );
    finish();
  }

  async function press({ onPress }: GuideButton) {
    await onPress?.();
    if (!page?.lastPage) return setStep(index + 1);
    analytics.track(analyticsFinishedName, onPress && analyticsExtra && { analyticsExtra });
    finish();
  }

  function endTouch(event: GestureResponderEvent) {
    const travelled = touchedAt.current - placeOf(event);
    if (!enableSwiping) return;
    if (travelled > swipe && !page?.lastPage) setStep(index + 1);
    if (travelled < -swipe) setStep(Math.max(0, index - 1));
  }

  const place = (position: number) => ({ isVisible: position === index, direction: position > index ? 'right' : 'left', width }) as const;

  return (
    <View style={styles.page}>
      <StatusBar style="dark" />
      <StickyFooterLayout
        ref={scroller}
        edges={['left', 'right']}
        includeContentMargin={false}
        footer={page.buttons.map((button, position) => (
          <CTAButton
            key={position}
            translationKey={button.translate}
            icon={button.icon}
            type={button.isSecondary ? 'tertiary' : 'primary'}
            onPress={() => press(button)}
          />
        ))}
      >
        <View
          style={styles.content}
          onTouchStart={event => {
            touchedAt.current = placeOf(event);
          }}
          onTouchEnd={endTouch}
        >
          <View style={[styles.pictures, { paddingTop: top }]}>
            {modalPages.map(({ image }, position) => (
              <Slide key={position} {...place(position)}>
                <WidePicture source={image} />
              </Slide>
            ))}
          </View>
          <View accessible role="img" aria-label={`${index + 1} / ${modalPages.length}`} style={styles.dots}>
            {modalPages.map((_, position) => (
              <View key={position} style={[styles.dot, position === index && styles.currentDot]} />
            ))}
          </View>
          <View aria-live="polite" style={styles.texts}>
            {animateText ? (
              modalPages.map((shown, position) => (
                <Slide key={position} {...place(position)}>
                  <Words page={shown} bullets={shown.checkmarkBulletList} />
                </Slide>
              ))
            ) : (
              <Words page={page} />
            )}
          </View>
        </View>
      </StickyFooterLayout>
      <FloatingNavigationBarButton icon="close" onPress={close} style={[styles.close, { marginTop: top }]} />
    </View>
  );
}

const Words = ({ page, bullets }: { page: GuidePage; bullets?: readonly TranslationKey[] }) => (
  <View style={styles.words}>
    <H2 aria-level={1} translate={page.title} />
    <FormattedText translate={page.body} />
    {bullets && <CheckmarkBulletList bullets={bullets} />}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flexGrow: 1 },
  pictures: { overflow: 'hidden', backgroundColor: blue._10 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: SpacingScale.sm, paddingVertical: SpacingScale.md },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: dark_blue._30 },
  currentDot: { backgroundColor: blue._100 },
  texts: { flexGrow: 1, overflow: 'hidden' },
  words: { ...readingColumn, gap: SpacingScale.md, paddingHorizontal: SpacingScale.xl, paddingBottom: SpacingScale.md },
  close: Shadows.button,
});
