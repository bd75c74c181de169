import { render } from '@testing-library/react';
import { createRef } from 'react';

import { runningCall } from '../runningCall';
import { Room } from './twilio';
import type { RoomHandle, RoomProps } from './types';

/** The package's view, which tells what it is asked, and forgets its room without leaving it when it is removed. */
const view = vi.hoisted(() => ({ asked: [] as string[], tell: {} as Record<string, (event: object) => void> }));
vi.mock('@twilio/video-react-native-sdk', async () => {
  const { Component } = await import('react');
  class TwilioVideo extends Component {
    connect = ({ accessToken }: { accessToken: string }) => void view.asked.push(`connect ${accessToken}`);
    disconnect = () => void view.asked.push('disconnect');
    componentWillUnmount() {
      view.asked.push('forget');
    }
    render() {
      view.tell = this.props as typeof view.tell;
      return null;
    }
  }
  return { TwilioVideo };
});

/** The notification that keeps Android from silencing the call. Whatever goes wrong with it must not touch the call. */
vi.mock('expo', () => {
  const failAfter = async (asked: string) => {
    view.asked.push(asked);
    throw new Error('The app is not in front');
  };
  return { requireOptionalNativeModule: () => ({ start: (title: string) => failAfter(`show ${title}`), stop: () => failAfter('hide') }) };
});

const participant = { sid: 'PA1', identity: 'physiotherapist' };
const track = (trackSid: string, enabled: boolean) => ({ participant, track: { trackSid, trackName: '', enabled } });

function open() {
  view.asked = [];
  const told: unknown[][] = [];
  const note =
    (name: string) =>
    (...what: unknown[]) =>
      void told.push([name, ...what]);
  const props: RoomProps = {
    backToCall: 'Back to call',
    onJoined: note('joined'),
    onTrackAdded: note('added'),
    onTrackRemoved: note('removed'),
    onTrackEnabled: note('enabled'),
    onRemoteMicrophone: note('microphone'),
    onParticipantLeft: note('left'),
    onConnectFailed: note('failed'),
  };
  const ref = createRef<RoomHandle>();
  const { unmount } = render(<Room ref={ref} {...props} />);
  const handle = ref.current!;
  return { told, handle, unmount };
}

type Opened = ReturnType<typeof open>;

test.each([
  ['the screen closes', ({ unmount }: Opened) => unmount(), []],
  ['the patient hangs up', ({ handle }: Opened) => handle.disconnect(), []],
  ['the app starts anew', () => runningCall.get()!(), []],
  ['the caller leaves', () => view.tell.onRoomParticipantDidDisconnect!({ participant }), [['left']]],
  ['the room ends by itself', () => view.tell.onRoomDidDisconnect!({ error: 'Room completed' }), [['left']]],
  ['the token is refused', () => view.tell.onRoomDidFailToConnect!({ error: 'Expired' }), [['failed', new Error('Expired')]]],
])('the room is left once, and before it is forgotten, when %s', (_why, end, news) => {
  const opened = open();
  const { told, handle, unmount } = opened;
  handle.connect('token');
  end(opened);
  view.tell.onRoomDidDisconnect!({}); // comes after every end
  unmount();
  handle.connect('late');
  expect(view.asked).toEqual(['show Back to call', 'connect token', 'disconnect', 'hide', 'forget']);
  expect(told).toEqual(news);
});

test('a caller whose microphone is off from the start is shown so, as are their pictures', () => {
  const { told, handle } = open();
  handle.connect('token');
  view.tell.onRoomDidConnect!({});
  view.tell.onParticipantAddedAudioTrack!(track('sound', false));
  view.tell.onParticipantAddedVideoTrack!(track('picture', true));
  view.tell.onParticipantDisabledVideoTrack!(track('picture', false));
  view.tell.onParticipantEnabledAudioTrack!(track('sound', true));
  view.tell.onParticipantRemovedVideoTrack!(track('picture', false));
  expect(told).toEqual([
    ['joined'],
    ['microphone', false],
    ['added', { participantSid: 'PA1', videoTrackSid: 'picture', enabled: true }],
    ['enabled', 'picture', false],
    ['microphone', true],
    ['removed', 'picture'],
  ]);
});
