using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using WrenfoldTools.Code;
using WrenfoldTools.Content;
using WrenfoldTools.Sound;

namespace WrenfoldTools.Songs;

/// <summary>The sources of one family of timeline songs: its sheet, its score laid out on one time axis, and the stage that all families share.</summary>
internal sealed class TimelineSong
{
    private const string StageFile = "songs/timeline.stage";

    private readonly Dictionary<SongPart, double> _starts = [];

    public TimelineSong(SongSheet sheet, SoundSources sources)
    {
        Sheet = sheet;
        Score = sheet.ReadScore(sources);
        Stage = SheetEntry.Parse(StageFile, sources.ReadRequired(StageFile));
        Kids = [.. Stage.Entries("kid").Select(kid => new SongKid(kid, sheet.Root.Entries("kid").FirstOrDefault(own => own.Text == kid.Text)))];
        foreach (var part in Score.Parts)
        {
            _starts[part] = Seconds;
            Seconds += SecondsOf(part);
        }
    }

    public SongSheet Sheet { get; }

    public Song Score { get; }

    public SheetEntry Stage { get; }

    public IReadOnlyList<SongKid> Kids { get; }

    /// <summary>The length of all parts in a row.</summary>
    public double Seconds { get; }

    /// <summary>The asset folder of the family.</summary>
    public string Folder => $"Activities/Songs_New/{Sheet.Type}";

    public string ScenePath => $"{Folder}/BakedVariants/{SongDataStep.Variant}";

    /// <summary>Whether the items hide under a cloth until the score lifts it.</summary>
    public bool HasCloth => Directions("cloth").Any();

    public static Vector3 VectorOf(SheetEntry entry)
    {
        var numbers = entry.Text.Split(',').Select(entry.ParseNumber).ToArray();
        return numbers.Length == 3 ? new Vector3(numbers) : throw entry.Fault($"\"{entry.Name}\" needs three numbers");
    }

    public double StartOf(SongPart part) => _starts[part];

    public double SecondsOf(SongPart part) => Score.SecondsOf(part);

    public double EndOf(SongPart part) => StartOf(part) + SecondsOf(part);

    /// <summary>All marks with their times.</summary>
    public IEnumerable<(SongPart Part, string Name, double Time)> Markers() =>
        Score.Parts.SelectMany(part => part.Markers.Select(marker => (part, marker.Name, StartOf(part) + marker.Beat * Score.BeatSeconds)));

    /// <summary>The words of the rows "stage:NAME" of all parts, with the times at which they start and end.</summary>
    public IEnumerable<(SongPart Part, string Word, double Start, double End)> Directions(string row) =>
        from part in Score.Parts
        from token in part.StageRows.GetValueOrDefault(row) ?? []
        where !token.IsRest
        let start = StartOf(part) + token.Beat * Score.BeatSeconds
        select (part, token.Text, start, start + token.Length * Score.BeatSeconds);

    /// <summary>The part in which a kid's gesture depends on the item; null when the kid has no gestures.</summary>
    public SongPart? GesturePart(SongKid kid) => kid.Gestures.Count == 0
        ? null
        : Score.Parts.Find(part => kid.Gestures.All(part.StageRows.ContainsKey))
            ?? throw kid.Entry.Fault($"no part of the score has a row \"stage:GESTURE\" for each gesture of \"{kid.Role}\"");

    public ContentException Fault(SongPart part, string reason) => Score.Fault(reason, part);
}
