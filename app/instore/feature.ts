/*
 * Bundles the in-store reducers and workflows into one `Feature` object.
 */
import type { Feature } from '../base/Feature';
import { promoEventsReducer } from './store/promoEventsReducer';
import { qrCodeReducer } from './store/qrCodeReducer';
import { preApprovalsReducer } from './store/reducer';
import { preApprovalsWorkflow } from './workflows/preApprovalsWorkflow';
import { promoEventsWorkflow } from './workflows/promoEventsWorkflow';
import { qrCodeWorkflow } from './workflows/qrCodeWorkflow';

/**
 * The reducer keys name the parts of the state: `getPayingCard` reads `state.preApprovals`, so
 * renaming that key would break it.
 */
export const feature: Feature = {
  reducers: {
    preApprovals: preApprovalsReducer,
    promoEvents: promoEventsReducer,
    qrCode: qrCodeReducer,
  },
  workflows: {
    preApprovalsRootSaga: preApprovalsWorkflow,
    promoEventsRootSaga: promoEventsWorkflow,
    qrCodeRootSaga: qrCodeWorkflow,
  },
};
