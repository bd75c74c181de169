import type { Texts } from '../../textKeys';
import { repeated } from '../repeated';
import en from './en';

export default { ...repeated(en, ['MEETING.UPCOMING.UPCOMING_APPOINTMENT']) } satisfies Texts;
