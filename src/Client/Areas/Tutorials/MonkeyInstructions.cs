using System.Collections;
using Client.Account;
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
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;
using Spots = Client.Areas.Generated.BedroomAreaData.Global;

namespace Client.Areas.Tutorials;

/// <summary>Once in each run of the program the tutor looks into the bedroom: to welcome a new child, and later to say hello.</summary>
public sealed class MonkeyInstructions(UITutorialSpots tutorial) : TutorialPhysicalMonkeySequence(tutorial)
{
    private const InGameFlags DidWelcome = InGameFlags.MonkeyInstructions_MonkeyDidWelcome;
    private const int WelcomeLine = 4;
    private const int GreetingLine = 5;
    private const float DoorAngle = -90;
    private const float Crossfade = 0.2f;

    private Cinecamera? _camera;

    /// <summary>Whether the last bedroom has had the step.</summary>
    public static bool HasBeenAdded { get; private set; }

    /// <summary>The shot in which the intro has ended; it stays until the tutor has gone.</summary>
    public Cinecamera? CornerViewCamera { get; set; }

    /// <summary>Whether the tutor has yet to come in this run.</summary>
    public static bool IsDue { get; set; } = true;

    protected override RuntimeObject MonkeyInitialPosition => Spots.MonkeyInstructions_Monkey;

    private static IInGameFlagStore Flags => Pellora.WorldService!.FlagStore;

    private Bedroom Bedroom => (Bedroom)Tutorial.Scope;

    public static bool TryAdd(UITutorialSpots tutorial)
    {
        HasBeenAdded = IsDue;
        IsDue = false;
        if (HasBeenAdded)
            tutorial.AddSequence(new MonkeyInstructions(tutorial));
        return HasBeenAdded;
    }

    public override void Cleanup()
    {
        base.Cleanup();
        DoorPhysical.AutomateDoorDisabled = false;
        GameWorldRuntime.Player?.Controller.DenialOfMoving = false;
        CommonUI.SetVisible(CommonUI.DisplayMode.Main, force: true);
        CornerViewCamera?.Delete(LerpMode.Snap);
        _camera?.Delete(LerpMode.Smooth);
        CornerViewCamera = null;
    }

    static MonkeyInstructions() => StaticState.Register(ResetStatics);

    private static void ResetStatics()
    {
        IsDue = true;
        HasBeenAdded = false;
    }

    protected override IEnumerator Await()
    {
        while (GameWorldRuntime.Player.IsMoving || ScreenManager.Count > 1)
            yield return null;
    }

    protected override IEnumerator Begin()
    {
        var player = GameWorldRuntime.Player;
        player.Controller.DenialOfMoving = DoorPhysical.AutomateDoorDisabled = true;
        yield return base.Begin();
        var script = MonkeyScriptData.LoadJSON(Data.GeneralGWMonkeyScript);
        yield return script.A;
        _camera = new Cinecamera(Bedroom, "Monkey Instruction Camera", Spots.MonkeyInstructions_PlayerCamera, LerpMode.Smooth);
        yield return WalkOver(player.Controller);
        player.LookAt(Spots.MonkeyInstructions_Player.Rotation, tween: true);
        yield return PlayMonkeyTutorials(script.B, [Flags.GetFlag(DidWelcome, false) ? GreetingLine : WelcomeLine]);
        Flags.Set(DidWelcome, true);
        Bedroom.Locked = false;
    }

    protected override IEnumerator MonkeyEnters() => GoThroughDoor(MonkeyControllerAnimations.BedroomEnter);

    protected override IEnumerator MonkeyExits() => GoThroughDoor(MonkeyControllerAnimations.BedroomExit);

    /// <summary>A child who may not move cannot be sent anywhere either.</summary>
    private static Journey? WalkOver(ActorController child)
    {
        child.DenialOfMoving = false;
        var journey = child.WalkToWorldPoint(Spots.MonkeyInstructions_Player.Position);
        child.DenialOfMoving = true;
        return journey;
    }

    private IEnumerator GoThroughDoor(Animation walk)
    {
        var door = Bedroom.GetDoorwayToArea(AreaNames.World)!.Door!;
        yield return door.OpenTheDoorFunc(DoorAngle);
        PhysicalMonkey.PlayAnimation(walk, crossfadeDuration: Crossfade);
        yield return AnimationUtility.GetAnimationLength(PhysicalMonkey.ActorController.Animator, walk.Name);
        yield return door.CloseTheDoorFunc(DoorAngle);
    }
}
