package app.tavio.albumplayer

import androidx.annotation.OptIn
import androidx.media3.common.ForwardingPlayer
import androidx.media3.common.Player
import androidx.media3.common.util.UnstableApi

/**
 * The player as the notification, the lock screen and headsets see it. Their presses change nothing
 * by themselves: the app's script hears of them and does what belongs to them.
 */
@OptIn(UnstableApi::class)
internal class MediaControls(
  player: Player,
  private val onPress: (control: String, position: Double) -> Unit,
) : ForwardingPlayer(player) {
  private fun press(control: String) = onPress(control, 0.0)

  override fun play() = press("play")
  override fun pause() = press("pause")
  override fun seekToNext() = press("next")
  override fun seekToNextMediaItem() = press("next")
  override fun seekToPrevious() = press("previous")
  override fun seekToPreviousMediaItem() = press("previous")
  override fun seekTo(positionMs: Long) = onPress("seek", positionMs / 1000.0)
}
