package com.tolvenrik.media

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.media.AudioManager
import androidx.annotation.OptIn
import androidx.media3.common.audio.AudioFocusRequestCompat
import androidx.media3.common.audio.AudioManagerCompat
import androidx.media3.common.util.UnstableApi
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** What the packages for recording, short sounds and videos leave out: their manners towards the phone's other sounds. */
@OptIn(UnstableApi::class)
class PhoneSoundModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()
  private val audioManager by lazy { AudioManagerCompat.getAudioManager(context) }
  private val silence by lazy {
    AudioFocusRequestCompat.Builder(AudioManagerCompat.AUDIOFOCUS_GAIN_TRANSIENT_EXCLUSIVE)
      .setOnAudioFocusChangeListener { }
      .build()
  }
  private var isSilenceWanted = false
  /** Where the receiver is registered. */
  private var listening: Context? = null

  private val headphones = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) = sendEvent("headphonesGone")
  }

  override fun definition() = ModuleDefinition {
    Name("PhoneSound")
    Events("headphonesGone")

    Function("silenceOthers") {
      isSilenceWanted = true
      askForSilence()
    }

    Function("letOthersSound") {
      endSilence()
      isSilenceWanted = false
    }

    // A recording rests while the app is away.
    OnActivityEntersBackground { endSilence() }
    OnActivityEntersForeground { if (isSilenceWanted) askForSilence() }

    OnStartObserving {
      context.registerReceiver(headphones, IntentFilter(AudioManager.ACTION_AUDIO_BECOMING_NOISY))
      listening = context
    }
    OnStopObserving { stopListening() }
    OnDestroy {
      stopListening()
      endSilence()
    }
  }

  private fun stopListening() {
    listening?.unregisterReceiver(headphones)
    listening = null
  }

  private fun askForSilence() {
    AudioManagerCompat.requestAudioFocus(audioManager, silence)
  }

  private fun endSilence() {
    if (isSilenceWanted) AudioManagerCompat.abandonAudioFocusRequest(audioManager, silence)
  }
}
