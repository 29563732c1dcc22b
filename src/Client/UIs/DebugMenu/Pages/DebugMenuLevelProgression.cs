/*
 * Shows the current level and lets a tester change level, set its progress or finish the whole
 * game. DrawMenu picks one of three views from two static flags, and the views switch by setting
 * those flags, not the shared _state. Level changes go through GoTo, which also refreshes the
 * activity launchers, and progress changes go through SetProgress, which supplies the learning
 * elements. The end-of-game coin buttons update both the running sequence and the stored flag.
 */
using Client.Account;
using Client.Areas;
using Client.Sequences.EndGameReward;
using GameWorld.Core;
using GameWorld.Learning.Core;
using GameWorld.Progression.Core;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.UIs.DebugMenu;

/// <summary>The debug page that moves the child through the progression levels.</summary>
public sealed class DebugMenuLevelProgression : DebugMenuBase
{
    private const int CancelColumn = 2;

    /// <summary>
    /// Tested before _showProgressSet, so the level list wins if both are set. Going to a level
    /// leaves it set, so the list stays open until Cancel.
    /// </summary>
    private static bool _showAllLevelButtons;
    private static bool _showProgressSet;
    /// <summary>
    /// The slider position in whole percent. Cancel keeps it, while ApplyProgress replaces it with
    /// the progress reached.
    /// </summary>
    private static int _progress100;

    private static ProgressionSystem Progression => GameWorldProgression.GetInstance().Progression;

    private static AdaptiveLearning Learning => AdaptiveLearning.GetInstance();

    private static int CurrentLevelIndex => Progression.Levels.IndexOf(Progression.CurrentLevel);

    /// <summary>
    /// GetProgress returns a fraction, so 0.25 is shown as 25.
    /// </summary>
    private static float CurrentPercentage => Progression.CurrentLevel.GetProgress(Learning.ElementIsMastered) * 100;

    public static void DrawMenu()
    {
        DrawTextEntry($"Current Level: {Progression.CurrentLevel.Name}, Progress: {CurrentPercentage:0.00}%");
        if (_showAllLevelButtons)
            DrawAllLevelsMenu();
        else if (_showProgressSet)
            DrawProgressSetPage();
        else
            DrawMainPage();
    }

    public static void DrawGotoNextLevelButton()
    {
        // Hidden on the last level: with 10 levels the last index is 9, and 9 < 9 is false. The
        // same check keeps the index in the callback within the list.
        if (CurrentLevelIndex < Progression.Levels.Count - 1)
            DrawButton("Goto Next Level", () => GoTo(Progression.Levels[CurrentLevelIndex + 1]));
    }

    public static void DrawGotoPrevLevelButton()
    {
        if (CurrentLevelIndex > 0)
            DrawButton("Goto Prev Level", () => GoTo(Progression.Levels[CurrentLevelIndex - 1]));
    }

    public static void DrawAllLevelsMenu()
    {
        foreach (var level in Progression.Levels)
            DrawButton($"Goto Level {level.Name}", () => GoTo(level));
        DrawFooterButton(CancelColumn, "Cancel", () => _showAllLevelButtons = false);
    }

    public static void DrawProgressSetPage()
    {
        DrawSlider($"{_progress100}%", 0, 100, ref _progress100);
        DrawButton("Apply \n[No precision guarantee]", ApplyProgress);
        DrawFooterButton(CancelColumn, "Cancel", () => _showProgressSet = false);
    }

    public static void CompleteAllLevels()
    {
        // Goes through the levels in list order and unlocks each one before filling and completing
        // it.
        foreach (var level in Progression.Levels)
        {
            if (!level.IsUnlocked)
                level.Unlock();
            SetProgress(level, 1);
            level.Complete();
        }

        _progress100 = 100;
        // Called once every level is complete, so that the system moves on from its current level.
        Progression.Next(Learning);
    }

    /// <summary>Stops the shower of coins at the end of the game permanently.</summary>
    public static void MaxEndGameCoinsCollected()
    {
        // The manager and the saved flag are set separately, so both lines are needed to cover the
        // present sequence and the stored count.
        EndGameRewardSequenceManager.SetCoinsToMax();
        Pellora.WorldService!.FlagStore.Set(InGameFlags.EndGameCoins, int.MaxValue);
    }

    public static void ResetEndGameCoinsCollected()
    {
        EndGameRewardSequenceManager.ResetCoinsCollected();
        Pellora.WorldService!.FlagStore.Set(InGameFlags.EndGameCoins, 0);
        // A sequence already under way has to restart to follow the cleared count; otherwise there
        // is nothing to reset.
        if (EndGameRewardSequenceManager.IsRunning)
            EndGameRewardSequenceManager.ResetSequence();
    }

    private static void DrawMainPage()
    {
        DrawGotoNextLevelButton();
        DrawGotoPrevLevelButton();
        DrawButton("Goto Specific Level", () => _showAllLevelButtons = true);
        DrawButton("Set Progress %", () => _showProgressSet = true);
        DrawButton("Complete All Levels", CompleteAllLevels);
        DrawButton("Stop End Game Coins", MaxEndGameCoinsCollected);
        DrawButton("Reset End Game Coins", ResetEndGameCoinsCollected);
    }

    private static void GoTo(ProgressionLevel level)
    {
        Progression.SetToLevel(level.ID);
        // The launchers belong to the loaded area and need a refresh to match the new level.
        // Without an area only the level changes.
        AreaManager.Instance?.Current?.ActivityLauncherManager.Refresh();
    }

    private static void ApplyProgress()
    {
        // Dividing by 100f keeps the fraction: 45 gives 0.45, where integer division would give 0.
        SetProgress(Progression.CurrentLevel, _progress100 / 100f);
        // Reads back what was really reached, which can differ from the request, and drops the
        // decimals: 47.8 becomes 47.
        _progress100 = (int)CurrentPercentage;
        _showProgressSet = false;
    }

    private static void SetProgress(ProgressionLevel level, float fraction) =>
        level.SetProgress(fraction, Learning.GetLearningElements, Learning.ElementIsMastered);
}
