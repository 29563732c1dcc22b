/*
 * Draws the controls for the recogniser's last audio clip and for the text that
 * DebugMenuController keeps as current speech. The clip is read once per draw, so the buttons of
 * one draw act on the same recording; those that need a clip are left out when there is none.
 */
using Client.Activities.Common;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.FMOD;
using Tech.Speech;
using static Client.UIs.DebugMenu.DebugMenuBase;

namespace Client.UIs.DebugMenu;

/// <summary>The debug page that records speech and shows what the recogniser makes of it.</summary>
public static class DebugMenuSpeechRecognitionItems
{
    public static void DrawSpeechRecognitionDebugMenu()
    {
        var recording = Recognition.LastAudioClip;
        if (recording != null && !Recognition.Listening)
        {
            DrawButton("Play last audio", () => FMODEvent.PlayOneShotWithAudioClip(RuntimeInstance.Runtime!, recording));
            DrawButton("Play last audio - non fmod", () => SoundPlayer.PlayAt(recording, GameCamera.GetMainCamera().Transform.Position));
        }

        DrawButton("Start Listening", DebugMenuController.StartListening);
        if (recording != null)
            DrawButton("Test Last Audio", DebugMenuController.TestLastAudio);
        DrawButton("toggle audio", DebugMenuController.ToggleAudio);
        // The entry returns the text after editing, so it has to be stored again for the change to
        // survive.
        DebugMenuController.CurrentSpeechText = DrawTextEntry(DebugMenuController.CurrentSpeechText);
        DrawTextEntry(DebugMenuController._speechResultString ?? "");
        // The speech text is read when the button is pressed, and a missing result is submitted as
        // an empty list.
        if (recording != null)
            DrawButton("Upload to S3", () => VoiceSamples.Submit(recording, DebugMenuController.CurrentSpeechText, Recognition.LastResult ?? []));
    }
}
