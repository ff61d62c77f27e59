package com.brimora.waveform

import android.media.AudioFormat
import android.media.MediaCodec
import android.media.MediaExtractor
import android.media.MediaFormat
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.nio.ByteOrder
import kotlin.math.sqrt
import kotlinx.coroutines.CoroutineScope
import kotlinx.coroutines.Dispatchers

/** How many values of the sound share one entry: about a hundredth of a second of a voice message. */
private const val BLOCK = 256
private const val WAIT_MICROSECONDS = 10_000L
private const val MOST_WAITS = 300

/** Reads the waveform of a sound file. The reader of react-native-audio-waveform 2.1 can end the app. */
class WaveformReaderModule : Module() {
  /** Reads one file at a time, because a list of messages asks for many at once. */
  private val queue = CoroutineScope(Dispatchers.IO.limitedParallelism(1))

  override fun definition() = ModuleDefinition {
    Name("WaveformReader")

    // Whatever is thrown here rejects the promise.
    AsyncFunction("read") { path: String, samples: Int ->
      val energies = energiesOf(path)
      List(samples) { at ->
        val begin = at * energies.size / samples
        val end = maxOf((at + 1) * energies.size / samples, begin + 1)
        sqrt(energies.subList(begin, end).average())
      }
    }.runOnQueue(queue)
  }
}

/** Returns the energy of the sound over time, from 0 to 1. */
private fun energiesOf(path: String): List<Double> {
  val file = MediaExtractor()
  var decoder: MediaCodec? = null
  try {
    file.setDataSource(path)
    val track = (0 until file.trackCount).first { file.getTrackFormat(it).mime.startsWith("audio/") }
    val format = file.getTrackFormat(track)
    file.selectTrack(track)
    val codec = MediaCodec.createDecoderByType(format.mime)
    decoder = codec
    codec.configure(format, null, null, 0)
    codec.start()

    val energies = mutableListOf<Double>()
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
      if (output == MediaCodec.INFO_OUTPUT_FORMAT_CHANGED) check(codec.outputFormat.hasShorts) { "Unknown encoding" }
      waits = if (output >= 0) 0 else waits + 1
      if (output < 0) continue
      val sound = codec.getOutputBuffer(output)!!.order(ByteOrder.nativeOrder()).asShortBuffer()
      while (sound.hasRemaining()) {
        val length = minOf(BLOCK, sound.remaining())
        var sum = 0.0
        repeat(length) {
          val value = sound.get() / 32_768.0
          sum += value * value
        }
        energies.add(sum / length)
      }
      codec.releaseOutputBuffer(output, false)
      if (part.flags and MediaCodec.BUFFER_FLAG_END_OF_STREAM != 0) return energies.ifEmpty { error("No sound") }
    }
    error("The decoder does not answer")
  } finally {
    decoder?.release()
    file.release()
  }
}

private val MediaFormat.mime
  get() = getString(MediaFormat.KEY_MIME).orEmpty()

/** Decoders return values of 16 bits, except for some uncompressed files. */
private val MediaFormat.hasShorts
  get() =
    !containsKey(MediaFormat.KEY_PCM_ENCODING) ||
      getInteger(MediaFormat.KEY_PCM_ENCODING) == AudioFormat.ENCODING_PCM_16BIT
