/*
 * Takes photos from the device's library, keeps those within the size limit and hands them to the
 * report through the store. Warnings go out before the photos are added, so one pick can both warn
 * and succeed.
 */
import type { Dispatch } from 'redux';
import { t } from '../../i18n/translator';
import { pickPhotos } from '../../platform/photoLibrary';
import { showOutcome } from '../../ui/toast/store/actions';
import { addPhotos } from '../store/reportProblemActions';
import { MOST_PHOTOS } from '../store/reportProblemReducer';

const MOST_BYTES = 5 * 1024 * 1024;

/** Adds what the consumer picks to the `held` photos, and says what had to be left out. */
export async function choosePhotos(held: number, dispatch: Dispatch) {
  const warn = (text: string) => dispatch(showOutcome(text, 'FAILURE'));
  const picked = (await pickPhotos({ selectionLimit: MOST_PHOTOS })) ?? [];
  // A photo without a reported size counts as 0 bytes and is left out, as is one above 5,242,880
  // bytes; exactly that many still passes.
  const accepted = picked.filter(({ fileSize = 0 }) => fileSize > 0 && fileSize <= MOST_BYTES);
  if (accepted.length < picked.length) warn(t('orders.reportProblem.tooLarge'));
  if (accepted.length === 0) return;
  if (held + accepted.length > MOST_PHOTOS) warn(t('orders.reportProblem.tooMany'));
  dispatch(addPhotos(accepted));
}
