import { useTranslation } from '#/core/texts/I18nProvider';
import { Input } from '#/design/components/Input';
import { PostBottomSheet } from '#/design/components/PostBottomSheet';
import { ExclusiveCard } from '../components/ExclusiveCard';
import { FormPending } from '../components/FormPending';
import type { ContentSheetProps } from '../contentSheet';
import { ArtworkChoice } from '../releases/ArtworkChoice';
import { ReleaseFields } from '../releases/ReleaseFields';
import { SoundBox } from '../releases/SoundBox';
import { useSongForm } from './useSongForm';

const NAMESPACE = 'Feed.artistOwnerProfile.newSong';

/** A new song is a sound and then what there is to tell of it; of one that is out, the words and the artwork can change. */
export function NewSongBottomSheet(sheet: ContentSheetProps) {
  const t = useTranslation(NAMESPACE);
  const song = useSongForm(sheet);
  const { form, change, isEdit } = song;
  const lastStep = isEdit ? t('saveChanges') : t('upload');

  return (
    <PostBottomSheet
      isOpen={sheet.isOpen}
      onClose={song.discard}
      title={isEdit ? t('editTitle') : t('title')}
      closeLabel={t('close')}
      submitLabel={song.isSoundDone ? lastStep : t('next')}
      onSubmit={song.submit}
      isFileComing={song.artworkChoice.isChoosing}
      stickySubmit={false}
      hasUnsavedChanges={song.hasUnsavedChanges}
      discard={{
        title: t('discard.title'),
        message: t('discard.message'),
        confirm: t('discard.confirm'),
        cancel: t('discard.cancel'),
      }}
      pending={!form && <FormPending start={song.start} />}
      overlay={<ArtworkChoice namespace={NAMESPACE} {...song.artworkChoice} />}
    >
      {form && !song.isSoundDone && (
        <SoundBox
          namespace={NAMESPACE}
          chosen={form.sound?.filename ?? ''}
          onChoose={song.pickAudio}
          onRemove={() => change({ sound: null })}
        />
      )}
      {form && song.isSoundDone && (
        <>
          <ReleaseFields
            namespace={NAMESPACE}
            form={form}
            change={change}
            artworkUri={song.artworkUri}
            artworkChoice={song.artworkChoice}
          >
            <Input
              autoCapitalize="characters"
              label={t('isrcLabel')}
              placeholder={t('isrcPlaceholder')}
              value={form.isrc}
              onChangeText={(isrc) => change({ isrc })}
            />
          </ReleaseFields>
          <ExclusiveCard
            label={t('exclusive')}
            value={form.isExclusive}
            onChange={(isExclusive) => change({ isExclusive })}
          />
        </>
      )}
    </PostBottomSheet>
  );
}
