using System.Collections.Generic;
using GameEngine;

namespace Client.Activities.Storybook2;

/// <summary>The lines of one page and their recordings.</summary>
public sealed class PageData : AuthoredAsset
{
    public List<string> Text = [];
    public List<AudioClip?> Clips = [];

    /// <summary>For each clip the line that it says.</summary>
    public List<int> ClipsIndex = [];

    /// <summary>For each clip the milliseconds of silence before it.</summary>
    public List<int> AudioClipDelays = [];
}
