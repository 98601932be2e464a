import { account } from './account';
import { characters } from './characters';
import { chat } from './chat';
import { generation } from './generation';
import { gifts } from './gifts';
import { home } from './home';
import { invitations } from './invitations';
import { judgement } from './judgement';
import { launch } from './launch';
import { likes } from './likes';
import { moderation } from './moderation';
import { notifications } from './notifications';
import { pictures } from './pictures';
import { points } from './points';
import { scenes } from './scenes';
import type { AnyFunctionArea } from './types';
import { voiceClones } from './voiceClones';
import { voiceDramas } from './voiceDramas';
import { voices } from './voices';

/** Every area's functions; an area adds its file here. */
export const functionAreas: AnyFunctionArea[] = [
  account,
  characters,
  chat,
  generation,
  gifts,
  home,
  invitations,
  judgement,
  launch,
  likes,
  moderation,
  notifications,
  pictures,
  points,
  scenes,
  voiceClones,
  voiceDramas,
  voices,
];
