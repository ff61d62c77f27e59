package com.brimora.ringtone

import android.content.Context
import android.media.AudioAttributes
import android.media.AudioDeviceInfo
import android.media.AudioFormat
import android.media.AudioManager
import android.media.AudioTrack
import android.util.Log
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlin.math.PI
import kotlin.math.sin

private const val RATE = 8000
private const val HERTZ = 425
private const val TONE = RATE
private const val PERIOD = 4 * RATE
private const val FADE = RATE / 100.0
private const val LOUDNESS = 0.35 * Short.MAX_VALUE

/**
 * Plays the beep that a caller hears until the other side answers. Only the beep is routed here: the call SDK sets
 * the phone's audio mode, and `endCallMode` resets it.
 */
class RingtonePlayerModule : Module() {
  private var track: AudioTrack? = null
  private var isOnSpeaker = false
  private val audio get() = appContext.reactContext?.getSystemService(Context.AUDIO_SERVICE) as? AudioManager

  override fun definition() = ModuleDefinition {
    Name("RingtonePlayer")

    Function("playCallBeep") { play() }

    Function("stopCallBeep") { stop() }

    Function("setBeepSpeakerOn") { on: Boolean -> route(on) }

    Function("endCallMode") { audio?.mode = AudioManager.MODE_NORMAL }

    OnDestroy { stop() }
  }

  @Synchronized
  private fun play() {
    if (track != null) return
    try {
      val made = newTrack()
      track = made
      made.write(onePeriod(), 0, PERIOD)
      made.setLoopPoints(0, PERIOD, -1)
      route(isOnSpeaker)
      made.play()
    } catch (failure: RuntimeException) {
      // The call continues without the beep.
      Log.w("RingtonePlayer", "The beep cannot be played", failure)
      stop()
    }
  }

  @Synchronized
  private fun stop() {
    track?.release()
    track = null
  }

  /**
   * Without a preferred device, Android plays call audio through the headset or, if there is none, through the
   * earpiece.
   */
  @Synchronized
  private fun route(toSpeaker: Boolean) {
    isOnSpeaker = toSpeaker
    track?.setPreferredDevice(if (toSpeaker) speaker() else null)
  }

  private fun speaker(): AudioDeviceInfo? {
    val outputs = audio?.getDevices(AudioManager.GET_DEVICES_OUTPUTS)
    return outputs?.firstOrNull { it.type == AudioDeviceInfo.TYPE_BUILTIN_SPEAKER }
  }

  private fun newTrack(): AudioTrack {
    val attributes = AudioAttributes.Builder()
      .setUsage(AudioAttributes.USAGE_VOICE_COMMUNICATION)
      .setContentType(AudioAttributes.CONTENT_TYPE_SONIFICATION)
      .build()
    val format = AudioFormat.Builder()
      .setSampleRate(RATE)
      .setEncoding(AudioFormat.ENCODING_PCM_16BIT)
      .setChannelMask(AudioFormat.CHANNEL_OUT_MONO)
      .build()
    val bytes = PERIOD * Short.SIZE_BYTES
    return AudioTrack(attributes, format, bytes, AudioTrack.MODE_STATIC, AudioManager.AUDIO_SESSION_ID_GENERATE)
  }

  /** One second of tone, faded at both ends to avoid clicks, and three seconds of silence. */
  private fun onePeriod() = ShortArray(PERIOD) { at ->
    val fade = (minOf(at, TONE - at) / FADE).coerceIn(0.0, 1.0)
    (sin(2 * PI * HERTZ * at / RATE) * fade * LOUDNESS).toInt().toShort()
  }
}
