import { sheetBody } from '../../ui/sheets/sheetBody';
import { LOYALTY_BOTTOMSHEET_MAX_HEIGHT } from '../layout';

/** The same for all sheets of the programme, whatever they hold. */
export const tallSheetBody = [sheetBody, { height: LOYALTY_BOTTOMSHEET_MAX_HEIGHT, flexShrink: 1 }];
