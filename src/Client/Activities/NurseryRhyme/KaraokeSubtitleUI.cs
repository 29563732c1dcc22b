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

/// <summary>Shows the line that is being sung, and colours each of its words as it comes.</summary>
public sealed class KaraokeSubtitleUI : Physical
{
    private const int CentisecondsFactor = 100;

    private readonly List<AssDocument.Event> _events;
    private readonly List<List<Pair<string, int>>> _texts;

    // Each line as it looks at each of its words.
    private readonly List<List<string>> _coloured;
    private KaraokeSubtitleUILayout _layout = null!;
    private TimelineDirector? _timeline;
    private int _start;
    private int _event;
    private int _text;

    /// <param name="scope">The owner.</param>
    /// <param name="document">The subtitles, or the path of their file.</param>
    /// <param name="type">Which of the two it is.</param>
    public KaraokeSubtitleUI(Scope scope, string document, AssArgType type) : base(scope)
    {
        _events = (type == AssArgType.Content ? AssDocument.Parse(document) : AssDocument.ParseFromFile(document)).Events;
        _texts = _events.ConvertAll(AssDocument.CreateTextAndTimeList);
        _coloured = _texts.ConvertAll(static parts => parts.Select((_, last) => Coloured(parts, last)).ToList());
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

    private static int Centiseconds(double seconds) => (int)Math.Round(seconds * CentisecondsFactor, MidpointRounding.ToEven);

    /// <summary>Passes at most one word or line a frame.</summary>
    private void Update(int time)
    {
        if (time < _start)
            return;
        if (_event >= _events.Count)
        {
            Show("");
            return;
        }

        var line = _events[_event];
        var parts = _texts[_event];
        if (_start + line.End < time || _text >= parts.Count)
        {
            _text = 0;
            _event++;
        }
        else if (_start + line.Start + parts[_text].B >= time)
        {
            Show(_coloured[_event][_text]);
        }
        else
        {
            _text++;
        }
    }

    /// <summary>Without a text the ribbon is hidden too.</summary>
    private void Show(string text)
    {
        if (_layout.TextGly.Text != text)
            _layout.TextGly.Text = text;
        SetActive(text != "");
    }

    private static string Coloured(List<Pair<string, int>> parts, int last)
    {
        var text = new StringBuilder();
        for (var i = 0; i < parts.Count; i++)
            text.Append(i <= last ? $"<color=yellow>{parts[i].A}</color>" : parts[i].A);
        return text.ToString();
    }
}
