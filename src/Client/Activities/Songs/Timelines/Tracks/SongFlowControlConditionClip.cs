using System;
using GameEngine;

namespace Client.Activities.Songs.Timelines.Tracks;

/// <summary>A clip for a condition, which cannot be played. Not used at present.</summary>
/// <remarks>The conditions of songs are <see cref="SongFlowControlClip"/>s whose settings have <see cref="SongFlowControlData.IsConditionClip"/> set.</remarks>
public sealed class SongFlowControlConditionClip : ClipAsset
{
    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) => throw new NotImplementedException();
}
