import Share from 'react-native-share';

export interface ShareContent {
  title?: string;
  /** For an e-mail. */
  subject?: string;
  message?: string;
  url?: string;
}

export type ShareOutcome =
  | { status: 'completed' }
  | { status: 'cancelled' | 'failed'; error: unknown };

/** The phone's share sheet. Answers when it has closed, and never rejects. */
export async function share(content: ShareContent): Promise<ShareOutcome> {
  try {
    const { success } = await Share.open({ ...content, failOnCancel: false });
    if (success) return { status: 'completed' };
    return { status: 'cancelled', error: new Error('User did not share') };
  } catch (error) {
    return { status: 'failed', error };
  }
}
