/*
 * Shows the log of actions, with an action's type as both its text and its row.
 */
import { Entries } from '../controls/Entries';
import { actions } from '../parts/reports';
import type { Section } from '../Section';

const Content = () => <Entries log={actions} text={(type) => type} row={(type) => type} />;

export const section: Section = { title: 'Actions', tab: 'reports', place: 50, Content };
