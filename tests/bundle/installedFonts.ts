import { readdirSync, readFileSync } from 'node:fs';
import { readFont } from '../../scripts/fonts/fontFile';
import { FAMILY, namesIn } from '../../scripts/fonts/fontName';

const familyIn = (file: Buffer) => namesIn(readFont(file)).get(FAMILY) ?? '';

/** The fonts that come along with the bundle. Android knows them by their files, iPhones by the family inside. */
export function installedFonts(platform: 'ios' | 'android') {
  const folder = `dist/${platform}/fonts`;
  const files = readdirSync(folder).filter((file) => file.endsWith('.ttf'));
  return files.map((file) =>
    platform === 'android' ? file.replace('.ttf', '') : familyIn(readFileSync(`${folder}/${file}`)),
  );
}
