import { getApp } from './app';

export function functionsBaseUrl(): string {
  const { projectId } = getApp().options;
  if (!projectId) {
    throw new Error('Cloud FunctionsのベースURLが設定されておらず、Firebaseもまだ初期化されていません');
  }
  return `https://us-central1-${projectId}.cloudfunctions.net`;
}

export const functionsFetch = fetch;
