import { account } from './account';
import { characters } from './characters';
import { generation } from './generation';
import { notifications } from './notifications';
import { points } from './points';
import type { AnyFunctionArea } from './types';

/** Every area's functions; an area adds its file here. */
export const functionAreas: AnyFunctionArea[] = [account, characters, generation, notifications, points];
