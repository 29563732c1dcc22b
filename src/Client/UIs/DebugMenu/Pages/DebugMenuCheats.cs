/*
 * Draws the list of cheat pages and the contents of each. DebugMenuItems shows the list through
 * DrawCheatsMenu, then asks Uses whether the open page belongs here and passes it to SwitchCase.
 * Most buttons write straight to game flags, static settings or the player's data, and coin
 * changes go through SetCoins so that the display follows. Unlocking all stickers is a coroutine,
 * because it has to wait for the assets of the words to load.
 */
using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Activities.Common.UITutorial;
using Client.Learning;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using Client.Sequences.CelebrateProgression;
using Client.Sequences.GrowthMindset;
using Client.Sequences.RewardCoinsOrItem;
using Client.Sequences.RewardSticker;
using Client.StickerBook;
using Client.TeacherPlatform;
using GameEngine;
using Tech.Flow;
using Velmont.Curriculum.Data.Documents;
using Velmont.Wrenfold.API.Models.Shared;

namespace Client.UIs.DebugMenu;

/// <summary>The debug pages with cheats for coins, play time, tutorials, rewards, outfits and stickers.</summary>
public sealed class DebugMenuCheats : DebugMenuBase
{
    private const int CoinStep = 50;
    private const int UnlockedStickerPoints = 10;
    private const string StickerLogPrefix = "#StickerCheat#[StickerCheat] ";

    /// <summary>
    /// Serves both as the order of the buttons in DrawCheatsMenu and as the membership test in
    /// Uses. A new cheat page needs an entry here as well as a case in SwitchCase, or it is neither
    /// listed nor drawn.
    /// </summary>
    private static readonly List<MenuState> CheatStates =
    [
        MenuState.PrevieweSequence, MenuState.Playtime, MenuState.Coins, MenuState.AgeGroup,
        MenuState.Tutorials, MenuState.LearningJourney, MenuState.Other,
    ];

    private static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    public static void DrawCheatsMenu()
    {
        foreach (var state in CheatStates)
            DrawMenuOption(state == MenuState.AgeGroup ? "Age Groups" : state.ToString(), state);
    }

    /// <summary>Whether a page is one of the cheat sub-pages.</summary>
    public static bool Uses(MenuState state) => CheatStates.Contains(state);

    /// <summary>Draws a cheat sub-page. That of the age groups is empty.</summary>
    public static void SwitchCase(MenuState state)
    {
        switch (state)
        {
            case MenuState.PrevieweSequence:
                DrawPreviews();
                break;
            case MenuState.Playtime:
                // The end time is worked out from the clock at the moment of the press, so
                // pressing again starts a new five seconds.
                DrawButton("set playtime to 5s", () => GameManager.EndTime = Clock.Now.AddSeconds(5));
                DrawButton("set playtime to 1hr", () => GameManager.EndTime = Clock.Now.AddHours(1));
                break;
            case MenuState.Coins:
                // The flag is read inside the callback, so every press adds to the latest value:
                // from an unset flag, two presses give 50 and then 100.
                DrawButton($"Coins += {CoinStep}", () => SetCoins(Flags.GetValue(InGameFlags.Coins, 0) + CoinStep));
                DrawButton($"Coins -= {CoinStep}", () => SetCoins(Flags.GetValue(InGameFlags.Coins, 0) - CoinStep));
                break;
            case MenuState.Tutorials:
                DrawButton($"TutorialForceSetting is {TutorialSequence.tutorialForced} (click to toggle)", TutorialSequence.ToggleForceSetting);
                break;
            case MenuState.LearningJourney:
                DebugMenuLearningJourney.Draw();
                break;
            case MenuState.Other:
                DrawOther();
                break;
        }
    }

