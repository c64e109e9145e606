import { useDispatch } from 'react-redux';
import { updateShowHubTutorial } from '../../rewards/store/actions';
import { MenuButton } from './MenuButton';

export function LoyaltyTestingMenu() {
  const dispatch = useDispatch();
  return (
    <MenuButton onPress={() => dispatch(updateShowHubTutorial(true))}>
      Reset V2 Vimro Hub Tutorial
    </MenuButton>
  );
}
