import { View } from 'react-native';
import { t } from '../../i18n/translator';
import { atoms } from '../../ui/theme/theme';

const segments = [1, 2, 3, 4, 5];

export const RegisterStepProgress = ({ step }: { step: number }) => (
  <View
    accessible
    accessibilityRole="progressbar"
    accessibilityLabel={t('sharedComponents.stepBar', { step, all: segments.length })}
    aria-valuemax={segments.length}
    aria-valuenow={step}
    style={[atoms.flx_row, atoms.aic, { height: 50, columnGap: 4 }]}
  >
    {segments.map((segment) => (
      <View
        key={segment}
        style={[atoms.flx_i, { height: 5 }, step >= segment ? atoms.bg_primary : ahead]}
      />
    ))}
  </View>
);

const ahead = { backgroundColor: '#E3E3E3' };
