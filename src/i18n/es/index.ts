import type { Texts } from '../texts';
import { common } from './common';
import { chat } from './chat';
import { expressionMode } from './expressionMode';
import { freechat } from './freechat';
import { gift } from './gift';
import { character } from './character';
import { home } from './home';
import { auth } from './auth';
import { announcement } from './announcement';
import { voiceDrama } from './voiceDrama';
import { sceneAvatar } from './sceneAvatar';
import { speech } from './speech';
import { relationship } from './relationship';
import { ranking } from './ranking';
import { rpg } from './rpg';
import { japaneseLearning } from './japaneseLearning';
import { speakers } from './speakers';
import { imageGeneration } from './imageGeneration';
import { points } from './points';
import { rewardAd } from './rewardAd';
import { voiceCloning } from './voiceCloning';
import { settings } from './settings';
import { profile } from './profile';
import { onboarding } from './onboarding';
import { notifications } from './notifications';
import { inquiry } from './inquiry';
import { satisfactionSurvey } from './satisfactionSurvey';

export const es: Texts = {
  common,
  chat,
  expressionMode,
  freechat,
  gift,
  character,
  home,
  auth,
  announcement,
  voiceDrama,
  sceneAvatar,
  speech,
  relationship,
  ranking,
  rpg,
  japaneseLearning,
  speakers,
  imageGeneration,
  points,
  rewardAd,
  voiceCloning,
  settings,
  profile,
  onboarding,
  notifications,
  inquiry,
  satisfactionSurvey,
};
