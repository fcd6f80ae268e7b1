import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Input } from '#/design/components/Input';
import { PostBottomSheet } from '#/design/components/PostBottomSheet';
import { FormPending } from '../components/FormPending';
import type { ContentSheetProps } from '../contentSheet';
import { ArtworkChoice } from '../releases/ArtworkChoice';
import { ReleaseFields } from '../releases/ReleaseFields';
import { SoundBox } from '../releases/SoundBox';
import { AlbumTracksSection } from './AlbumTracksSection';
import { ExclusiveField } from './ExclusiveField';
import { useAlbumForm } from './useAlbumForm';

const NAMESPACE = 'Feed.artistOwnerProfile.newAlbum';
const DESCRIPTION_MIN_HEIGHT = 169;

/** A new album is its sounds and then what there is to tell of them; all of an album that is out can change. */
export function NewAlbumBottomSheet(sheet: ContentSheetProps) {
  const t = useTranslation(NAMESPACE);
  const album = useAlbumForm(sheet);
  const { form, change, isEdit } = album;
  const lastStep = isEdit ? t('saveChanges') : t('upload');

  return (
    <PostBottomSheet
      isOpen={sheet.isOpen}
      onClose={album.discard}
      onBack={album.goBackToAudioStep}
      title={isEdit ? t('editTitle') : t('title')}
      closeLabel={t('close')}
      backLabel={t('back')}
      submitLabel={album.isLastStep ? lastStep : t('next')}
      onSubmit={album.submit}
      isFileComing={album.artworkChoice.isChoosing}
      stickySubmit={false}
      hasUnsavedChanges={album.hasUnsavedChanges}
      discard={{
        title: t('discard.title'),
        message: t('discard.message'),
        confirm: t('discard.confirm'),
        cancel: t('discard.cancel'),
      }}
      pending={!form && <FormPending start={album.start} />}
      overlay={<ArtworkChoice namespace={NAMESPACE} {...album.artworkChoice} />}
    >
      {form && !album.isLastStep && (
        <SoundBox
          namespace={NAMESPACE}
          chosen={album.chosenSounds}
          onChoose={album.pickAudio}
          onRemove={() => change({ tracks: [] })}
        />
      )}
      {form && album.isLastStep && (
        <>
          <ReleaseFields
            namespace={NAMESPACE}
            form={form}
            change={change}
            artworkUri={album.artworkUri}
            artworkChoice={album.artworkChoice}
          >
            <Input
              multiline
              scrollEnabled={false}
              label={t('descriptionLabel')}
              placeholder={t('descriptionPlaceholder')}
              value={form.description}
              onChangeText={(description) => change({ description })}
              style={styles.description}
            />
          </ReleaseFields>
          <AlbumTracksSection form={form} actions={album.tracks} />
          <ExclusiveField
            type="album"
            value={form.isExclusive}
            onChange={(isExclusive) => change({ isExclusive })}
          />
        </>
      )}
    </PostBottomSheet>
  );
}

const styles = StyleSheet.create({
  description: { minHeight: DESCRIPTION_MIN_HEIGHT, textAlignVertical: 'top' },
});
