package com.tolvenrik.media

import android.content.ComponentName
import android.os.Handler
import android.os.Looper
import androidx.media3.common.C
import androidx.media3.common.MediaItem
import androidx.media3.common.Player
import androidx.media3.session.MediaController
import androidx.media3.session.SessionToken
import com.facebook.react.bridge.Arguments
import com.facebook.react.bridge.ReactContext
import com.facebook.react.jstasks.HeadlessJsTaskConfig
import com.facebook.react.jstasks.HeadlessJsTaskContext
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val PROGRESS_INTERVAL_MS = 250L

/** The app's hand on the music service. Everything runs on the main thread, as the controller asks for. */
class MusicPlayerModule : Module() {
  private var connected: MediaController? = null
  private val player get() = connected ?: throw CodedException("ERR_NOT_SET_UP", "The player isn't set up", null)
  private val packageName get() = (appContext.reactContext ?: throw Exceptions.ReactContextLost()).packageName
  private var task: Int? = null
  private val clock = Handler(Looper.getMainLooper())

  override fun definition() = ModuleDefinition {
    Name("MusicPlayer")
    Events("trackChanged", "stateChanged", "queueEnded", "progress", "failed")

    AsyncFunction("setUp") { promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val token = SessionToken(context, ComponentName(context, MusicService::class.java))
      val future = MediaController.Builder(context, token).buildAsync()
      future.addListener({
        try {
          connected?.release()
          connected = future.get().also { it.addListener(listener) }
          promise.resolve(null)
        } catch (error: Exception) {
          promise.reject(CodedException("ERR_SET_UP", error.message, error))
        }
      }, { clock.post(it) })
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("load") { tracks: List<Track>, index: Int, seconds: Double ->
      player.run {
        setMediaItems(tracks.map { it.toMediaItem(packageName) }, index, (seconds * 1000).toLong())
        prepare()
        play()
      }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("surround") { trackId: String, previous: List<Track>, next: List<Track> ->
      val isCurrent = player.currentMediaItem?.mediaId == trackId
      if (isCurrent) {
        player.run {
          removeMediaItems(currentMediaItemIndex + 1, mediaItemCount)
          addMediaItems(next.map { it.toMediaItem(packageName) })
          removeMediaItems(0, currentMediaItemIndex)
          addMediaItems(0, previous.map { it.toMediaItem(packageName) })
        }
      }
      isCurrent
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("clear") {
      player.run {
        pause()
        stop()
        clearMediaItems()
      }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("play") {
      player.run {
        if (playbackState == Player.STATE_ENDED) seekToDefaultPosition()
        prepare()
        play()
      }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("pause") { player.pause() }.runOnQueue(Queues.MAIN)

    AsyncFunction("skip") { isForwards: Boolean ->
      val canSkip = player.run { if (isForwards) hasNextMediaItem() else hasPreviousMediaItem() }
      if (canSkip) {
        player.run {
          if (isForwards) seekToNextMediaItem() else seekToPreviousMediaItem()
          prepare()
          play()
        }
      }
      canSkip
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("seekTo") { seconds: Double -> player.seekTo((seconds * 1000).toLong()) }.runOnQueue(Queues.MAIN)

    AsyncFunction("getTrackId") { player.currentMediaItem?.mediaId }.runOnQueue(Queues.MAIN)

    AsyncFunction("setVolume") { volume: Float -> player.volume = volume }.runOnQueue(Queues.MAIN)

    AsyncFunction("repeatTrack") { on: Boolean ->
      player.repeatMode = if (on) Player.REPEAT_MODE_ONE else Player.REPEAT_MODE_OFF
    }.runOnQueue(Queues.MAIN)

    OnDestroy {
      clock.post {
        clock.removeCallbacksAndMessages(null)
        connected?.release()
        connected = null
      }
    }
  }

  private val listener = object : Player.Listener {
    override fun onMediaItemTransition(mediaItem: MediaItem?, reason: Int) {
      if (reason == Player.MEDIA_ITEM_TRANSITION_REASON_REPEAT) return
      sendEvent("trackChanged", emptyMap<String, Any>())
    }

    override fun onEvents(player: Player, events: Player.Events) {
      // While it is paused, the clock doesn't tell of another place, nor how long another song is.
      if (events.containsAny(Player.EVENT_POSITION_DISCONTINUITY, Player.EVENT_TIMELINE_CHANGED)) {
        sendEvent("progress", progress())
      }
      val isState = events.containsAny(
        Player.EVENT_PLAYBACK_STATE_CHANGED,
        Player.EVENT_PLAY_WHEN_READY_CHANGED,
        Player.EVENT_PLAYBACK_SUPPRESSION_REASON_CHANGED,
      )
      if (isState) sendEvent("stateChanged", state(player))
      val trackId = player.currentMediaItem?.mediaId
      if (events.contains(Player.EVENT_PLAYBACK_STATE_CHANGED) && player.playbackState == Player.STATE_ENDED) {
        sendEvent("queueEnded", mapOf("trackId" to trackId))
      }
      // After the state that it leads to: nothing more comes until somebody does something. A paused song stays silent.
      val error = player.playerError
      if (events.contains(Player.EVENT_PLAYER_ERROR) && error != null && player.playWhenReady) {
        sendEvent("failed", mapOf("trackId" to trackId, "message" to "${error.errorCodeName}: ${error.message}"))
      }
    }

    override fun onIsPlayingChanged(isPlaying: Boolean) {
      clock.removeCallbacks(tick)
      if (isPlaying) clock.post(tick)
      keepTimersRunning(isPlaying)
    }
  }

  private val tick = object : Runnable {
    override fun run() {
      sendEvent("progress", progress())
      clock.postDelayed(this, PROGRESS_INTERVAL_MS)
    }
  }

  /** A call that holds the sound pauses the music without anybody's wish. */
  private fun state(player: Player): Map<String, Any> {
    val isHeld = player.playbackSuppressionReason != Player.PLAYBACK_SUPPRESSION_REASON_NONE
    val isBuffering = player.playbackState == Player.STATE_BUFFERING
    val wantsToPlay = player.playWhenReady && !isHeld
    return mapOf(
      "isPlaying" to (wantsToPlay && (isBuffering || player.playbackState == Player.STATE_READY)),
      "isBuffering" to (wantsToPlay && isBuffering),
    )
  }

  private fun progress() = player.run {
    mapOf(
      "position" to currentPosition / 1000.0,
      "duration" to if (duration == C.TIME_UNSET) 0.0 else duration / 1000.0,
      "buffered" to bufferedPosition / 1000.0,
    )
  }

  /** Behind other apps, React Native runs no timers of JavaScript unless a task is active. */
  private fun keepTimersRunning(on: Boolean) {
    val tasks = HeadlessJsTaskContext.getInstance(appContext.reactContext as? ReactContext ?: return)
    if (on && task == null) {
      task = tasks.startTask(HeadlessJsTaskConfig("MusicPlayback", Arguments.createMap(), 0, true))
    } else if (!on) {
      task?.let { tasks.finishTask(it) }
      task = null
    }
  }
}
