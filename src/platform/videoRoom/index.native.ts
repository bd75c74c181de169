import { createElement } from 'react';

import { localServer } from '../localServer';
import type { LocalPreviewComponent, RemoteVideoComponent, RoomComponent } from './types';

const vendor = () => require('./twilio') as typeof import('./twilio');
const standIn = () => require('./standIn') as typeof import('./standIn');

/** Decided when a call begins, since this module is loaded long before. */
const chosen = () => (localServer() ? standIn() : vendor());

export const Room: RoomComponent = props => createElement(chosen().Room, props);
export const RemoteVideo: RemoteVideoComponent = props => createElement(chosen().RemoteVideo, props);
export const LocalPreview: LocalPreviewComponent = props => createElement(chosen().LocalPreview, props);
