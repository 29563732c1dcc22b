using System;
using System.Collections.Generic;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Text.RegularExpressions;
using Tech.General;

namespace Tech.ASS;

/// <summary>A karaoke subtitle script: its lines, each split into the parts that are highlighted in turn.</summary>
/// <remarks>
/// Reads only the dialogue lines and their plain "\k" tags. The events end at a blank line, which <see cref="Parse"/> recognises only if the script has LF
/// line ends. Text before the first tag of a line is lost.
/// </remarks>
public sealed partial class AssDocument
{
    public const string SectionEvents = "[Events]";
    public const string KeyFormat = "Format: ";
    public const string KeyDialogue = "Dialogue: ";
    public const string HeaderLayer = "Layer";
    public const string HeaderStart = "Start";
    public const string HeaderEnd = "End";
    public const string HeaderStyle = "Style";
    public const string HeaderName = "Name";
    public const string HeaderMarginL = "MarginL";
    public const string HeaderMarginR = "MarginR";
    public const string HeaderMarginV = "MarginV";
    public const string HeaderEffect = "Effect";
    public const string HeaderText = "Text";

    /// <summary>The minimum number of fields in a dialogue line.</summary>
    public const int TotalProperty = 10;

    private string[] _columns = [];

    public AssDocument(List<string> lines)
    {
        var events = lines
            .SkipWhile(static line => !line.StartsWith(SectionEvents, StringComparison.Ordinal))
            .Skip(1)
            .TakeWhile(static line => line != "");
        foreach (var line in events)
            ReadLine(line);
    }

    /// <summary>The kinds of line that the document reads.</summary>
    public enum EventFormat
    {
        Dialogue = 0,
    }

    public List<Event> Events { get; } = [];

    public static AssDocument Parse(string content) => new(content.Split('\n').ToList());

    public static AssDocument ParseFromFile(string pathToFile) => File.Exists(pathToFile)
        ? new AssDocument(File.ReadLines(pathToFile).ToList())
        : throw new InvalidCastException(pathToFile + " doesn't exist!");

    /// <summary>Converts a time such as "0:00:09.38" to centiseconds.</summary>
    public static int ParseElapsedTime(string content)
    {
        var parts = content.Split('.');
        var clock = parts[0].Split(':');
        if (parts.Length != 2 || clock.Length != 3)
            throw new InvalidCastException("Given content is format invalid! expected: 0:00:09.38");
        return ((Number(clock[0]) * 60 + Number(clock[1])) * 60 + Number(clock[2])) * 100 + Number(parts[1]);
    }

    /// <summary>Returns the parts of a line with their durations in centiseconds.</summary>
    public static List<Pair<string, int>> ParseTextParts(string content) => HighlightedPart().Matches(content)
        .Select(static match => new Pair<string, int>(match.Groups["Text"].Value, Number(match.Groups["Duration"].Value)))
        .ToList();

    /// <summary>Returns the parts of an event with the time at which each one ends, in centiseconds from the event's start.</summary>
    public static List<Pair<string, int>> CreateTextAndTimeList(Event assEvent)
    {
        var time = 0;
        var endTimes = new List<Pair<string, int>>();
        foreach (var part in assEvent.TextParts)
        {
            time += part.B;
            endTimes.Add(new Pair<string, int>(part.A, time));
        }

        return endTimes;
    }

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private static string[] Split(string line, string key) =>
        line[key.Length..].Split(',', StringSplitOptions.TrimEntries);

    private void ReadLine(string line)
    {
        if (line.StartsWith(KeyFormat, StringComparison.Ordinal))
            _columns = Split(line, KeyFormat);
        else if (line.StartsWith(KeyDialogue, StringComparison.Ordinal))
            ReadDialogue(line);
    }

    private void ReadDialogue(string line)
    {
        var fields = Split(line, KeyDialogue);
        if (fields.Length < TotalProperty)
            throw new InvalidCastException("ASS data is corrupted!");
        // Search for the first tag instead of counting columns, because the text may contain commas.
        var textStart = line.IndexOf('{');
        if (textStart < 0)
            return;
        Events.Add(new Event(
            EventFormat.Dialogue,
            Number(Field(HeaderLayer)),
            ParseElapsedTime(Field(HeaderStart)),
            ParseElapsedTime(Field(HeaderEnd)),
            Field(HeaderStyle),
            Field(HeaderName),
            Margin(HeaderMarginL),
            Margin(HeaderMarginR),
            Margin(HeaderMarginV),
            Field(HeaderEffect),
            ParseTextParts(line[textStart..])));

        string Field(string column) => fields[Array.IndexOf(_columns, column)];

        float Margin(string column) => float.Parse(Field(column), CultureInfo.InvariantCulture);
    }

    [GeneratedRegex(@"\\k(?<Duration>\d+)}(?<Text>.*?)({|$)")]
    private static partial Regex HighlightedPart();

    /// <summary>One line of the song; times are centiseconds.</summary>
    public sealed class Event(
        EventFormat format,
        int layer,
        int start,
        int end,
        string style,
        string name,
        float marginL,
        float marginR,
        float marginV,
        string effect,
        List<Pair<string, int>> textParts)
    {
        public EventFormat Format { get; set; } = format;

        public int Layer { get; set; } = layer;

        public int Start { get; set; } = start;

        public int End { get; set; } = end;

        public string Style { get; set; } = style;

        public string Name { get; set; } = name;

        public float MarginL { get; set; } = marginL;

        public float MarginR { get; set; } = marginR;

        public float MarginV { get; set; } = marginV;

        public string Effect { get; set; } = effect;

        public List<Pair<string, int>> TextParts { get; set; } = textParts;

        public override string ToString() =>
            $"Format={Format}, Layer={Layer}, Start={Start}, End={End}, Style={Style}, Name={Name}, "
            + $"MarginL={MarginL}, MarginR={MarginR}, MarginV={MarginV}, Effect={Effect}, "
            + $"Texts={string.Join(" ", TextParts.Select(static part => $"{part.A}({part.B})"))}";
    }
}
