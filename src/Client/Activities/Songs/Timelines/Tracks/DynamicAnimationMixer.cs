/*
 * Advances the clips of one timeline track by hand and decides which of two animators is enabled:
 * the one bound to the track or the one on its parent. Initialise must supply the clips before the
 * first ProcessFrame that has an animator, which builds one data object per clip. From then on
 * ProcessFrame just records the time step, and UpdateMixer, called separately through the track,
 * spends it on the clips.
 */
using System.Collections.Generic;
using GameEngine;
using Tech.General;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Runs the clips of a dynamic animation track, and switches the kid's baked animation off while one of them plays.</summary>
public sealed class DynamicAnimationMixer : TimelineBehaviour
{
    private readonly List<DynamicAnimationClipData> _clipData = [];
    private List<TimelineClip> _clips = [];
    private bool _isInitialised;
    private float _deltaTime;
    private Animator? _boundAnimator;
    private Animator? _associatedAnimator;

    public void Initialise(List<TimelineClip> clips)
    {
        SongsLogger.Log("Mixer Initialise");
        _clips = clips;
    }

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        _deltaTime = SongPlayer.IsPaused ? 0 : info.Seconds;
        _boundAnimator ??= TimelineOutput.ComponentOf<Animator>(playerData);
        if (_boundAnimator != null && !_isInitialised)
            SetUp(playable, _boundAnimator);
    }

    public override void Removed(Playable playable)
    {
        foreach (var data in _clipData)
            data.Dispose();
        _clipData.Clear();
    }

    public void UpdateMixer()
    {
        // Without a parent animator no clip advances, and neither animator is switched.
        if (!_boundAnimator.Exists() || !_associatedAnimator.Exists())
            return;
        var isAnyPlaying = false;
        foreach (var data in _clipData)
        {
            data.Update(_deltaTime);
            isAnyPlaying |= data.IsPlaying;
        }

        // Use each time step once: ProcessFrame is not called while the timeline is paused.
        _deltaTime = 0;
        _boundAnimator.Enabled = isAnyPlaying;
        _associatedAnimator.Enabled = !isAnyPlaying;
    }

    /// <summary>The playing clip that started last, with the seconds since its start.</summary>
    public (AnimationClip? Clip, float Time) GetCurrentlyPlayingAnimationClip()
    {
        DynamicAnimationClipData? latest = null;
        foreach (var data in _clipData)
        {
            // On equal start times the earlier entry in the list stays. With clips started at 12 s
            // and 14.5 s and the song at 15 s, the second is returned with 0.5.
            if (data.CurrentlyPlayingClip != null && (latest == null || data.StartTime > latest.StartTime))
                latest = data;
        }

        return latest == null ? default : (latest.CurrentlyPlayingClip, (float)(SongPlayer.CurrentSongTime - latest.StartTime));
    }

    private void SetUp(Playable playable, Animator animator)
    {
        // Set before the work, so a missing parent animator is logged once and not in each frame.
        _isInitialised = true;
        var parent = animator.Transform.Parent;
        _associatedAnimator = parent?.Get<Animator>();
        if (_associatedAnimator == null)
        {
            SongsLogger.Log(
                $"Dynamic Track does not have a parent animator! Dynamic Animator = {animator.Name}, Parent = {parent?.Name}",
                level: SongsLogger.LoggingLevel.Error);
        }

        SongsLogger.Log("Playables Count = " + playable.InputCount);
        SongsLogger.Log("Timeline Clip Count = " + _clips.Count);
        // Input i and clip i are paired by index below, so both must have the same order and
        // length.
        Assert.True(playable.InputCount == _clips.Count, "Timeline Clip Count does not match Playable Clip Count");
        for (var i = 0; i < _clips.Count; i++)
            _clipData.Add(new DynamicAnimationClipData((DynamicAnimationData)playable.Input(i)!.Behaviour, _clips[i], animator));
    }
}
