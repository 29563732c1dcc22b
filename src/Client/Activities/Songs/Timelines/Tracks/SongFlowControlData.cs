using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>The settings of a flow-control clip. A condition clip picks its jump target when the playhead enters it.</summary>
public sealed class SongFlowControlData : TimelineBehaviour
{
    /// <summary>The name under which the log reports the clip. If <see cref="UseMarker"/> is set, it must be the raw name of a marker of the music.</summary>
    /// <remarks>"Interaction" identifies the condition clip of the part in which the child chooses.</remarks>
    public string MarkerName { get; set; } = "";

    public bool IsConditionClip { get; set; }

    /// <summary>The display names of the clips that the song may jump to. The first whose condition holds is taken.</summary>
    public string[] TargetDataNames { get; set; } = [];

    /// <summary>The audio parameter in the condition of each target; empty for a target without a condition.</summary>
    public string[] TargetDataConditionKeys { get; set; } = [];

    public float[] TargetDataConditionValues { get; set; } = [];

    /// <summary>
    /// Whether a jump requires that <see cref="MarkerName"/> is the marker that the music has passed most recently. Not used at present.
    /// </summary>
    public bool UseMarker { get; set; }

    public bool TransitionAtEndOfClip { get; set; }

    /// <summary>Whether the clip is playing and requests a jump to <see cref="TargetNameToMoveTo"/>.</summary>
    public bool MoveToTarget { get; private set; }

    public string TargetNameToMoveTo { get; private set; } = "";

    public override void OnBehaviourPlay(Playable playable, FrameInfo info)
    {
        MoveToTarget = false;
        SongsLogger.Log("SongFlowControlData => Hit Condition Clip: " + MarkerName);
        if (!IsConditionClip)
            return;
        SongsLogger.Log("SongFlowControlData => Check Condition");
        if (!SongPlayer.IsMarkerSet(MarkerName) && UseMarker)
            return;
        SongsLogger.Log("SongFlowControlData => Marker Set OK");
        for (var i = 0; i < TargetDataNames.Length; i++)
        {
            if (!ConditionHolds(TargetDataConditionKeys[i], TargetDataConditionValues[i]))
                continue;
            MoveToTarget = true;
            TargetNameToMoveTo = TargetDataNames[i];
            return;
        }
    }

    public override void OnBehaviourPause(Playable playable, FrameInfo info) => MoveToTarget = false;

    private static bool ConditionHolds(string key, float value)
    {
        if (string.IsNullOrEmpty(key))
        {
            SongsLogger.Log("SongFlowControlData => No FMOD Condition, hit target");
            return true;
        }

        SongsLogger.Log($"SongFlowControlData => Check Condition '{key}' == value {value} at time: {SongPlayer.CurrentSongTime}");
        if (!SongPlayer.IsConditionSet(key, value))
            return false;
        SongsLogger.Log("SongFlowControlData => FMOD Condition met, Hit Target");
        return true;
    }
}
