import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';

import { ProgressBar } from '@/exercise/player/ProgressBar';
import { GroupReactions } from '@/groups/reactions/GroupReactions';
import { VASKnob } from '@/health-reports/kit/VASKnob';
import { loadTexts } from '@/localisation/tables';

import { HoldableScroll } from './index.native';

vi.mock('@/platform/heldScroll', () => import('./index.native'));
beforeAll(() => loadTexts('en-US', { signedIn: true }));

const nothing = () => {};
const drags = [
  { what: 'the health scale', role: 'slider', element: <VASKnob minY={0} maxY={100} onMove={nothing} /> },
  { what: 'a film', role: 'progressbar', element: <ProgressBar progress={0} duration={9} /> },
  { what: 'a reaction', role: 'button', element: <GroupReactions own={undefined} onChoose={nothing} /> },
];
const ends = [
  { end: 'the finger lifts', event: 'touchEnd' },
  { end: 'the phone takes the finger, as for a call', event: 'touchCancel' },
  { end: 'what it drags is gone, as with its step or its post', event: undefined },
] as const;

const page = (content?: ReactElement) => (
  <HoldableScroll>
    <ScrollView testID="page">{content}</ScrollView>
  </HoldableScroll>
);
const scrolls = () => getComputedStyle(screen.getByTestId('page')).overflowY !== 'hidden';

test.each(drags.flatMap(drag => ends.map(end => ({ ...drag, ...end }))))(
  'a page that rests while a finger drags $what scrolls again once $end',
  async ({ role, element, event }) => {
    const { rerender } = render(page(element));
    const target = screen.getAllByRole(role)[0]!;
    const touch = { identifier: 0, target, pageX: 10, pageY: 10, clientX: 10, clientY: 10 };
    expect(scrolls()).toBe(true);
    fireEvent.touchStart(target, { touches: [touch], changedTouches: [touch] });
    await waitFor(() => expect(scrolls()).toBe(false));

    if (event) fireEvent[event](target, { touches: [], changedTouches: [touch] });
    else rerender(page());
    expect(scrolls()).toBe(true);
  },
);
