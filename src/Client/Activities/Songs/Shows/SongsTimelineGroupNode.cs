using System;
using System.Collections.Generic;

namespace Client.Activities.Songs.Shows;

/// <summary>A group of a song document as the clock holds it: with ready-made actions, and whether it has fired.</summary>
public sealed class SongsTimelineGroupNode(float time, bool repeat, string script)
{
    /// <summary>Whether the group has come due, whatever its script said.</summary>
    public bool Fired { get; set; }

    public float Time { get; } = time;

    public bool Repeat { get; } = repeat;

    public string Script { get; } = script;

    public List<Action> Actions { get; } = [];
}
