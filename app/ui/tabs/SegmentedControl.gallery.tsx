/*
 * Exhibits `SegmentedControl` with two tabs driven by one flag, so exactly one is selected. Both
 * share the same `onPress`, which is not told the tab and can only switch the flag over.
 */
import { show } from '../gallery/exhibit';
import { toggles, yesNo } from '../gallery/fields';
import { SegmentedControl } from './SegmentedControl';
import { Tab } from './Tab';

interface Properties {
  isSecond: boolean;
  onPress: () => void;
}

const Control = ({ isSecond, onPress }: Properties) => (
  <SegmentedControl>
    <Tab
      leftTab
      selected={!isSecond}
      I18nId="orders.ordersManagement.tabTitle1"
      onPress={onPress}
    />
    <Tab selected={isSecond} I18nId="orders.ordersManagement.tabTitle2" onPress={onPress} />
  </SegmentedControl>
);

export const exhibit = show(Control, { isSecond: yesNo(), onPress: toggles('isSecond') });
