import type * as Phone from './formFile';

export const formFile: typeof Phone.formFile = async ({ address, name, type }) =>
  new File([await (await fetch(address)).blob()], name, { type });
