using System;
using System.Collections.Generic;

namespace Client.Activities.Songs.Shows;

/// <summary>A group of a song document on the <see cref="SongsTimeline"/>, with its prepared actions.</summary>
public sealed class SongsTimelineGroupNode(float time, bool repeat, string script)
{
    /// <summary>Whether the group has been due, even if its script then stopped its actions.</summary>
    public bool Fired { get; set; }

    public float Time { get; } = time;

    public bool Repeat { get; } = repeat;

    public string Script { get; } = script;

    public List<Action> Actions { get; } = [];
}
