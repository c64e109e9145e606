import { isAndroid } from '../../base/platformHelpers';

/** The typeface's faces, by the names under which each system knows them. */
export const fontNames = isAndroid
  ? ({
      italianPlateNo2_Regular: 'ItalianPlateNo2Expanded',
      italianPlateNo2_Bold: 'ItalianPlateNo2Expanded_bold',
      italianPlateNo2_Demibold: 'ItalianPlateNo2Expanded_demibold',
      italianPlateNo2_Italic: 'ItalianPlateNo2Expanded_italic',
    } as const)
  : ({
      italianPlateNo2_Regular: 'ItalianPlateNo2Expanded-Regular',
      italianPlateNo2_Bold: 'ItalianPlateNo2Expanded-Bold',
      italianPlateNo2_Demibold: 'ItalianPlateNo2Expanded-Demibold',
      italianPlateNo2_Italic: 'ItalianPlateNo2Expanded-Italic',
    } as const);
