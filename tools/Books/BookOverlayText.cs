using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Storybook2;

namespace WrenfoldTools.Books;

/// <summary>Edits the speech bubbles and regions in the text of a level book, and leaves all other lines as they are.</summary>
public sealed class BookOverlayText
{
    private const string DefaultSpeaker = "narrator";

    /// <summary>The rounding error of a written position, as a share of the spread.</summary>
    private const float Tolerance = 0.0005f;

    private readonly List<Line> _lines;

    public BookOverlayText(string text) => _lines = [.. text.Split('\n').Select(static line => new Line(line))];

    /// <summary>Connects the overlays of a spread, which were built from this text, with their lines.</summary>
    /// <param name="spread">The number of the spread, from 1.</param>
    /// <exception cref="InvalidOperationException">The overlays were built from another text.</exception>
    public void Connect(int spread, SpreadData data)
    {
        var lines = LinesOf(spread);
        Connect([.. lines.Where(static line => line.Key == "bubble")], [.. data.SpeechBubbles.Select(Overlay.Of)]);
        Connect([.. lines.Where(static line => line.Key == "region")], [.. data.Interactables.Select(Overlay.Of)]);
    }

    /// <summary>Rewrites the lines of changed overlays, adds those of new ones, and removes those of deleted ones.</summary>
    /// <param name="spread">The number of the spread, from 1.</param>
    public void Update(int spread, SpreadData data)
    {
        List<Overlay> overlays = [.. data.SpeechBubbles.Select(Overlay.Of), .. data.Interactables.Select(Overlay.Of)];
        var lines = LinesOf(spread);
        _lines.RemoveAll(line => lines.Contains(line) && line.Overlay is { } old && !overlays.Exists(overlay => overlay.Record == old.Record));
        foreach (var overlay in overlays)
        {
            var line = _lines.Find(line => line.Overlay?.Record == overlay.Record);
            if (line == null)
                Add(spread, overlay);
            else if (!overlay.IsSameAs(line.Overlay!))
                line.Write(overlay);
        }
    }

    public override string ToString() => string.Join('\n', _lines.Select(static line => line.Text));

    private static void Connect(List<Line> lines, List<Overlay> overlays)
    {
        if (lines.Count != overlays.Count)
            throw new InvalidOperationException("The book has changed since the content was built");
        foreach (var (line, overlay) in lines.Zip(overlays))
            line.Overlay = overlay;
    }

    private List<Line> LinesOf(int spread)
    {
        var starts = _lines.Where(static line => line.Key == "spread").ToList();
        var first = _lines.IndexOf(starts[spread - 1]);
        var end = spread < starts.Count ? _lines.IndexOf(starts[spread]) : _lines.Count;
        return _lines[first..end];
    }

    /// <summary>Adds a line at the end of the page on which the overlay lies.</summary>
    private void Add(int spread, Overlay overlay)
    {
        var lines = LinesOf(spread);
        var pages = lines.FindAll(static line => line.Key == "page");
        var isRight = overlay.AnchorMin.X + overlay.AnchorMax.X > 1;
        var last = isRight ? lines.FindLast(static line => line.Key != "")! : lines[lines.IndexOf(pages[1]) - 1];
        var line = new Line("");
        line.Write(overlay, lines.Find(static line => line.Key == "bubble")?.Speaker ?? DefaultSpeaker);
        _lines.Insert(_lines.IndexOf(last) + 1, line);
    }

    /// <summary>The editable part of a speech bubble or region. The speaker of a bubble and the words of a region exist only in its line.</summary>
    /// <param name="Record">The object in the spread's data.</param>
    /// <param name="Direction">The corner to which a bubble extends from its tail; null for a region.</param>
    private sealed record Overlay(object Record, Vector2 AnchorMin, Vector2 AnchorMax, string Text, SpeechBubbleDirection? Direction)
    {
        private string Place => FormattableString.Invariant($"{100 * AnchorMin.X:0.#} {100 * AnchorMin.Y:0.#} {100 * AnchorMax.X:0.#} {100 * AnchorMax.Y:0.#}");

        /// <summary>Whether two overlays are equal, apart from rounding errors of their positions.</summary>
        public bool IsSameAs(Overlay other) => Text == other.Text && Direction == other.Direction
            && Vector2.Distance(AnchorMin, other.AnchorMin) < Tolerance && Vector2.Distance(AnchorMax, other.AnchorMax) < Tolerance;

        public static Overlay Of(Storybook2SpeechBubbleData data) => new(data, data.AnchorMin, data.AnchorMax, data.Text, data.Direction);

        public static Overlay Of(Storybook2InteractableData data) => new(data, data.AnchorMin, data.AnchorMax, data.Name, null);

        /// <summary>Writes the line of the overlay.</summary>
        public string Describe(string speaker, string words) =>
            Direction == null ? $"  region   {words} {Place}" : $"  bubble   {speaker} {Place} {Direction}: {words}";
    }

    private sealed class Line(string text)
    {
        public string Text { get; private set; } = text;

        public string Key => Text.Split(' ', StringSplitOptions.RemoveEmptyEntries).FirstOrDefault("");

        /// <summary>The speaker of a bubble, such as "squirrel" or "mole at Mouse".</summary>
        public string Speaker => Text.Split(':')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries) switch
        {
            [_, var voice, "at", var owner, ..] => $"{voice} at {owner}",
            var parts => parts[1],
        };

        /// <summary>The overlay that the line describes, or null.</summary>
        public Overlay? Overlay { get; set; }

        private string Words => Text[(Text.IndexOf(':') + 1)..].Trim();

        /// <summary>Replaces the line by that of an overlay.</summary>
        /// <param name="speaker">The speaker of a new bubble; null to keep that of the line.</param>
        public void Write(Overlay overlay, string? speaker = null)
        {
            // Unchanged words are kept, since they may contain both a British and an American wording.
            var words = overlay.Direction != null && Overlay?.Text == overlay.Text ? Words : overlay.Text;
            var regionWords = overlay.Direction == null && Text.Contains(':') ? ": " + Words : "";
            Text = overlay.Describe(speaker ?? Speaker, words) + regionWords;
            Overlay = overlay;
        }
    }
}
