/*
 * Clicks the Play button of the song board once while the SongAuto cheat is on, looking for it at
 * intervals of SecondsBetweenLooks and then idling until ResetTracking.
 */
using System.Numerics;
using GameEngine;
using Tech.Engine;

namespace Client.UIs.DebugMenu;

/// <summary>Plays the songs: presses Play on the board on which the child chooses what to sing about.</summary>
public sealed class AutoSong : AutoActivity
{
    private const float SecondsBetweenLooks = 5;

    private readonly FrameCountdown _countDown = new(SecondsBetweenLooks);
    private bool _didPressPlay;

    public override void DoActivity()
    {
        if (cheats[DebugCheat.SongAuto])
            CheckActivityStatus();
    }

    public override void ChooseAnswer(bool? answerIsCorrect = null)
    {
    }

    public override void ResetTracking()
    {
        _countDown.Seconds = SecondsBetweenLooks;
        _didPressPlay = false;
    }

    public override void CheckActivityStatus()
    {
        // Step comes last, so the countdown advances only while no tutorial is active and Play is
        // still unpressed.
        if (_didPressPlay || TutorialIsActive || _countDown.Step() >= 0)
            return;
        // Adding keeps the overshoot: from -0.1 the next wait is 4.9 seconds. A look that finds no
        // visible button also waits this long.
        _countDown.Seconds += SecondsBetweenLooks;
        if (SceneObject.FindActive("SongSelectionUI(Clone)") == null || SceneObject.FindActive("Play") is not { } play || !IsOnScreen(play))
            return;
        ClickOnObject(play);
        _didPressPlay = true;
    }

    private static bool IsOnScreen(SceneObject element) =>
        GameCanvas.CanvasCamera.PixelArea.Contains(GameCanvas.CanvasCamera.WorldToScreen(element.Transform.Position).AsVector2());
}
