package app.tavio.albumplayer

import android.content.ComponentName
import android.net.Uri
import android.os.Handler
import android.os.Looper
import androidx.annotation.OptIn
import androidx.core.content.ContextCompat
import androidx.media3.common.C
import androidx.media3.common.MediaItem
import androidx.media3.common.MediaMetadata
import androidx.media3.common.Player
import androidx.media3.common.util.UnstableApi
import androidx.media3.common.util.Util
import androidx.media3.exoplayer.ExoPlayer
import androidx.media3.session.MediaController
import androidx.media3.session.SessionToken
import com.google.common.util.concurrent.ListenableFuture
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record

class Track : Record {
  /** Whatever the script wants to get back for the active track and the queue. */
  @Field val id: String = ""
  @Field val url: String = ""
  @Field val title: String = ""
  @Field val artist: String = ""
  @Field val artwork: String = ""

  fun toMediaItem(): MediaItem {
    val metadata = MediaMetadata.Builder()
      .setTitle(title)
      .setArtist(artist)
      .setArtworkUri(Uri.parse(artwork))
      .build()
    return MediaItem.Builder().setMediaId(id).setUri(url).setMediaMetadata(metadata).build()
  }
}

/** The active track, and what the player does with it. */
private fun Player.describe() = mapOf(
  "id" to currentMediaItem?.mediaId,
  "state" to when {
    // Unlike `playWhenReady`, this is false while a phone call interrupts the music.
    isPlaying -> "playing"
    playbackState == Player.STATE_BUFFERING -> "buffering"
    playbackState == Player.STATE_ENDED -> "ended"
    playbackState == Player.STATE_IDLE -> "stopped"
    else -> "paused"
  },
)

private class NotConnectedException : CodedException("The album player is not connected")

@OptIn(UnstableApi::class)
class AlbumPlayerModule : Module() {
  private var connection: ListenableFuture<MediaController>? = null
  private val player: ExoPlayer
    get() = AlbumPlayerService.player ?: throw NotConnectedException()

  override fun definition() = ModuleDefinition {
    Name("AlbumPlayer")
    Events("press", "playback")

    AsyncFunction("connect") { promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val service = ComponentName(context, AlbumPlayerService::class.java)
      // The system keeps the service for as long as a controller is connected to it.
      val opening = connection
        ?: MediaController.Builder(context, SessionToken(context, service)).buildAsync()
      connection = opening
      opening.addListener(
        {
          try {
            opening.get()
            AlbumPlayerService.onPress = { control, position ->
              sendEvent("press", mapOf("control" to control, "position" to position))
            }
            AlbumPlayerService.onPlayback = { sendEvent("playback", it.describe()) }
            // The music may have gone on while the script was loaded anew.
            sendEvent("playback", player.describe())
            promise.resolve()
          } catch (failure: Exception) {
            connection = null
            promise.reject("ERR_ALBUM_PLAYER", "The album player did not start", failure)
          }
        },
        ContextCompat.getMainExecutor(context),
      )
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("setQueue") { tracks: List<Track>, start: Int ->
      player.setMediaItems(tracks.map { it.toMediaItem() }, start, C.TIME_UNSET)
      player.prepare()
    }.runOnQueue(Queues.MAIN)

    AsyncFunction<List<String>>("getQueue") {
      List(player.mediaItemCount) { player.getMediaItemAt(it).mediaId }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction<Map<String, Double>>("getProgress") {
      val duration = player.duration
      mapOf(
        "position" to player.currentPosition / 1000.0,
        "duration" to if (duration == C.TIME_UNSET) 0.0 else duration / 1000.0,
      )
    }.runOnQueue(Queues.MAIN)

    // After a failure or the end of the queue it also prepares the player or starts the track anew.
    AsyncFunction<Unit>("play") { Util.handlePlayButtonAction(player) }.runOnQueue(Queues.MAIN)
    AsyncFunction<Unit>("pause") { player.pause() }.runOnQueue(Queues.MAIN)
    AsyncFunction("skipTo") { index: Int -> player.seekToDefaultPosition(index) }.runOnQueue(Queues.MAIN)
    AsyncFunction<Unit>("skipToNext") { player.seekToNextMediaItem() }.runOnQueue(Queues.MAIN)
    AsyncFunction<Unit>("skipToPrevious") { player.seekToPreviousMediaItem() }.runOnQueue(Queues.MAIN)

    AsyncFunction("seekTo") { seconds: Double ->
      player.seekTo((seconds * 1000).toLong())
    }.runOnQueue(Queues.MAIN)

    AsyncFunction<Unit>("reset") { player.empty() }.runOnQueue(Queues.MAIN)

    OnDestroy {
      val closing = connection
      // This runs on a thread of its own when the script is loaded anew, and a controller is bound to the main one.
      Handler(Looper.getMainLooper()).post {
        AlbumPlayerService.onPress = null
        AlbumPlayerService.onPlayback = null
        closing?.let { MediaController.releaseFuture(it) }
      }
    }
  }
}
