import type * as Phone from './downloads';

/** A browser keeps by itself what it has fetched. */
export const findDownload: typeof Phone.findDownload = () => null;
export const download: typeof Phone.download = async () => {};
