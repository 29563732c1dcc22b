using System.Linq;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.API.Models.Shared;

namespace WrenfoldTools.Bench;

/// <summary>Answers the questions of the first start, and lists the tutorials that benchmarks and tests skip.</summary>
public static class FirstStart
{
    /// <summary>The tutorials of the world that would take over from whoever operates the program.</summary>
    public static readonly InGameFlags[] Tutorials =
    [
        InGameFlags.WorldTutorial_DidTapToWalk,
        InGameFlags.WorldTutorial_DidStartStorybookWithSquirrel,
        InGameFlags.BedroomTutorial_DidOpenWardrobe,
        InGameFlags.BedroomTutorial_DidExitBedroom,
        InGameFlags.MonkeyInstructions_MonkeyDidWelcome,
    ];

    /// <summary>The names of the buttons that lead on: those of the offer to sign in, of the other panels, and of their popups.</summary>
    private static readonly string[] Answers = ["NoButton", "ContinueButton", "Button"];

    /// <summary>Presses the button that leads on from the present question, if there is one.</summary>
    public static void AnswerQuestion()
    {
        // The program creates its canvas in one of its first frames.
        if (GameCanvas.Canvas == null)
            return;
        var button = GameCanvas.Canvas.SceneObject.GetBelow<UiButton>()
            .Find(static button => Answers.Contains(button.SceneObject.Name) && button.Interactable && button.SceneObject.ActiveInScene);
        button?.RunHandlers();
    }
}
