import { getApp } from '@/platform/firebase/app';
import { isOwnAddress } from '@/platform/ownAddress';
import type { SessionSettings } from '@/rules/characters/sessionCharacter';

const FILES = ['avatarImage', 'openingDialogueAudioUrl'] as const;

/** Where a project keeps its users' files beside its own storage. */
const NAMED = [process.env.EXPO_PUBLIC_MEDIA_SITE, process.env.EXPO_PUBLIC_PICTURE_MEDIA_SITE]
  .filter((site) => site?.trim())
  .map((site) => `${site!.trim().replace(/\/+$/, '')}/`);

function isOfProject(address: string): boolean {
  const { storageBucket: bucket } = getApp().options;
  const storage = bucket
    ? [`https://firebasestorage.googleapis.com/v0/b/${bucket}/`, `https://storage.googleapis.com/${bucket}/`]
    : [];
  return [...NAMED, ...storage].some((site) => address.startsWith(site));
}

/** A stranger's character without pictures and sounds from elsewhere: whoever answers there learns who looks at it. */
export function withoutForeignFiles(settings: SessionSettings): SessionSettings {
  const foreign = FILES.filter((name) => {
    const address = settings[name];
    return address && !isOwnAddress(address) && !isOfProject(address);
  });
  if (!foreign.length) return settings;
  return { ...settings, ...Object.fromEntries(foreign.map((name) => [name, undefined])) };
}
