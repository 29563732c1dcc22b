/*
 * Gathers links to smaller debug pages and some direct actions. The links only change the menu
 * state, and DebugMenuItems draws the page behind them. The direct actions open the sticker book,
 * switch mesh combiners, cause errors on purpose or start a firework activity with a fixed set of
 * words.
 */
using System;
using System.Linq;
using Client.Activities.Firework;
using Client.Batching;
using Client.Entities.ActivityLauncher;
using Client.Screens;
using Client.StickerBook;
using Client.TeacherPlatform;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using static Client.UIs.DebugMenu.DebugMenuBase;

namespace Client.UIs.DebugMenu;

/// <summary>The debug page with miscellaneous tools, such as those for rewards, classmates, dialogues, speech and error reports.</summary>
public static class DebugMenuMiscItems
{
    /// <summary>
    /// Document IDs looked up in CollectionManager.CurriculumObjects. StartFirework expects each to
    /// be found there, so an entry must be an ID that the loaded curriculum contains.
    /// </summary>
    private static readonly string[] FireworkWordIds =
    [
        "3e102729-ed51-41b5-ac6b-63dbb07ed153",
        "a2d01d41-ef46-47b8-b5ed-c5a010417ac9",
        "ed5ff412-a78e-405a-9540-48591f28b810",
        "f554de03-7c90-443b-a4fc-080180cc533a",
    ];

    public static void DrawMiscDebugMenu()
    {
        DrawMenuOption(MenuState.Rewards);
        DrawMenuOption(MenuState.MiniReport);
        DrawButton("Open Sticker Book", () => ScreenManager.Overlay(new StickerBookScreen()));
        DrawMenuOption("Speech Recognition", MenuState.SpeechRecognitionStart);
        DrawMenuOption("Student Animations", MenuState.StudentAnimations);
        DrawMenuOption("Crowd Students", MenuState.CrowdStudents);
        DrawMenuOption("Override NPC Behaviour", MenuState.OverrideNPCBehaviour);
        DrawMenuOption("Test Dialogue", MenuState.DialogueSelect);
        DrawMenuOption("Speech", MenuState.SpeechSelect);
        DrawMenuOption(MenuState.Language);
        DrawToggle("Activate Amazon Exceptions", DebugMenuController._UseAmazonExceptions, value => DebugMenuController._UseAmazonExceptions = value);
        // Thrown inside the callback, so it happens on the press and not while the page is drawn.
        DrawButton("Throw exception", () => throw new InvalidOperationException("User pressed the button that throws exceptions"));
        DrawButton("Log error", () => EngineLog.Error("User pressed the button that logs errors"));
        DrawButton("Enable Combiners", SkinnedMeshCombiner.EnableAll);
        DrawButton("Disable Combiners", SkinnedMeshCombiner.DisableAll);
        DrawMenuOption("FMOD", MenuState.FMODTest);
        DrawButton("Start Firework with specific data", StartFirework);
        // Drawn only when a player with a controller exists. The callback keeps the controller
        // found during this draw.
        if (GameWorldRuntime.PlayerOrNull?.Controller is { } controller)
            DrawToggle("PlayerIsStatic", controller.IsStatic, value => controller.IsStatic = value);
    }

    private static void StartFirework()
    {
        const TrackedLearningCategory Category = TrackedLearningCategory.ListenUnderstandWord;
        // Select is lazy: the lookups run when the next statement spreads the elements into a
        // collection, so a failing ID surfaces there.
        var elements = FireworkWordIds.Select(id => new LearningElement(CollectionManager.CurriculumObjects.Get(id)!, Category, points: 0));
        // The category given to the activity is the one used for its elements, so the two agree.
        // StartWhenReady leaves the moment of starting to the sequence.
        new ActivitySequence(new FireworkActivityConfiguration(), new FireworkActivityData(Category, [.. elements])).StartWhenReady();
    }
}
