using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Transitions;
using Client.Entities.ActivityLauncher;
using Client.Screens;
using Client.Screens.Common;
using Client.Sequences.RewardHat;
using EngineWidgets;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Platform = Client.TeacherPlatform.TeacherPlatform;

namespace Client.UIs.DebugMenu;

/// <summary>The base of the AI modes. Each pass calls the automatic player for whatever is on the screen.</summary>
/// <remarks>The modes differ only in what they do in the open world.</remarks>
public abstract class AutoAIMode : ScriptComponent
{
    public AutoActivityManagement activityManagement { get; internal set; } = null!;

    /// <summary>Whether an activity is in its closing sequences.</summary>
    public bool _previouslyInGM => ActivityManager.Instance?.Current is { Completed: true };

    protected static Automation auto => Automation.Instance!;

    /// <summary>Not used at present.</summary>
    protected static DebugCheats Cheats => auto.Cheats;

    protected static Screen? _currentScreen => ScreenManager.Current;

    protected AutoActivity? _currentActivity => activityManagement.CurrentActivity;

    /// <summary>Whether the current activity has a tutorial. Not used at present.</summary>
    protected bool tutorialActive => _currentActivity?.Activity?.ActivitySequence.Tutorial != null;

    public void DoAutomation()
    {
        var platform = Platform.Instance;
        if (_currentScreen == null && platform == null)
            return;

        if (RewardHatSequence.Instance != null)
            DoRewardsSequence();
        else if (_currentScreen is GameWorldRuntime && platform == null)
            WorldAutomate();
        else if (_currentScreen is ActivitySequence sequence && (platform == null || HasPlayer(sequence)))
            ActivityAutomate(ActivityManager.Instance?.Current, null);
        else if (platform == null || platform.IsLoading)
            ScreensAutomate();
        else
            AutomateTeacher();
    }

    /// <summary>Steps the player of an activity once.</summary>
    /// <param name="sequence">The running activity, if there is one.</param>
    /// <param name="answerIsCorrect">Forces a correct or a wrong answer; null leaves it to the player.</param>
    public void ActivityAutomate(ActivitySequence? sequence, bool? answerIsCorrect)
    {
        if (sequence == null || sequence.Completed)
            return;

        activityManagement.SetCurrentActivity(sequence);
        if (_currentActivity is not { } player)
            return;
        DoActivityTutorials(player);

        // The objects that a player looks at exist only while the main loop runs.
        if (sequence is not { IsRunning: true, IsMainLoopRunning: true, IsRestarting: false })
            return;
        if (answerIsCorrect != null)
            player.ChooseAnswer(answerIsCorrect);
        player.DoActivity();
    }

    /// <summary>Runs one automation pass while the player can walk freely in the world.</summary>
    protected abstract void WorldAutomate();

    private static void DoRewardsSequence()
    {
        if (YesNoPrompt.Current is { } prompt)
            ClickIfShowing(prompt.Layout?.TickButton);
        else if (RewardHatSequence.Controller is { } hats)
            RewardHatSequence.SelectedHat ??= Rand.NextBool(0.5f) ? hats.HatA : hats.HatB;
    }

    private static void ScreensAutomate()
    {
        switch (_currentScreen)
        {
            case GenericScreen<GenericPopupGame> popup:
                ClickIfShowing(popup.Physical?.Layout?.OKButton);
                break;
            case GenericScreen<ParentAuthenticationScreen> gate:
                PassParentalGate(gate.Physical?.ParentAuthenticationDisplay);
                break;
            case ConfirmationPopup.ConfirmationPopupGW confirmation:
                ClickIfShowing(confirmation.Physical?.Layout?.OKButton);
                break;
            case IntroSequence intro:
                SkipIntroSequence(intro);
                break;
            default:
                SceneObject.FindActive("Cancel")?.Get<TeacherDashboardButton>()?.Press();
                break;
        }
    }

    private static void PassParentalGate(ParentAuthorisationDisplay? question)
    {
        if (question == null)
            return;
        question.Layout.AnswerInputField.Text = question.Answer;
        ClickIfShowing(question.Layout.SaveSettingsButton);
    }

    private static void SkipIntroSequence(IntroSequence intro)
    {
        var player = GameWorldRuntime.Player;
        if (!player.IsPlayingAnimation(StudentAnimControllerAnimations.GetOutOfBed))
        {
            intro.Skip();
            return;
        }

        // The animator changes state only in the next frame, and one change of area is enough.
        if (AreaManager.InTransition)
            return;
        player.Controller.Animator.Play(ActorAnimations.Default.Name);
        AreaManager.EnterArea(WorldAreaData.Global.DoorwayToBedroom, TransitionType.None);
    }

    private static void ClickIfShowing(Component? button)
    {
        if (button is { IsLive: true })
            auto.ClickOnObject(button.SceneObject);
    }

    private void AutomateTeacher()
    {
        // This activity has no player, and the one of an earlier activity must not stay behind.
        if (_currentScreen is ActivitySequence)
            activityManagement.DestroyCurrentActivity();
        AutoTP.DoAutomation();
    }

    private bool HasPlayer(ActivitySequence sequence) => activityManagement.GetActivityType(sequence.MainLoop) != null;

    /// <summary>Accepts or declines the tutor's offers of help, with equal chance.</summary>
    private void DoActivityTutorials(AutoActivity player)
    {
        if (player.tutorial is TutorialMonkeySequence && YesNoPrompt.Current?.Layout is { CrossButton: not null } prompt)
            ClickIfShowing(Rand.NextBool(0.5f) ? prompt.CrossButton : prompt.TickButton);
    }
}
