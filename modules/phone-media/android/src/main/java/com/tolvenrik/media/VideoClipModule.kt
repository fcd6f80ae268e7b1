package com.tolvenrik.media

import android.net.Uri
import android.os.Handler
import android.os.Looper
import androidx.annotation.OptIn
import androidx.media3.common.MediaItem
import androidx.media3.common.MediaItem.ClippingConfiguration
import androidx.media3.common.util.UnstableApi
import androidx.media3.transformer.Composition
import androidx.media3.transformer.ExportException
import androidx.media3.transformer.ExportResult
import androidx.media3.transformer.ProgressHolder
import androidx.media3.transformer.Transformer
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File

private const val PROGRESS_INTERVAL_MS = 200L

/** Writes a part of a video to a new MP4 file in the cache folder, and answers with its address. One clip at a time. */
@OptIn(UnstableApi::class)
class VideoClipModule : Module() {
  private val clock = Handler(Looper.getMainLooper())
  private var running: Transformer? = null

  override fun definition() = ModuleDefinition {
    Name("VideoClip")
    Events("progress")

    AsyncFunction("clip") { source: String, startSeconds: Double, endSeconds: Double, promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val target = File.createTempFile("clip-", ".mp4", context.cacheDir)
      val part = ClippingConfiguration.Builder()
        .setStartPositionMs((startSeconds * 1000).toLong())
        .setEndPositionMs((endSeconds * 1000).toLong())
        .build()
      val listener = object : Transformer.Listener {
        override fun onCompleted(composition: Composition, exportResult: ExportResult) {
          finish()
          promise.resolve(Uri.fromFile(target).toString())
        }

        override fun onError(composition: Composition, exportResult: ExportResult, exportException: ExportException) {
          finish()
          target.delete()
          promise.reject(CodedException(exportException.errorCodeName, exportException.message, exportException))
        }
      }
      running = Transformer.Builder(context).addListener(listener).build().also {
        it.start(MediaItem.Builder().setUri(source).setClippingConfiguration(part).build(), target.path)
      }
      clock.post(tick)
    }.runOnQueue(Queues.MAIN)

    OnDestroy {
      clock.post {
        running?.cancel()
        finish()
      }
    }
  }

  private val tick = object : Runnable {
    private val holder = ProgressHolder()

    override fun run() {
      if (running?.getProgress(holder) == Transformer.PROGRESS_STATE_AVAILABLE) {
        sendEvent("progress", mapOf("fraction" to holder.progress / 100.0))
      }
      clock.postDelayed(this, PROGRESS_INTERVAL_MS)
    }
  }

  private fun finish() {
    clock.removeCallbacks(tick)
    running = null
  }
}
