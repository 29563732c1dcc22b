using System;
using Client.TimelineExtensions;
using GameEngine;

/// <summary>Plays sound events along a timeline.</summary>
public sealed class FMODTimelineTrack : ImprovedTimelineTrack, ISoundTrack
{
    public override Type ClipType => typeof(FMODTimelineClip);

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        foreach (var clip in Clips)
        {
            if (clip.Asset is FMODTimelineClip sound)
                clip.DisplayName = NameOf(sound.Template.EnumPath);
        }

        return base.CreateTrackMixer(graph, owner, inputCount);
    }

    /// <summary>The folder and the name of an event.</summary>
    private static string NameOf(string path) => path == "" ? "???" : string.Join('.', path.Split('.')[^Math.Min(2, path.Split('.').Length)..]);
}
