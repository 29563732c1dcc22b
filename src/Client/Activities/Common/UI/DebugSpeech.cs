using System;
using System.Collections.Generic;
using System.Linq;
using Client.UIs;
using GameEngine;
using Tech.Speech;
using Velmont.Wrenfold.Shared.Build;

namespace Client.Activities.Common.UI;

/// <summary>Turns the debug menu's speech text into recognition results, which debug builds use in place of the child's speech.</summary>
internal static class DebugSpeech
{
    /// <summary>True in a debug build that has no microphone or has the menu's speech override on.</summary>
    public static bool IsInUse =>
        WrenfoldApp.BuildManifest.Configuration == BuildConfiguration.Debug && (DebugMenuController.UseDebugSpeechText || !Microphone.Devices.Any());

    public static List<RecognitionResult> Results() =>
        [.. DebugMenuController.CurrentSpeechText.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(word => new RecognitionResult(word))];
}
