using System;

namespace GameEngine;

/// <summary>Plays the audio clip of a timeline clip, and keeps it in sync with the timeline.</summary>
internal sealed class SoundClipBehaviour : TimelineBehaviour
{
    /// <summary>The greatest tolerated difference between the sound and the timeline. Smaller ones are normal, because frames vary in length.</summary>
    private const double MaxDriftSeconds = 0.25;

    private SoundPlayer? _player;

    public SoundClipAsset Asset { get; init; } = null!;

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        var target = TimelineOutput.ComponentOf<SoundPlayer>(playerData);
        if (target == null || Asset.Clip == null)
            return;
        var time = playable.Time;
        if (_player != target)
            StartOn(target, time);
        else if (target.Clip != Asset.Clip)
            return; // A later clip, which overlaps this one, has taken over the player.
        else if (target.IsPlaying && Math.Abs(target.Time - time) > MaxDriftSeconds)
            target.Time = (float)time;
        target.Volume = info.Weight;
    }

    public override void OnBehaviourPause(Playable playable, FrameInfo info) => StopPlayer();

    public override void Removed(Playable playable) => StopPlayer();

    private void StartOn(SoundPlayer player, double time)
    {
        StopPlayer();
        _player = player;
        player.Clip = Asset.Clip;
        player.Stop();
        player.Time = (float)time;
        if (time < Asset.Clip!.Length)
            player.Play();
    }

    private void StopPlayer()
    {
        // Another clip of the track may already use the player.
        if (_player != null && _player.Clip == Asset.Clip)
            _player.Stop();
        _player = null;
    }
}
