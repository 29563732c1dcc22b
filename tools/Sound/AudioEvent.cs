using System;
using System.Collections.Generic;
using GameEngine;

namespace WrenfoldTools.Sound;

/// <summary>What the table knows about one event; its path stands without "event:/".</summary>
public sealed record AudioEvent(string Path, int Keys, IReadOnlyList<string> Banks, string Group, string? Playback, string? Space, string Use)
{
    public string Name => Path[(Path.LastIndexOf('/') + 1)..];

    public string Folder => Path[..Math.Max(0, Path.LastIndexOf('/'))];

    public Guid Id => NameGuid.From("event:/" + Path.ToLowerInvariant());
}
