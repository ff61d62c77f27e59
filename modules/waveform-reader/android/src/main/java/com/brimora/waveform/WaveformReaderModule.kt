package com.brimora.waveform

import android.media.MediaCodec
import android.media.MediaExtractor
import android.media.MediaFormat
import expo.modules.kotlin.Promise
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.nio.ByteOrder
import kotlin.concurrent.thread
import kotlin.math.abs

/** How many values of the sound are summed up in one level: about a hundredth of a second of a voice message. */
private const val BLOCK = 256
private const val WAIT_MICROSECONDS = 10_000L
private const val MOST_WAITS = 300

/** Reads the waveform of a sound file. The reader of react-native-audio-waveform 2.1 can end the app. */
class WaveformReaderModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WaveformReader")

    AsyncFunction("read") { path: String, samples: Int, promise: Promise ->
      thread {
        try {
          val levels = levelsOf(path)
          promise.resolve(
            List(samples) { at ->
              val begin = at * levels.size / samples
              levels.subList(begin, maxOf((at + 1) * levels.size / samples, begin + 1)).max()
            }
          )
        } catch (failure: Exception) {
          promise.reject("UNREADABLE", "The phone cannot decode the file", failure)
        }
      }
    }
  }
}

/** Returns how loud the file is over time, from 0 to 1. */
private fun levelsOf(path: String): List<Double> {
  val file = MediaExtractor()
  var decoder: MediaCodec? = null
  try {
    file.setDataSource(path)
    val formats = List(file.trackCount) { file.getTrackFormat(it) }
    val track = formats.indexOfFirst { it.getString(MediaFormat.KEY_MIME).orEmpty().startsWith("audio/") }
    file.selectTrack(track)
    val codec = MediaCodec.createDecoderByType(formats[track].getString(MediaFormat.KEY_MIME)!!)
    decoder = codec
    codec.configure(formats[track], null, null, 0)
    codec.start()

    val levels = mutableListOf<Double>()
    val part = MediaCodec.BufferInfo()
    var isFed = false
    // A broken decoder may never report the end.
    var waits = 0
    while (waits < MOST_WAITS) {
      val input = if (isFed) -1 else codec.dequeueInputBuffer(0)
      if (input >= 0) {
        val size = file.readSampleData(codec.getInputBuffer(input)!!, 0)
        isFed = size < 0
        if (isFed) codec.queueInputBuffer(input, 0, 0, 0, MediaCodec.BUFFER_FLAG_END_OF_STREAM)
        else codec.queueInputBuffer(input, 0, size, file.sampleTime, 0)
        file.advance()
      }
      val output = codec.dequeueOutputBuffer(part, WAIT_MICROSECONDS)
      waits = if (output >= 0) 0 else waits + 1
      if (output < 0) continue
      val sound = codec.getOutputBuffer(output)!!.order(ByteOrder.nativeOrder()).asShortBuffer()
      while (sound.hasRemaining()) {
        val block = List(minOf(BLOCK, sound.remaining())) { abs(sound.get().toInt()) }
        levels.add(block.max() / 32_768.0)
      }
      codec.releaseOutputBuffer(output, false)
      if (part.flags and MediaCodec.BUFFER_FLAG_END_OF_STREAM != 0) return levels
    }
    error("The decoder does not answer")
  } finally {
    decoder?.release()
    file.release()
  }
}
