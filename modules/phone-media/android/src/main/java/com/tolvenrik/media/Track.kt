package com.tolvenrik.media

import android.net.Uri
import androidx.media3.common.MediaItem
import androidx.media3.common.MediaMetadata
import androidx.media3.common.MimeTypes
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record

class Track : Record {
  @Field val id: String = ""
  @Field val url: String = ""
  @Field val title: String = ""
  @Field val artist: String = ""
  @Field val artwork: String = ""
  @Field val isHls: Boolean = false

  fun toMediaItem(): MediaItem = MediaItem.Builder()
    .setMediaId(id)
    .setMimeType(if (isHls) MimeTypes.APPLICATION_M3U8 else null)
    .setRequestMetadata(MediaItem.RequestMetadata.Builder().setMediaUri(Uri.parse(url)).build())
    .setMediaMetadata(
      MediaMetadata.Builder()
        .setTitle(title)
        .setArtist(artist)
        .setArtworkUri(Uri.parse(artwork))
        .build()
    )
    .build()
}
