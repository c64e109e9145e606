/*
 * Picks from the simulated photo library; a browser's form needs the content itself, so it is
 * wrapped in a Blob.
 */
import { phonePart } from './phonePart';
import type { Photo } from './photoLibrary';

export const pickPhotos = ({ selectionLimit }: { selectionLimit: number }) =>
  phonePart('photoLibrary').open(selectionLimit);

export function appendPhoto(form: FormData, field: string, { uri, fileName, type }: Photo) {
  form.append(field, new Blob([phonePart('photoLibrary').contentAt(uri)], { type }), fileName);
}
