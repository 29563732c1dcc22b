using System.Numerics;
using Client.Activities;
using Client.Physicals;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace Client.UIs.DebugMenu;

/// <summary>Owns the automatic players and gives them their simulated input.</summary>
public sealed class Automation : ScriptComponent
{
    private const int LeftButton = 0;

    private LogWriter? _logWriter;

    public static Automation? Instance { get; private set; }

    /// <summary>Whether the simulated pointer is marked with a red cross.</summary>
    public static bool DrawDebugInput { get; set; } = true;

    public AutoActivityManagement activityManagement { get; private set; } = null!;

    public AutoAIManager AIManager { get; private set; } = null!;

    public DebugCheats Cheats { get; private set; } = null!;

    /// <summary>The chance that an activity player answers correctly. An <see cref="Automatable"/> uses its own setting instead.</summary>
    public float intelligence { get; set; } = 0.9f;

    public AutoAIMode? myAI => AIManager.AI;

    /// <summary>Decides whether the next answer is correct. During a tutorial step it always is.</summary>
    public bool RollForCorrectAnswer =>
        intelligence == 1 || activityManagement.CurrentActivity is { TutorialIsActive: true } || Rand.NextBool(intelligence);

    /// <summary>Returns a random distance in pixels that is usually near 0 and always less than half the screen height.</summary>
    public static float GetRandomOffset()
    {
        var fraction = Rand.NextFloat() * Rand.NextFloat() * Rand.NextFloat();
        var sign = Rand.NextBool(0.5f) ? 1 : -1;
        return fraction * sign * (Window.Height / 2);
    }

    /// <param name="worldPosition">The target.</param>
    /// <param name="ratio">The inaccuracy of the aim: 0 is exact, 1 is as careless as a small child.</param>
    public static Vector2 GetScreenPosition(Vector3 worldPosition, float ratio) =>
        GameCamera.GetMainCamera().WorldToScreen(worldPosition).AsVector2() + new Vector2(GetRandomOffset(), GetRandomOffset()) * ratio;

    public void Setup()
    {
        Instance = this;
        Cheats = SceneObject.Add<DebugCheats>();
        activityManagement = SceneObject.Add<AutoActivityManagement>();
        AIManager = SceneObject.Add<AutoAIManager>();
        AIManager.Setup(activityManagement);
    }

    /// <summary>Not used at present.</summary>
    public void CreateLogWriter() => _logWriter = SceneObject.Add<LogWriter>();

    /// <summary>Steps the current AI mode and marks the simulated pointer. Called in every GUI pass, so several times in each frame.</summary>
    public void DoAutomation()
    {
        myAI?.DoAutomation();
        if (DrawDebugInput)
            VelmontInput.DrawDebugVisuals();
    }

    /// <summary>Steps the player of the running activity once.</summary>
    /// <param name="answerIsCorrect">Forces a correct or a wrong answer; null leaves it to the player.</param>
    public void DoCurrentActivity(bool? answerIsCorrect = null) => myAI?.ActivityAutomate(ActivityManager.Instance?.Current, answerIsCorrect);

    public void ResetActivityTracking() => activityManagement.CurrentActivity?.ResetTracking();

    public void TapOnPosition(Vector3 worldPosition, float ratio) => VelmontInput.SetMouseClick(LeftButton, AimAt(worldPosition, ratio));

    public void TapOrHoldOnPosition(Vector3 worldPosition, float ratio) => VelmontInput.SetMouseClickOrHold(LeftButton, AimAt(worldPosition, ratio));

    /// <summary>Taps an interface element and raises its click at once. Unlike the tap, the click is not limited to one in each frame.</summary>
    public void ClickOnObject(SceneObject target)
    {
        _logWriter?.WriteToFile("Clicking on object: " + target.Name);
        var camera = target.Get<UiRect>()?.Canvas?.Camera ?? GameCamera.GetMainCamera();
        VelmontInput.SetMouseClick(LeftButton, camera.WorldToScreen(target.Transform.Position).AsVector2());
        UiDispatcher.Current?.Click(target);
    }

    private Vector2 AimAt(Vector3 worldPosition, float ratio)
    {
        var position = GetScreenPosition(worldPosition, ratio);
        _logWriter?.WriteToFile("Tap On Position: " + position);
        return position;
    }
}
