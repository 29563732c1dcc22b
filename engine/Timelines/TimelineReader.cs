using System;
using System.Collections.Generic;
using System.Linq;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Reads timelines from JSON, which is also the format in which they are packed.</summary>
/// <remarks>An invalid track or clip is skipped with a warning that names the file and the line.</remarks>
internal sealed class TimelineReader
{
    private static readonly string[] TrackMembers = ["type", "name", "clips", "signals", "tracks"];
    private static readonly string[] ClipMembers = ["type", "at", "for", "name", "easeIn", "easeOut", "afterEnd"];

    private readonly SourceReader _reader;
    private readonly TemplateReferences _references;

    private TimelineReader(string path)
    {
        _reader = new SourceReader(path);
        _references = new TemplateReferences(path, static _ => null);
    }

    public static Timeline Read(string path, byte[] bytes) =>
        new(PackPath.NameOf(path), new TimelineReader(path).ReadTracks(SourceReader.Parse(bytes)));

    private List<TimelineTrack> ReadTracks(JObject source)
    {
        var tracks = new List<TimelineTrack>();
        foreach (var track in source["tracks"] as JArray ?? [])
            _reader.Try(track, () => tracks.Add(ReadTrack((JObject)track)));
        return tracks;
    }

    private TimelineTrack ReadTrack(JObject source)
    {
        if (source["tracks"] != null)
            return new GroupTrack(ReadTracks(source)) { Name = (string?)source["name"] ?? "" };
        var type = TypeNames.Find((string?)source["type"] ?? throw new FormatException("a track needs a \"type\""), typeof(TimelineTrack));
        var track = (TimelineTrack)CreateWithSettings(source, type, TrackMembers);
        track.Name = (string?)source["name"] ?? "";
        foreach (var clip in source["clips"] ?? new JArray())
            _reader.Try(clip, () => AddClip(track, (JObject)clip));
        foreach (var signal in source["signals"] ?? new JArray())
            track.AddMarker((double)signal[0]!, (string)signal[1]!);
        return track;
    }

    private void AddClip(TimelineTrack track, JObject source)
    {
        var type = (string?)source["type"] is { } name ? TypeNames.Find(name, typeof(ClipAsset)) : track.ClipType;
        var asset = type == null ? null : (ClipAsset)CreateWithSettings(source, type, ClipMembers);
        var length = (double?)source["for"] ?? asset?.Length ?? 0;
        if (!(length > 0))
            throw new FormatException("a clip needs a length: \"for\"");
        // All values are read before the clip is added, so that an invalid clip is not played.
        var easeIn = (double?)source["easeIn"] ?? 0;
        var easeOut = (double?)source["easeOut"] ?? 0;
        var afterEnd = (string?)source["afterEnd"] is { } after ? Enum.Parse<ClipAfterEnd>(after, ignoreCase: true) : ClipAfterEnd.Nothing;
        var clip = track.AddClip(asset, (double?)source["at"] ?? 0, length, (string?)source["name"] ?? "");
        clip.EaseIn = easeIn;
        clip.EaseOut = easeOut;
        clip.AfterEnd = afterEnd;
    }

    /// <summary>Creates a track or clip asset. All members that are not ignored are its settings.</summary>
    private object CreateWithSettings(JObject source, Type type, string[] ignoredMembers)
    {
        var settings = new JObject(source.Properties().Where(member => !ignoredMembers.Contains(member.Name)));
        return AuthoredValues.Read(settings, type)(_references)!;
    }
}
