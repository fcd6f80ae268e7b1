import { useLocalSearchParams } from 'expo-router';
import { type ComponentType, useState } from 'react';
import { readEditRequest } from '#/core/navigation/editRequest';
import { OnTop } from '#/design/topLayer';
import { ContentSheets } from '#/features/creation/ContentSheets';
import { UploadStatusPill } from '#/features/creation/uploads/UploadStatusBar';

/** For pages of what an artist has published, which know nothing of the forms in which it is changed. */
export function editable(Page: ComponentType): ComponentType {
  return function EditablePage() {
    return (
      <>
        <Page />
        <Forms />
      </>
    );
  };
}

function Forms() {
  const isWanted = readEditRequest(useLocalSearchParams()) !== null;
  // They stay to tell what has become of the changes.
  const [wasWanted, setWasWanted] = useState(false);
  if (isWanted && !wasWanted) setWasWanted(true);
  if (!wasWanted) return null;
  return (
    <>
      <ContentSheets creating={null} onClose={() => {}} hasPill={false} />
      {/* A competition's page is a window. */}
      {!isWanted && (
        <OnTop height={1003}>
          <UploadStatusPill isCovered={false} />
        </OnTop>
      )}
    </>
  );
}
