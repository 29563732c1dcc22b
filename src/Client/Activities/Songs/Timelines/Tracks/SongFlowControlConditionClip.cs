using System;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Cannot be played: a condition is a <see cref="SongFlowControlClip"/> with <c>IsConditionClip</c> set. Not used at present.</summary>
public sealed class SongFlowControlConditionClip : ClipAsset
{
    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => throw new NotImplementedException();
}
