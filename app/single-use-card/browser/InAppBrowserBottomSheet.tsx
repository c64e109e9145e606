/*
 * Shows a list of actions as rows in a bottom sheet and runs the chosen one after the sheet has
 * closed. The rows come with the route's parameters, so whoever navigates here decides their text,
 * order and effect. A press closes the sheet through its ref, and the handler travels with that
 * call.
 */
import { useRef } from 'react';
import { TouchableOpacity, View } from 'react-native';
import type { ScreenProps } from '../../base/navigation/table';
import { ChevronIconThin } from '../../icons/IconIndex';
import { sheetBody } from '../../ui/sheets/sheetBody';
import { TLBottomSheet } from '../../ui/sheets/TLBottomSheet';
import type { SheetHandle } from '../../ui/sheets/useSheet';
import { SpokenTitle } from '../../ui/text/SpokenTitle';
import { TLText } from '../../ui/text/TLText';
import { atomSizes, atoms, palette } from '../../ui/theme/theme';

export interface MenuAction {
  actionLabel: string;
  /** Runs when the sheet has slid away, while its route is still there. */
  actionHandler: () => void;
}

/**
 * Merged into the app-wide table of routes, so that `ScreenProps` finds these parameters by the
 * route's name.
 */
declare global {
  interface RouteParameters {
    inAppBrowserBottomSheet: {
      actions: readonly MenuAction[];
      /**
       * Draws a line above each row but the first: three actions get two lines.
       */
      underLineLabels?: boolean;
      showChevrons?: boolean;
    };
  }
}

export function InAppBrowserBottomSheet({
  actions,
  underLineLabels,
  showChevrons,
}: ScreenProps<'inAppBrowserBottomSheet'>) {
  // Null until the sheet is mounted, hence the `?.` at the press.
  const sheet = useRef<SheetHandle>(null);
  return (
    <TLBottomSheet scroll ref={sheet} extraHeaderHeight={-40}>
      <View style={[sheetBody, atoms.ph4]}>
        <SpokenTitle I18nId="sharedComponents.inAppBrowserBottomSheet.title" />
        {actions.map(({ actionLabel, actionHandler }, place) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: two rows may read the same
            key={`${actionLabel} ${place}`}
            accessibilityRole="button"
            style={[row, underLineLabels && place > 0 && [atoms.bt, atoms.b__browserMenuBorder]]}
            onPress={() => sheet.current?.closeBottomSheetAndDo(actionHandler)}
          >
            <TLText style={[atoms.flx_i, atoms.f5, atoms.b]}>{actionLabel}</TLText>
            {showChevrons && <ChevronIconThin size={atomSizes.f4} color={palette.black} />}
          </TouchableOpacity>
        ))}
      </View>
    </TLBottomSheet>
  );
}

const row = [atoms.flx_row, atoms.aic, atoms.pv3];
