import { isKeptAddress } from '@/platform/fileStore';
import { shareFile } from '@/platform/shareFile';
import { isShippedAddress } from '@/platform/shippedPicture';

export interface MediaExportRequest {
  url: string;
  kind: 'image' | 'video';
  /** Of the system's sheet. */
  title: string;
}

function assertMediaAddress(url: string): void {
  // What the embedded back end keeps lies on the device, and what came with the app in the app itself.
  if (isKeptAddress(url) || isShippedAddress(url)) return;
  const { protocol, username, password } = new URL(url);
  if (!/^https?:$/.test(protocol) || username || password) throw new Error('Unsupported media URL');
}

export class ExportMediaUseCase {
  /**
   * Hands a picture or a film to the system, from which the user keeps it or sends it on. True when it already lies
   * among the user's pictures, which nothing on the screen tells.
   */
  async execute({ url, kind, title }: MediaExportRequest): Promise<boolean> {
    assertMediaAddress(url);
    return shareFile({ address: url, kind, title });
  }
}

let useCase: ExportMediaUseCase | undefined;
export const getExportMediaUseCase = () => (useCase ??= new ExportMediaUseCase());
