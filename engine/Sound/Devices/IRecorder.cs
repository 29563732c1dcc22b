using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>Records sound into clips for <see cref="Microphone"/>.</summary>
internal interface IRecorder : IDisposable
{
    IReadOnlyList<string> Devices { get; }

    AudioClip Start(string? device, int seconds, int frequency);

    void End();

    /// <summary>Moves the recorded samples into the clip. It is called once per frame.</summary>
    void Update();
}
