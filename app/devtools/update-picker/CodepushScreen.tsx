import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';
import { showAlert } from '../../platform/alert';
import { type StoredDocument, watchCollection } from '../../platform/documents';
import { TLSeparator } from '../../ui/layout/TLSeparator';
import { longList } from '../../ui/lists/longList';
import { TLLoadingContainer } from '../../ui/screens/TLLoadingContainer';
import { TLText } from '../../ui/text/TLText';
import { atoms } from '../../ui/theme/theme';
import { MenuField } from '../menu/MenuField';
import { useRunningUpdate } from '../useRunningUpdate';
import { PullRequestRow } from './PullRequestRow';
import { findPullRequests } from './pullRequests';

/** Installs the update that was built for a pull request. */
export function CodepushScreen() {
  const currentKey = useRunningUpdate()?.deploymentKey;
  const documents = useDocuments();
  const [search, setSearch] = useState('');
  return (
    <TLLoadingContainer isLoading={!documents} style={atoms.pb0}>
      <TLText accessibilityRole="header" style={[atoms.f3, atoms.b]}>
        Pull Requests
      </TLText>
      <TLText style={[atoms.f7, atoms.mb2]}>Awesomeness powered by Codepush</TLText>
      <MenuField placeholder="Search" value={search} onChangeText={setSearch} />
      <FlatList
        {...longList}
        data={findPullRequests(documents ?? [], search)}
        extraData={currentKey}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => <PullRequestRow {...item} currentKey={currentKey} />}
        ItemSeparatorComponent={TLSeparator}
        keyboardShouldPersistTaps="handled"
      />
    </TLLoadingContainer>
  );
}

/** Nothing before the first answer, none after an error. */
function useDocuments() {
  const [documents, setDocuments] = useState<readonly StoredDocument[]>();
  useEffect(
    () =>
      watchCollection('codepushPullrequests', (answer) => {
        if ('error' in answer) showAlert(answer.error.name, answer.error.message);
        setDocuments('error' in answer ? [] : answer.documents);
      }),
    [],
  );
  return documents;
}
