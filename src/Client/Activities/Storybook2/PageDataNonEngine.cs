using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>One page as the reader shows it, from an authored asset or from the web.</summary>
public sealed class PageDataNonEngine
{
    /// <summary>The lines in reading order.</summary>
    public List<string> Text { get; init; } = [];

    public List<AudioClip?> Clips { get; init; } = [];

    /// <summary>The index of the line that each clip narrates.</summary>
    public List<int> ClipsIndex { get; init; } = [];

    /// <summary>The silence before each clip, in milliseconds.</summary>
    public List<int> AudioClipDelays { get; init; } = [];

    /// <summary>The asset that the page comes from; null for a page from the web. Not used at present.</summary>
    public PageData? PageData { get; private init; }

    public static implicit operator PageDataNonEngine(PageData page) => new()
    {
        Text = page.Text,
        Clips = page.Clips,
        ClipsIndex = page.ClipsIndex,
        AudioClipDelays = page.AudioClipDelays,
        PageData = page,
    };
}
