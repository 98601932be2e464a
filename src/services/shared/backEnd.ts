// What a developer asks by hand is not counted.
/* eslint-disable no-restricted-imports */
import * as auth from '@/platform/firebase/auth';
import * as database from '@/platform/firebase/database';
import * as firestore from '@/platform/firebase/firestore';
import * as functions from '@/platform/firebase/functions';
import * as storage from '@/platform/firebase/storage';
import { clearRecords } from '@/platform/recordStore';

/** For the browser's console on the page of the controls, which the released app lacks: `await backEnd.clearRecords()`. */
export const backEnd = { auth, database, firestore, functions, storage, clearRecords };
