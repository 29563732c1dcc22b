using System;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>Cannot be played: a condition is a <see cref="SongFlowControlClip"/> whose template has <c>IsConditionClip</c> set.</summary>
public sealed class SongFlowControlConditionClip : ClipAsset
{
    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => throw new NotImplementedException();
}
