using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Where recorded sound comes from.</summary>
internal interface IRecorder : IDisposable
{
    IReadOnlyList<string> Devices { get; }

    bool IsRecording { get; }

    AudioClip Start(string? device, int seconds, int frequency);

    void End();

    /// <summary>Once a frame: moves what was heard into the clip.</summary>
    void Update();
}
