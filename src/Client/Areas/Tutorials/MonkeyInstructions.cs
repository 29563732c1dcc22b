using System.Collections;
using System.Collections.Generic;
using Client.Activities.Common.UITutorial;
using Client.Animations.World.Physicals.Actors.Monkey.MonkeyController;
using Client.Areas.Triggers;
using Client.Assets.Common;
using Client.Cinecameras;
using Client.EditorWorldData;
using Client.Enums;
using Client.Physicals;
using Client.Screens;
using Client.Screens.Common;
using Client.Screens.Fitting;
using Client.Sequences.UnitStart;
using Tech.Engine;
using Velmont.Wrenfold.API.Models.Shared;
using Spots = Client.Areas.Generated.BedroomAreaData.Global;

namespace Client.Areas.Tutorials;

/// <summary>
/// The tutor's visit to the bedroom: once in a run of the program, and again after a sign-out or a change of user. The tutor welcomes a new player and
/// greets a known one.
/// </summary>
public sealed class MonkeyInstructions(UITutorialSpots tutorial) : TutorialPhysicalMonkeySequence(tutorial)
{
    private const InGameFlags DidWelcomeFlag = InGameFlags.MonkeyInstructions_MonkeyDidWelcome;
    private const int WelcomeLine = 4;
    private const int GreetingLine = 5;

    private readonly bool _didWelcome = Flags.GetFlag(DidWelcomeFlag, false);
    private List<MonkeyScriptData> _script = [];
    private Cinecamera? _camera;

    /// <summary>Whether the last <see cref="TryAdd"/> queued the step.</summary>
    public static bool HasBeenAdded { get; private set; }

    /// <summary>Whether the next bedroom queues the step.</summary>
    public static bool IsDue { get; set; } = true;

    /// <summary>The camera with which the intro ended. It stays until the tutor has left.</summary>
    public Cinecamera? CornerViewCamera { get; set; }

    protected override RuntimeObject MonkeyInitialPosition => Spots.MonkeyInstructions_Monkey;

    private Bedroom Bedroom => (Bedroom)Tutorial.Scope;

    public static bool TryAdd(UITutorialSpots tutorial)
    {
        HasBeenAdded = IsDue;
        IsDue = false;
        if (HasBeenAdded)
            tutorial.AddSequence(new MonkeyInstructions(tutorial));
        return HasBeenAdded;
    }

    /// <summary>Makes the tutor visit the bedroom again. Call it when the user signs out or changes.</summary>
    public static void Reset() => IsDue = true;

    public List<int> GetScriptIdsRegardCurrentStageQuest() => [_didWelcome ? GreetingLine : WelcomeLine];

    public override void Cleanup()
    {
        base.Cleanup();
        // A welcome that was cut short must not leave the player unable to move.
        ReleasePlayer();
        if (ScreenManager.Owns<FittingScreen>())
            Bedroom.NextDisplayMode = CommonUI.DisplayMode.Main;
        else
            CommonUI.SetVisible(CommonUI.DisplayMode.Main, force: true);
        CornerViewCamera?.Delete(LerpMode.Snap);
        CornerViewCamera = null;
    }

    protected override IEnumerator Await()
    {
        var script = MonkeyScriptData.LoadJSON(Data.GeneralGWMonkeyScript);
        yield return script.A;
        _script = script.B;
        while (GameWorldRuntime.Player.IsMoving || YesNoPrompt.Current != null || ScreenManager.Current is not GameWorldRuntime)
            yield return null;
    }

    protected override IEnumerator Begin()
    {
        var player = GameWorldRuntime.Player;
        // The child may lie in bed, or be about to open a book that she has just tapped.
        player.Controller.CancelCurrentInteraction();
        player.Controller.StopMoving();
        var walk = player.Controller.WalkToWorldPoint(Spots.MonkeyInstructions_Player.Position);
        player.Controller.DenialOfMoving = true;
        DoorPhysical.AutomateDoorDisabled = true;
        yield return base.Begin();
        _camera = new Cinecamera(Bedroom, "Monkey Instruction Camera", Spots.MonkeyInstructions_PlayerCamera, LerpMode.Smooth);
        yield return walk;

        player.LookAt(Spots.MonkeyInstructions_Player.Rotation, tween: true);
        yield return MonkeyEnters();
        yield return UnitStartSequence.TryRun(PhysicalMonkey);
        yield return MonkeySpeaks(_script, [.. GetScriptIdsRegardCurrentStageQuest()]);
        yield return MonkeyExits();

        // The intro's camera is below this one on the stack, and must go first if the view is to blend to the room's own camera.
        CornerViewCamera?.Delete(LerpMode.Snap);
        ReleasePlayer();
        if (!_didWelcome)
            Flags.Set(DidWelcomeFlag, true);
        Bedroom.Locked = false;
    }

    protected override IEnumerator MonkeyEnters() => GoThroughDoor(MonkeyControllerAnimations.BedroomEnter);

    protected override IEnumerator MonkeyExits() => GoThroughDoor(MonkeyControllerAnimations.BedroomExit);

    private void ReleasePlayer()
    {
        _camera?.Delete(LerpMode.Smooth);
        _camera = null;
        GameWorldRuntime.PlayerOrNull?.Controller.DenialOfMoving = false;
        DoorPhysical.AutomateDoorDisabled = false;
    }

    private IEnumerator GoThroughDoor(Animation walk)
    {
        var door = Bedroom.GetDoorwayToArea(AreaNames.World)!.Door!;
        yield return door.OpenTheDoorFunc(DoorPhysical.AutomaticOpenAngle);
        PhysicalMonkey.PlayAnimation(walk, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        yield return AnimationUtility.GetAnimationLength(PhysicalMonkey.ActorController.Animator, walk.Name);
        yield return door.CloseTheDoorFunc(DoorPhysical.AutomaticOpenAngle);
    }
}
