using System.Collections;
using System.Collections.Generic;
using Client.Animations;
using Client.FMOD;
using Client.Physicals;
using Client.Screens;
using Client.TimelineExtensions;
using GameEngine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;

/// <summary>Plays a sound event in a clip, and keeps it in sync with the timeline.</summary>
public sealed class FMODTimelineBehaviour : ImprovedTimelineBehaviour
{
    /// <summary>The full name of the sound event's key.</summary>
    public string EnumPath = "";

    /// <summary>The parameters of the sound, in the text form of <see cref="FMODEventDict.Parameter"/>.</summary>
    public List<string> Parameters = [];

    private FMODEvent? _currentEvent;
    private bool _isInside;

    /// <summary>The key that <see cref="EnumPath"/> names, or null.</summary>
    public object? EventKey =>
        AssemblyUtil.EnumParseOrNull(typeof(FMODSoundBanks), EnumPath) is { } key && FMODSoundBanks.FMODEvents.ContainsKey(key) ? key : null;

    private bool IsEventValid => _currentEvent is { IsDeleted: false };

    public static int ToMilliseconds(double seconds) => (int)(seconds * 1000);

    /// <summary>Not used at present.</summary>
    public static double ToSeconds(int milliseconds) => milliseconds / 1000.0;

    public FMODEvent CreateFmodEvent(object key) => new(key, RuntimeInstance.Runtime, fadeOutOnStop: true, setParamFunc: SetFMODParameters);

    public void SetFMODParameters(FMODEvent sound) =>
        AnimationFMODEventParameterSetter.SetParameter(sound, Parameters.ConvertAll(static text => new FMODEventDict.Parameter(text)));

    public override void OnBehaviourPlay(Playable playable, FrameInfo info)
    {
        base.OnBehaviourPlay(playable, info);
        _isInside = true;
        // A clip that was only paused is still subscribed.
        TimelineSkipBehaviour.PostScrub -= PostScrub;
        TimelineSkipBehaviour.PostScrub += PostScrub;
        if (IsEventValid && _currentEvent!.IsPaused && _currentEvent.IsPlaying)
        {
            // After a jump, the timeline is no longer where the sound was paused.
            if (!info.Resumed)
                _currentEvent.TimelinePositionInMilliSeconds = ToMilliseconds(GetCurrentRunTime(playable));
            _currentEvent.Pause(false);
        }
        else if (EventKey is { } key)
        {
            _ = new Coroutine(() => Play(playable, key));
        }
    }

    public override void OnBehaviourPause(Playable playable, FrameInfo info)
    {
        _isInside = false;
        if (IsEventValid && _currentEvent!.IsPlaying)
            _currentEvent.Pause(true);
    }

    public override void OnBehaviourEnd(Playable playable, FrameInfo info) => TimelineSkipBehaviour.PostScrub -= PostScrub;

    public override void Removed(Playable playable)
    {
        // A timeline that is stopped within the clip never reaches the clip's end.
        TimelineSkipBehaviour.PostScrub -= PostScrub;
        if (IsEventValid)
            _currentEvent!.Delete();
    }

    private IEnumerator Play(Playable playable, object key)
    {
        if (IsEventValid)
        {
            _currentEvent!.StopEvent(fadeOut: false);
        }
        else
        {
            _currentEvent = CreateFmodEvent(key);
            yield return _currentEvent.Loading;
        }

        // The timeline may have left the clip, or been destroyed, while the sound was loading.
        if (!playable.IsValid || !_isInside || !IsEventValid)
            yield break;
        _currentEvent.Pause(false);
        _currentEvent.TimelinePositionInMilliSeconds = ToMilliseconds(GetCurrentRunTime(playable));
        _currentEvent.Play(force: true);
    }

    private void PostScrub(double time)
    {
        if (!IsEventValid || !IsOwnJump)
            return;
        if (time < Clip!.Start || time > Clip.End)
            _currentEvent!.StopEvent(fadeOut: false);
        else
            _currentEvent!.TimelinePositionInMilliSeconds = ToMilliseconds(time - Clip.Start);
    }
}
