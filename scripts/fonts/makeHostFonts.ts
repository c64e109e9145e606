// Makes the font files that a host brings: each face under the name by which the app asks for it.
// Usage: tsx scripts/fonts/makeHostFonts.ts android|ios FOLDER
import { copyFileSync, mkdirSync, writeFileSync } from 'node:fs';
import { hostFonts } from '../../app/ui/theme/hostFonts';
import { readFont, writeFont } from './fontFile';
import { rename } from './fontName';
import { slant } from './slant';
import { readCut, typeface } from './typeface';

const cuts = {
  italianPlateNo2_Regular: '400Regular',
  italianPlateNo2_Demibold: '600SemiBold',
  italianPlateNo2_Bold: '700Bold',
  italianPlateNo2_Italic: '400Regular',
};

const [platform, folder = ''] = process.argv.slice(2);
const names = hostFonts[platform === 'android' ? 'android' : 'ios'];
mkdirSync(folder, { recursive: true });
for (const face of Object.keys(cuts) as (keyof typeof cuts)[]) {
  const font = readFont(readCut(cuts[face]));
  rename(font, names[face]);
  if (face === 'italianPlateNo2_Italic') slant(font);
  writeFileSync(`${folder}/${names[face]}.ttf`, writeFont(font));
}
copyFileSync(`${typeface}/LICENSE_FONT`, `${folder}/LICENSE`);
