import { launchImageLibrary } from 'react-native-image-picker';

export interface Photo {
  uri?: string;
  fileName?: string;
  /** "image/jpeg" */
  type?: string;
  /** In bytes. The library doesn't know it of every photo. */
  fileSize?: number;
}

/** Makes a photo of any camera smaller than what the service takes, and leaves its small print readable. */
const smaller = { maxWidth: 2048, maxHeight: 2048, quality: 0.8 } as const;

/** The phone's photo library. Nothing when it is closed without a choice, or can't be opened. */
export async function pickPhotos(options: {
  selectionLimit: number;
}): Promise<Photo[] | undefined> {
  return (await launchImageLibrary({ mediaType: 'photo', ...smaller, ...options })).assets;
}

/** The phone reads the file only as it sends the form. */
export function appendPhoto(form: FormData, field: string, { uri, fileName, type }: Photo) {
  form.append(field, { uri, name: fileName, type } as unknown as Blob);
}
