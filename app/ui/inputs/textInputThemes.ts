/*
 * Gives the boxed text fields their colours and line weights by theme. Each theme holds an active
 * and an inactive value for border, weight and placeholder, so a field picks the theme first and
 * then the state.
 */
import { palette } from '../theme/theme';

/**
 * The keys of THEMES: a name added here does not compile until it has an entry there.
 */
export type TextInputTheme = 'light' | 'default' | 'error';

/** Look of the boxed fields. Label and placeholder take the inactive colour where nothing can be typed. */
export const THEMES: Readonly<
  Record<
    TextInputTheme,
    {
      themeBorderColorActive: string;
      themeBorderColorInactive: string;
      /**
       * At 0, as in `light`, no border is drawn and its colours don't show.
       */
      themeBorderStrokeWeightActive: number;
      themeBorderStrokeWeightInactive: number;
      themePlaceholderColorActive: string;
      /**
       * Differs from the active one only in `light`, where white drops to 0.6 opacity.
       */
      themePlaceholderColorInactive: string;
    }
  >
> = {
  light: {
    themeBorderColorActive: palette.white,
    themeBorderColorInactive: palette.white,
    themeBorderStrokeWeightActive: 0,
    themeBorderStrokeWeightInactive: 0,
    themePlaceholderColorActive: palette.white,
    themePlaceholderColorInactive: 'rgba(255,255,255,.6)',
  },
  default: {
    themeBorderColorActive: palette.black,
    themeBorderColorInactive: palette.gray80,
    themeBorderStrokeWeightActive: 1,
    themeBorderStrokeWeightInactive: 0.5,
    themePlaceholderColorActive: palette.gray40,
    themePlaceholderColorInactive: palette.gray40,
  },
  error: {
    themeBorderColorActive: palette.accessory5,
    themeBorderColorInactive: palette.accessory5,
    themeBorderStrokeWeightActive: 0.5,
    themeBorderStrokeWeightInactive: 0.5,
    themePlaceholderColorActive: palette.accessory5,
    themePlaceholderColorInactive: palette.accessory5,
  },
};
