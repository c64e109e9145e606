import { clearOfBar } from '../theme/clearOfBar';
import { atomSizes, atoms } from '../theme/theme';

/** The content of a sheet, clear of the phone's lower edge. */
export const sheetBody = [atoms.ph3, clearOfBar(atomSizes.pb3)];
