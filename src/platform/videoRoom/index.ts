export { LocalPreview, RemoteVideo, Room } from './standIn';
export type { ParticipantVideoTrack, RoomHandle, RoomProps } from './types';
