import slideActivity from '@/assets/images/guided/slide-five-minutes.svg';
import slideHelp from '@/assets/images/guided/slide-help.svg';
import slideMotivation from '@/assets/images/guided/slide-motivation.svg';
import slidePhysio from '@/assets/images/guided/slide-physio.svg';
import slideResults from '@/assets/images/guided/slide-results.svg';
import slideSelfCare from '@/assets/images/guided/slide-self-care.svg';
import slideStore from '@/assets/images/guided/slide-store.svg';
import type { Market } from '@/core/config/markets';
import type { TranslationKey } from '@/localisation/textKeys';

interface Slide {
  /** Counted from 1, in the order of the slides. */
  id: number;
  icon: number;
  title: TranslationKey;
  text: TranslationKey;
}

const baseSlides: readonly Slide[] = [
  { id: 1, icon: slideHelp, title: 'TRANSLATION.WEEK_ZERO_SLIDE_ONE.TITLE', text: 'TRANSLATION.WEEK_ZERO_SLIDE_ONE.TEXT' },
  { id: 2, icon: slidePhysio, title: 'TRANSLATION.WEEK_ZERO_SLIDE_THREE.TITLE', text: 'TRANSLATION.WEEK_ZERO_SLIDE_THREE.TEXT' },
  { id: 3, icon: slideActivity, title: 'TRANSLATION.WEEK_ZERO_SLIDE_FOUR.TITLE', text: 'TRANSLATION.WEEK_ZERO_SLIDE_FOUR.TEXT' },
  { id: 4, icon: slideMotivation, title: 'TRANSLATION.WEEK_ZERO_SLIDE_FIVE.TITLE', text: 'TRANSLATION.WEEK_ZERO_SLIDE_FIVE.TEXT' },
  { id: 5, icon: slideResults, title: 'TRANSLATION.WEEK_ZERO_SLIDE_SIX.TITLE', text: 'TRANSLATION.WEEK_ZERO_SLIDE_SIX.TEXT' },
];

export function getMarketSpecificWarmStartInstructions(market: Market, storeEnabled: boolean): Slide[] {
  const slides: Slide[] = [];
  const nextId = () => baseSlides.length + slides.length + 1;
  if (market === 'SE') {
    slides.push({
      id: nextId(),
      icon: slideSelfCare,
      title: 'TRANSLATION.WEEK_ZERO_SLIDE_SELFCARE.TITLE',
      text: 'TRANSLATION.WEEK_ZERO_SLIDE_SELFCARE.TEXT',
    });
  }
  if (storeEnabled) {
    slides.push({
      id: nextId(),
      icon: slideStore,
      title: 'TRANSLATION.WEEK_ZERO_SLIDE_STORE.TITLE',
      text: 'TRANSLATION.WEEK_ZERO_SLIDE_STORE.TEXT',
    });
  }
  return slides;
}

export const slidesFor = (market: Market, storeEnabled: boolean): Slide[] => [
  ...baseSlides,
  ...getMarketSpecificWarmStartInstructions(market, storeEnabled),
];
