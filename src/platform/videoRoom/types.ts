import type { FunctionComponent, ReactElement, RefAttributes } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface RoomHandle {
  connect(token: string): void;
  disconnect(): void;
  flipCamera(): Promise<void>;
  setMicrophone(on: boolean): Promise<void>;
  setCamera(on: boolean): Promise<void>;
}

export interface ParticipantVideoTrack {
  participantSid: string;
  videoTrackSid: string;
  enabled: boolean;
}

export interface RoomProps {
  /** The text of the notification that leads back to the call. Only Android shows it. */
  backToCall: string;
  onJoined(): void;
  onTrackAdded(track: ParticipantVideoTrack): void;
  onTrackRemoved(videoTrackSid: string): void;
  onTrackEnabled(videoTrackSid: string, enabled: boolean): void;
  onRemoteMicrophone(on: boolean): void;
  onParticipantLeft(): void;
  onConnectFailed(error: unknown): void;
}

/**
 * The connection of a video call; it draws nothing. Removing it leaves the call and switches camera and microphone off, whatever
 * ended the call, and a `connect` after that does nothing.
 */
export type RoomComponent = FunctionComponent<RoomProps & RefAttributes<RoomHandle>>;

/** The pictures of both sides. They may come and go without touching the call. */
export type RemoteVideoComponent = (
  props: Pick<ParticipantVideoTrack, 'participantSid' | 'videoTrackSid'> & { style?: StyleProp<ViewStyle> },
) => ReactElement | null;
export type LocalPreviewComponent = (props: { enabled: boolean; style?: StyleProp<ViewStyle> }) => ReactElement | null;
