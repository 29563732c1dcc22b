using System.Numerics;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Learning;
using GameEngine;

namespace Client.UIs.DebugMenu;

/// <summary>The base of the players that play one kind of activity in place of the child.</summary>
/// <remarks>A player is stepped several times in each frame, and only while the activity's main loop runs.</remarks>
public abstract class AutoActivity : ScriptComponent
{
    /// <summary>The main loop that is being played.</summary>
    public ActivityMainLoop? Activity { get; private set; }

    /// <summary>Not used at present.</summary>
    public EngineActivityType type { get; private set; }

    /// <summary>The current step of the activity's tutorial, if there is one.</summary>
    public TutorialSequence? tutorial => Activity?.ActivitySequence.Tutorial?.SequenceCurrent;

    public bool TutorialIsActive => tutorial is { State: TutorialSequence.ProgressionState.Running };

    protected static DebugCheats cheats => Auto.Cheats;

    protected static bool RollForCorrectAnswer => Auto.RollForCorrectAnswer;

    protected static Automation Auto => Automation.Instance!;

    public void Setup(ActivityMainLoop mainLoop)
    {
        if (mainLoop != Activity)
        {
            Activity = mainLoop;
            ResetTracking();
        }

        type = mainLoop.ActivitySequence.Type;
    }

    /// <summary>Performs the next step, as the child would.</summary>
    public abstract void DoActivity();

    /// <param name="answerIsCorrect">Forces a correct or a wrong answer; null rolls for it.</param>
    public abstract void ChooseAnswer(bool? answerIsCorrect = null);

    /// <summary>Discards the player's notes that may be outdated, such as the answer that it was about to give.</summary>
    public abstract void ResetTracking();

    /// <summary>Updates the player's state from that of the activity.</summary>
    public abstract void CheckActivityStatus();

    protected static void ClickOnObject(SceneObject target) => Auto.ClickOnObject(target);

    protected static void TapOnPosition(Vector3 worldPosition, float ratio) => Auto.TapOnPosition(worldPosition, ratio);

    protected static void TapOrHoldOnPosition(Vector3 worldPosition, float ratio) => Auto.TapOrHoldOnPosition(worldPosition, ratio);

    /// <summary>Not used at present.</summary>
    protected static Vector2 GetScreenPosition(Vector3 worldPosition, float ratio) => Automation.GetScreenPosition(worldPosition, ratio);
}