    /// <summary>A routine that gives the child the sticker of every word whose assets can be loaded.</summary>
    public static IEnumerator UnlockAllStickers()
    {
        // Holds just the words whose loading could be started. The second pass looks words up
        // here, so one that is missing counts as having no assets.
        var assets = new Dictionary<DocumentID, Future<WordAssets>>();
        var loading = new Barrier();
        foreach (var word in CollectionManager.CurriculumWordCollection)
        {
            // A null future must not reach the barrier, so the word is passed over here and logged
            // as skipped in the second pass.
            if (TryLoadAssets(word.ID) is not { } future)
                continue;
            assets[word.ID] = future;
            loading.Add(future);
        }

        // Covers the case in which no word gave a future and the barrier has nothing to wait for.
        // It has to come after the loop that fills the barrier and before the routine waits on it.
        loading.DeleteIfEmpty();
        yield return loading;

        var points = new Dictionary<string, int>();
        foreach (var word in CollectionManager.CurriculumWordCollection)
        {
            // A word qualifies only if its future exists, has finished and carries a value. A
            // missing entry gives null, which fails the pattern in the same way as a failed load.
            var hasAssets = assets.GetValueOrDefault(word.ID) is { Available: true, Value: not null };
            EngineLog.Info(StickerLogPrefix + (hasAssets ? "Adding " : "Skipping ") + word.Name);
            if (hasAssets)
                points[word.ID.ToString()!] = UnlockedStickerPoints;
        }

        // Hands over the points of all words in one call, after the loop, so nothing is awarded
        // while assets are still loading.
        PlayerStickerTracker.GetInstance().AddProgression(points);
    }

    private static Future<WordAssets>? TryLoadAssets(DocumentID word)
    {
        // Only a missing key is turned into null. Any other exception leaves this method and ends
        // the routine before points are awarded.
        try
        {
            return CurriculumAssetMap.LoadAssets<CurriculumWordAssetMapping, WordAssets>(word, null);
        }
        catch (KeyNotFoundException)
        {
            // The caller logs the word as skipped.
            return null;
        }
    }

    private static void SetCoins(int coins)
    {
        // The flag is written before the refresh, so that the display can pick up the new amount.
        // Without a CommonUI the flag still changes.
        Flags.Set(InGameFlags.Coins, coins);
        CommonUI.Instance?.UpdateStats();
    }

    private static void DrawPreviews()
    {
        // Each preview is offered only while its own sequence is not running, which keeps a second
        // copy from being started on top of it.
        if (!CelebrateProgressionSequence.IsRunning)
            DrawButton("CelebrateProgression", CelebrateProgressionSequence.DebugPreview);
        if (!GrowthMindsetSequence.IsRunning)
            DrawButton("GrowthMindset", GrowthMindsetSequence.DebugPreview);
        if (!RewardStickerSequence.IsRunning)
            DrawButton("RewardSticker", RewardStickerSequence.DebugPreview);
        if (!RewardCoinsOrItemSequence.IsRunning)
            DrawButton("RewardCoinsAndItemSequence", RewardCoinsOrItemSequence.DebugPreview);
    }

    private static void DrawOther()
    {
        // Sets the coin count to 0 and touches nothing else.
        DrawButton("Reset All", () => SetCoins(0));
        DrawButton("Revert All Outfits Own", PlayerOutfitsOwn.ResetForDebugging);
        DrawButton("Let's set name and gender again", () => GameWorldRuntime.Player.Data.GenderDidSelect = false);
        DrawButton("Reset Mushroom Game Play Count", () => Flags.Set(InGameFlags.MushroomActivity_PlayCont, 0));
        // The _bgm field decides which button appears, so starting and stopping are never offered
        // together.
        if (DebugMenuController._bgm == null)
            DrawButton("Play BGM", () => _ = new Coroutine(DebugMenuController.PlayBGM));
        else
            DrawButton("Stop BGM", DebugMenuController.StopBGM);
        DrawButton("Unlock all stickers (Takes a while)", () => _ = new Coroutine(UnlockAllStickers));
        DrawButton("[Use with cares!] Permanently reset all sticker progressions!", () => PlayerStickerTracker.GetInstance().DEBUG_Reset());

        // The callback captures this copy, so a press sets the opposite of the value shown on the
        // label.
        var givesSticker = RewardStickerSequence.DEBUG_GiveMeSomeSticker;
        DrawButton($"Give me some sticker after activity: {givesSticker}", () => RewardStickerSequence.DEBUG_GiveMeSomeSticker = !givesSticker);
    }
}
