import { View } from 'react-native';
import { TLText } from '../../ui/text/TLText';
import { atoms, palette } from '../../ui/theme/theme';
import { TooltipTriangle } from '../../ui/tips/TooltipTriangle';
import type { PreApproval, PreApprovalSummary } from '../store/records';

interface Props {
  preApproval: PreApproval | null;
  summary: PreApprovalSummary | null;
  isActive: boolean;
  isPosting: boolean;
}

const statusTexts: Partial<Record<string, string>> = { USED: 'used', CANCELLED: 'cancelled' };

export function PreApprovalHeader({ preApproval, summary, isActive, isPosting }: Props) {
  const canSpend = isActive || Boolean(summary?.id);
  const color = canSpend ? palette.primary : palette.darkGray;
  const style = [atoms.f5, atoms.tc, !canSpend && [atoms.white, atoms.b]];

  function text() {
    if (!preApproval && !summary?.id)
      return <TLText style={style} I18nId="preApprovals.header.noPreApproval" />;
    if (isPosting) return <TLText style={style} I18nId="preApprovals.header.loading" />;
    if (!canSpend) {
      const status = statusTexts[preApproval?.status ?? ''] ?? 'default';
      return <TLText style={style} I18nId={`preApprovals.header.status.${status}`} />;
    }
    return (
      <TLText style={style} I18nId="preApprovals.header.default.spend">
        <TLText style={atoms.b} I18nId="preApprovals.header.default.upTo" />
      </TLText>
    );
  }

  return (
    <View>
      <View style={[atoms.pa3, atoms.br3, atoms.br__top, { backgroundColor: color }]}>
        {text()}
      </View>
      <View style={atoms.aic}>
        <TooltipTriangle color={color} height={8} />
      </View>
    </View>
  );
}
