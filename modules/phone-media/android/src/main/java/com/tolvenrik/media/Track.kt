package com.tolvenrik.media

import android.net.Uri
import android.os.Bundle
import androidx.annotation.OptIn
import androidx.media3.common.MediaItem
import androidx.media3.common.MediaMetadata
import androidx.media3.common.MimeTypes
import androidx.media3.common.util.UnstableApi
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record

private const val MIME_TYPE = "mimeType"

class Track : Record {
  @Field val id: String = ""
  @Field val url: String = ""
  @Field val title: String = ""
  @Field val artist: String = ""
  @Field val artwork: String = ""
  @Field val isHls: Boolean = false

  /** An item's own address and type aren't passed on to a session, what its request tells is: see `playable`. */
  fun toMediaItem(packageName: String): MediaItem = MediaItem.Builder()
    .setMediaId(id)
    .setRequestMetadata(
      MediaItem.RequestMetadata.Builder()
        .setMediaUri(Uri.parse(url))
        .setExtras(Bundle().apply { if (isHls) putString(MIME_TYPE, MimeTypes.APPLICATION_M3U8) })
        .build()
    )
    .setMediaMetadata(
      MediaMetadata.Builder()
        .setTitle(title)
        .setArtist(artist)
        .setArtworkUri(artworkUri(packageName))
        .build()
    )
    .build()

  /** In a release, the app's own pictures are told by their names alone. */
  private fun artworkUri(packageName: String): Uri {
    val uri = Uri.parse(artwork)
    return if (uri.isAbsolute) uri else Uri.parse("android.resource://$packageName/drawable/$artwork")
  }
}

/** With the address and the type that its request tells. */
@OptIn(UnstableApi::class)
fun MediaItem.playable(): MediaItem {
  val uri = requestMetadata.mediaUri
  val mimeType = requestMetadata.extras?.getString(MIME_TYPE)
  return buildUpon()
    .setUri(uri)
    .setMimeType(mimeType)
    // What was heard of a song is found again under another signed address, unless the song has got another file. A play
    // list is another one under each: the addresses of its pieces run out, too.
    .setCustomCacheKey(if (mimeType == null) "$mediaId ${uri?.path}" else null)
    .build()
}
