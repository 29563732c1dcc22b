using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>The authored lines of one page of a level book, and their narration.</summary>
public sealed class PageData : AuthoredAsset
{
    private const int MillisecondsBetweenClips = 200;

    /// <summary>The lines in reading order.</summary>
    public List<string> Text = [];

    public List<AudioClip?> Clips = [];

    /// <summary>The index of the line that each clip narrates.</summary>
    public List<int> ClipsIndex = [];

    /// <summary>The silence before each clip, in milliseconds.</summary>
    public List<int> AudioClipDelays = [];

    /// <summary>Gives every clip an existing line and a delay; to be called before the page is saved. Not used at present.</summary>
    public void Repair()
    {
        var lastLine = Math.Max(0, Text.Count - 1);
        ClipsIndex = [.. Clips.Select((_, clip) => Math.Clamp(ClipsIndex.ElementAtOrDefault(clip), 0, lastLine))];
        if (AudioClipDelays.Count != Clips.Count)
            AudioClipDelays = [.. Clips.Select((_, clip) => clip < AudioClipDelays.Count ? AudioClipDelays[clip] : DefaultDelay(clip))];
    }

    private static int DefaultDelay(int clip) => clip == 0 ? 0 : MillisecondsBetweenClips;
}
