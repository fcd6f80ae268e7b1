package com.tolvenrik.media

import android.app.PendingIntent
import android.content.Intent
import android.net.Uri
import android.os.Build
import android.os.Process
import androidx.annotation.OptIn
import androidx.media3.common.AudioAttributes
import androidx.media3.common.C
import androidx.media3.common.MediaItem
import androidx.media3.common.Player
import androidx.media3.common.util.UnstableApi
import androidx.media3.database.StandaloneDatabaseProvider
import androidx.media3.datasource.DefaultDataSource
import androidx.media3.datasource.cache.CacheDataSource
import androidx.media3.datasource.cache.LeastRecentlyUsedCacheEvictor
import androidx.media3.datasource.cache.SimpleCache
import androidx.media3.exoplayer.DefaultLoadControl
import androidx.media3.exoplayer.ExoPlayer
import androidx.media3.exoplayer.source.DefaultMediaSourceFactory
import androidx.media3.session.DefaultMediaNotificationProvider
import androidx.media3.session.MediaSession
import androidx.media3.session.MediaSession.ConnectionResult
import androidx.media3.session.MediaSessionService
import com.google.common.util.concurrent.Futures
import com.google.common.util.concurrent.ListenableFuture
import java.io.File

private const val CACHE_BYTES = 80L * 1024 * 1024

/** Plays on while the app is in the background. Notification, lock screen and headset buttons come with the session. */
@OptIn(UnstableApi::class)
class MusicService : MediaSessionService() {
  private var session: MediaSession? = null
  private var cache: SimpleCache? = null

  override fun onCreate() {
    super.onCreate()
    val buffers = DefaultLoadControl.Builder()
      .setBufferDurationsMs(8_000, 40_000, 1_500, 1_500)
      .setBackBuffer(20_000, true)
      .build()
    val music = AudioAttributes.Builder()
      .setUsage(C.USAGE_MEDIA)
      .setContentType(C.AUDIO_CONTENT_TYPE_MUSIC)
      .build()
    // What was heard before is there again at once, also without a connection.
    val heard = SimpleCache(
      File(cacheDir, "music"),
      LeastRecentlyUsedCacheEvictor(CACHE_BYTES),
      StandaloneDatabaseProvider(this),
    ).also { cache = it }
    val source = CacheDataSource.Factory()
      .setCache(heard)
      .setUpstreamDataSourceFactory(DefaultDataSource.Factory(this))
      .setFlags(CacheDataSource.FLAG_IGNORE_CACHE_ON_ERROR)
    val player = ExoPlayer.Builder(this)
      .setMediaSourceFactory(DefaultMediaSourceFactory(this).setDataSourceFactory(source))
      .setLoadControl(buffers)
      .setAudioAttributes(music, true)
      .setHandleAudioBecomingNoisy(true)
      .setWakeMode(C.WAKE_MODE_NETWORK)
      .build()
    player.addListener(object : Player.Listener {
      // Pauses for calls and other players, gets quieter for short sounds. Without a sound it leaves others alone.
      override fun onVolumeChanged(volume: Float) = player.setAudioAttributes(music, volume > 0)
    })
    session = MediaSession.Builder(this, player)
      .setSessionActivity(linkTo("rudurivudivi://notification.click"))
      .setCallback(Callback)
      .build()
  }

  override fun onGetSession(controllerInfo: MediaSession.ControllerInfo): MediaSession? = session

  /**
   * Up to Android 11, a headset or a car that wants music starts the service also after the app has ended. There is none
   * then, but Android takes it for a crash if nothing is shown after such a start.
   */
  override fun onStartCommand(intent: Intent?, flags: Int, startId: Int): Int {
    if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S || session?.player?.mediaItemCount != 0) {
      return super.onStartCommand(intent, flags, startId)
    }
    val channelName = getString(DefaultMediaNotificationProvider.DEFAULT_CHANNEL_NAME_RESOURCE_ID)
    val notification = quietNotification(DefaultMediaNotificationProvider.DEFAULT_CHANNEL_ID, channelName)
      .setSmallIcon(android.R.drawable.ic_media_play)
      .build()
    startForeground(DefaultMediaNotificationProvider.DEFAULT_NOTIFICATION_ID, notification)
    stopForeground(STOP_FOREGROUND_REMOVE)
    stopSelf()
    return START_NOT_STICKY
  }

  /** The app was swiped away. Its hand on this service may keep it alive: the notification goes with the music. */
  override fun onTaskRemoved(rootIntent: Intent?) {
    session?.player?.run {
      stop()
      clearMediaItems()
    }
    pauseAllPlayersAndStopSelf()
  }

  override fun onDestroy() {
    session?.run {
      player.release()
      release()
    }
    session = null
    cache?.release()
    cache = null
    super.onDestroy()
  }

  private fun linkTo(url: String): PendingIntent {
    val intent = Intent(Intent.ACTION_VIEW, Uri.parse(url)).setPackage(packageName)
    return PendingIntent.getActivity(this, 0, intent, PendingIntent.FLAG_IMMUTABLE or PendingIntent.FLAG_UPDATE_CURRENT)
  }

  private object Callback : MediaSession.Callback {
    /** Others, such as the lock screen and headsets, work the player. What it plays is the app's own business. */
    override fun onConnect(session: MediaSession, controller: MediaSession.ControllerInfo): ConnectionResult {
      val isOwn = controller.uid == Process.myUid()
      val commands = ConnectionResult.DEFAULT_PLAYER_COMMANDS.buildUpon()
        .removeIf(Player.COMMAND_SET_MEDIA_ITEM, !isOwn)
        .removeIf(Player.COMMAND_CHANGE_MEDIA_ITEMS, !isOwn)
        .build()
      return ConnectionResult.AcceptedResultBuilder(session).setAvailablePlayerCommands(commands).build()
    }

    override fun onAddMediaItems(
      mediaSession: MediaSession,
      controller: MediaSession.ControllerInfo,
      mediaItems: List<MediaItem>,
    ): ListenableFuture<List<MediaItem>> = Futures.immediateFuture(mediaItems.map { it.playable() })
  }
}
