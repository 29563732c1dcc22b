using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Client.Layouts.Activities.NurseryRhyme.UIs.KaraokeSubtitleUI;
using GameEngine;
using Tech.ASS;
using Tech.Engine;
using Tech.General;

namespace Client.Activities;

/// <summary>Shows the line that is being sung or comes next, and highlights each word when it is sung.</summary>
public sealed class KaraokeSubtitleUI : Physical
{
    private const int CentisecondsPerSecond = 100;

    private readonly List<AssDocument.Event> _events;
    private readonly List<List<Pair<string, int>>> _lineWords;

    // By line and word index: the line's text, in which all words up to that one are highlighted.
    private readonly List<List<string>> _highlightedLines;
    private KaraokeSubtitleUILayout _layout = null!;
    private TimelineDirector? _timeline;

    /// <summary>The time at which the song begins in the timeline, in centiseconds.</summary>
    private int _start;

    private int _lineIndex;
    private int _wordIndex;

    /// <param name="scope">The owner.</param>
    /// <param name="document">The subtitles, or the path of their file.</param>
    /// <param name="type">Whether the document is given by its content or by its path.</param>
    public KaraokeSubtitleUI(Scope scope, string document, AssArgType type) : base(scope)
    {
        _events = (type == AssArgType.Content ? AssDocument.Parse(document) : AssDocument.ParseFromFile(document)).Events;
        _lineWords = _events.ConvertAll(AssDocument.CreateTextAndTimeList);
        _highlightedLines = _lineWords.ConvertAll(static parts => parts.Select((_, last) => Highlight(parts, last)).ToList());
    }

    public override object PrefabKey => Assets.Activities.NurseryRhyme_.UIs.KaraokeSubtitleUI;

    public override bool CanvasObject => true;

    /// <summary>Follows a timeline. The subtitles begin with its first sound.</summary>
    public void Subscribe(TimelineDirector timeline)
    {
        _timeline = timeline;
        var song = timeline.Timeline?.Tracks.FirstOrDefault(static track => track is ISoundTrack);
        _start = song is { Clips: [var first, ..] } ? Centiseconds(first.Start) : 0;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new KaraokeSubtitleUILayout(SceneObject);
        Show("");
    }

    protected override void Step()
    {
        base.Step();
        if (State == PhysicalState.Instantiated && _timeline.Exists())
            Update(Centiseconds(_timeline.Time));
    }

    private static int Centiseconds(double seconds) => (int)Math.Round(seconds * CentisecondsPerSecond, MidpointRounding.ToEven);

    private static string Highlight(List<Pair<string, int>> parts, int last)
    {
        var text = new StringBuilder();
        for (var i = 0; i < parts.Count; i++)
            text.Append(i <= last ? $"<color=yellow>{parts[i].A}</color>" : parts[i].A);
        return text.ToString();
    }

    /// <summary>Shows the state of the subtitles at a time in centiseconds. It advances by at most one word or line in each call.</summary>
    private void Update(int time)
    {
        if (time < _start)
            return;
        if (_lineIndex >= _events.Count)
        {
            Show("");
            return;
        }

        var line = _events[_lineIndex];
        var parts = _lineWords[_lineIndex];
        if (_start + line.End < time || _wordIndex >= parts.Count)
        {
            _wordIndex = 0;
            _lineIndex++;
        }
        else if (_start + line.Start + parts[_wordIndex].B >= time)
        {
            Show(_highlightedLines[_lineIndex][_wordIndex]);
        }
        else
        {
            _wordIndex++;
        }
    }

    /// <summary>Shows a text on the ribbon, or hides the ribbon if the text is empty.</summary>
    private void Show(string text)
    {
        if (_layout.TextGly.Text != text)
            _layout.TextGly.Text = text;
        SetActive(text != "");
    }
}
