using System;
using System.Linq;
using Client.TimelineExtensions;
using GameEngine;

/// <summary>A timeline track that plays sound events.</summary>
public sealed class FMODTimelineTrack : ImprovedTimelineTrack, ISoundTrack
{
    public override Type ClipType => typeof(FMODTimelineClip);

    public override Playable CreateTrackMixer(TimelineGraph graph, SceneObject owner, int inputCount)
    {
        // The names are for an editor of timelines. Nothing shows them at present.
        foreach (var clip in Clips)
        {
            if (clip.Asset is FMODTimelineClip sound)
                clip.DisplayName = NameOf(sound.Template.EnumPath);
        }

        return base.CreateTrackMixer(graph, owner, inputCount);
    }

    /// <summary>Returns the last two parts of an event's full name.</summary>
    private static string NameOf(string path) => path == "" ? "???" : string.Join('.', path.Split('.').TakeLast(2));
}
