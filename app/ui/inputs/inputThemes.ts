import { palette } from '../theme/theme';

/** Colours of the underlined fields. Another name than these gives `default`. */
export const THEMES = {
  light: {
    themeColor: palette.white,
    themeBorderColorActive: palette.white,
    themeBorderColorInactive: palette.white,
    themePlaceholderColorActive: palette.white,
    themePlaceholderColorInactive: 'rgba(255,255,255,.6)',
  },
  default: {
    themeColor: palette.offBlack,
    themeBorderColorActive: palette.offBlack,
    themeBorderColorInactive: palette.darkGray,
    themePlaceholderColorActive: palette.black,
    themePlaceholderColorInactive: palette.darkGray,
  },
};

/** How long a label takes to rise or sink, in milliseconds. */
export const FADE_DURATION = 200;
