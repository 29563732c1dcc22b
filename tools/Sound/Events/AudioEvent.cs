using System;
using System.Collections.Generic;
using System.Linq;
using System.Text.Json.Serialization;
using GameEngine;
using Tech.General;
using WrenfoldTools.Code;

namespace WrenfoldTools.Sound;

/// <summary>A sound event as <c>tables/audio.json</c> describes it.</summary>
/// <param name="Path">The path of the event without "event:/".</param>
/// <param name="KeyCount">The number of keys by which the program can play the event.</param>
/// <param name="Banks">The names of the banks that contain the event.</param>
/// <param name="Group">"effects", "music" or "voice".</param>
/// <param name="Playback">"loop", "oneShot", "steered" or "mixed"; null if unknown.</param>
/// <param name="Space">"2D", "3D" or "mixed"; null if unknown.</param>
/// <param name="Use">A short description of where the program plays the event.</param>
public sealed record AudioEvent(string Path, int KeyCount, IReadOnlyList<string> Banks, string Group, string? Playback, string? Space, string Use)
{
    private static readonly string[] AmericanBanks = ["FoundationPhonicsUS", "USENG"];

    public string Name => PathHelper.GetFileName(Path);

    public string Folder => Path[..Math.Max(0, Path.LastIndexOf('/'))];

    /// <summary>The variety of English in which the event speaks.</summary>
    [JsonIgnore]
    public string Culture => Banks.Any(AmericanBanks.Contains) ? Cultures.American : Cultures.British;

    public Guid Id => IdOf(Path);

    /// <summary>Returns the ID that the event with this path has in its banks. The letter case of the path does not matter.</summary>
    public static Guid IdOf(string path) => NameGuid.From(AudioTable.PathPrefix + path.ToLowerInvariant());
}
