/** The typeface's faces, by the names of their files on Android and by those inside the files on iPhones. */
export const hostFonts = {
  android: {
    italianPlateNo2_Regular: 'ItalianPlateNo2Expanded',
    italianPlateNo2_Bold: 'ItalianPlateNo2Expanded_bold',
    italianPlateNo2_Demibold: 'ItalianPlateNo2Expanded_demibold',
    italianPlateNo2_Italic: 'ItalianPlateNo2Expanded_italic',
  },
  ios: {
    italianPlateNo2_Regular: 'ItalianPlateNo2Expanded-Regular',
    italianPlateNo2_Bold: 'ItalianPlateNo2Expanded-Bold',
    italianPlateNo2_Demibold: 'ItalianPlateNo2Expanded-Demibold',
    italianPlateNo2_Italic: 'ItalianPlateNo2Expanded-Italic',
  },
} as const;
