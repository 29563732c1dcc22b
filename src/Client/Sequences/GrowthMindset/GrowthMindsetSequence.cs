/*
 * Stages a short scene in which the tutor swings in beside the avatar, speaks one voice line and
 * swings out again. TryRun is the way in from the game: it counts the activity in the stored flags
 * and creates the sequence only when CountActivity says so. The physicals and the camera's
 * animations are made and loaded first, then Run plays the scene, with SetUpCamera and SwingIn as
 * its opening steps. The effort flag decides both the glow of the background and the kind of line
 * that PickLine draws. The lines already heard are static and so carry over from one sequence to
 * the next.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Account;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Animations.Activities.GMSequence.Camera.GMCameraController;
using Client.Animations.World.Physicals.Actors.Monkey.MonkeyController;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Cinecameras;
using Client.Enums;
using Client.Physicals.Characters;
using Client.Screens.Common;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tech.General;
using Velmont.Wrenfold.API.Models.Shared;
using Sounds = Client.FMOD.Banks.GMSequence.sfx.Activities.GMSequence;

namespace Client.Sequences.GrowthMindset;

/// <summary>Every few activities the tutor swings in before a rainbow, and says a word about trying hard.</summary>
public sealed class GrowthMindsetSequence(bool effort) : SequenceScope<GrowthMindsetSequence>(keepScreenActive: true)
{
    public const float DelayForMonkeyEntranceSound = 0.25f;
    /// <summary>
    /// Run hides the tutor after this time, so it has to suit the length of the GmExit animation.
    /// </summary>
    public const float MonkeyExitTimeAnim = 1.75f;
    public const string GMEffortPrefix = "GM_Effort";
    public const string GMEffortlessPrefix = "GM_Effortless";

    private const int ActivitiesBetween = 3;
    private const float FieldOfView = 30;
    private const int CameraFlightMs = 1000;

    private static readonly CameraBlend BlendIn = new(BlendStyle.HardIn, 0.95f);
    /// <summary>
    /// An offset in the avatar's own frame, which SwingIn turns by the avatar's rotation. For an
    /// unrotated avatar at (2, 0, 3) the tutor stands at (1, 0, 3.5).
    /// </summary>
    private static readonly Vector3 MonkeyPlace = new(-1, 0, 0.5f);
    private static readonly HashSet<object> UsedLines = [];

    private CameraOffset _cameraOffset = null!;
    private MonkeyRope _rope = null!;
    private Background1 _background = null!;
    private AnimatorAsset _cameraMoves = null!;
    private Cinecamera _camera = null!;

    public Monkey Monkey { get; private set; } = null!;

    /// <summary>Counts an activity, and if the tutor is due ends when he has left.</summary>
    public static IEnumerator TryRun(bool effort)
    {
        if (CountActivity(Pellora.WorldService!.FlagStore))
            yield return new GrowthMindsetSequence(effort);
    }

    /// <summary>Shows the sequence without counting an activity.</summary>
    public static void DebugPreview() => _ = new GrowthMindsetSequence(effort: true);

    /// <returns>Whether the tutor is due: after the first activity, and then after every third or fourth.</returns>
    internal static bool CountActivity(IInGameFlagStore flags)
    {
        // A missing flag counts as 0, so the first activity finds 0 and 0 and the tutor is due.
        // The next trigger then becomes 3 or 4, and the counts 1 and 2 return false.
        var count = flags.GetValue(InGameFlags.GrowthMindset_HitCount, 0);
        var next = flags.GetValue(InGameFlags.GrowthMindset_NextTrigger, 0);
        flags.Set(InGameFlags.GrowthMindset_HitCount, count + 1);
        // A trigger that lies behind the count is moved ahead without the random extra and without
        // a visit: count 5 with trigger 0 gives trigger 8 and returns false. Only an exact match
        // brings the tutor.
        if (next <= count)
            flags.Set(InGameFlags.GrowthMindset_NextTrigger, count + ActivitiesBetween + (next == count && Rand.NextBool(0.5f) ? 1 : 0));
        return next == count;
    }

    /// <summary>No line comes again before all of its kind have been heard.</summary>
    internal static object PickLine(bool effort)
    {
        var lines = Enum.GetValues(TutorVoice.Lines).Cast<object>().Where(line => Fits(line.ToString()!)).ToList();
        // Only lines of the wanted kind are forgotten here, so using up one kind leaves the record
        // of the other as it is.
        if (lines.TrueForAll(UsedLines.Contains))
            UsedLines.ExceptWith(lines);
        var picked = Rand.RandomItem(lines.FindAll(static line => !UsedLines.Contains(line)));
        UsedLines.Add(picked);
        return picked;

        // The longer prefix begins with the shorter one, so the first test accepts both kinds and
        // the second parts them. With effort true, a name starting with GM_Effortless gives true
        // != true and is dropped; with effort false it gives true != false and is kept.
        bool Fits(string name) =>
            name.StartsWith(GMEffortPrefix, StringComparison.Ordinal) && name.StartsWith(GMEffortlessPrefix, StringComparison.Ordinal) != effort;
    }

    static GrowthMindsetSequence() => StaticState.Register(static () => UsedLines.Clear());

    protected override void CreatePhysicals()
    {
        Monkey = new Monkey(this);
        _cameraOffset = new CameraOffset(this);
        _rope = new MonkeyRope(this);
        _background = new Background1(this);
    }

    protected override IEnumerator LoadAllContent()
    {
        var controller = Client.Assets.Sequences.GrowthMindset.Physicals.Camera.GMCameraController;
        // The callback fills the field that SetUpCamera later plays on the camera, so this load
        // has to finish before Run gets there.
        yield return Asset.LoadAsync<AnimatorAsset>(controller, this, moves => _cameraMoves = moves);
        yield return base.LoadAllContent();
    }

    protected override IEnumerator Run()
    {
        CommonUI.SetVisible(CommonUI.DisplayMode.HIDDEN);
        yield return SetUpCamera();
        // The swing starts here but is awaited only further down, so that the background and both
        // sounds come in while the tutor is still moving.
        var swing = SwingIn();
        _background.Instantiate();
        // Needs the camera that SetUpCamera has just made, as does the stage below.
        _background.Init(_camera, withGlow: effort);
        var stage = SetDependant(new RainbowStage(this, _camera, [Avatar.Player, Monkey, _background]));
        FMODEvent.PlayOneShot(this, Sounds.bgshowup);
        yield return DelayForMonkeyEntranceSound;
        FMODEvent.PlayOneShot(this, Sounds.monkeyslidein);
        yield return swing;

        // The world goes only after the swing has ended, and is shown again before the background
        // is wiped out, so that the wipe uncovers it.
        stage.ShowsWorld = false;
        Avatar.Play(ActorAnimations.Default);
        Monkey.PlayAnimation(MonkeyControllerAnimations.TalkIdlePositive1, crossfadeDuration: 0.1f);
        yield return FMODEvent.PlayOneShot(this, PickLine(effort));

        Monkey.PlayAnimation(MonkeyControllerAnimations.GmExit);
        _rope.PlayRopeSwingOut();
        _background.StopEmittingParticles();
        yield return MonkeyExitTimeAnim;

        Monkey.SetActive(false);
        stage.ShowsWorld = true;
        yield return _background.WipeOut();
        stage.Delete();
        _camera.Delete(LerpMode.Smooth);
    }

    private IEnumerator SetUpCamera()
    {
        yield return Avatar.FaceActivityCamera();
        // Placed after the turn has ended, because the camera stand takes its position and
        // rotation from the avatar.
        _cameraOffset.Instantiate(Avatar.Player.Position, Avatar.Player.Rotation, Vector3.One);
        var stand = _cameraOffset.Layout.GMCameraTransform;
        _camera = new Cinecamera(this, "GM Camera", stand.Position, stand.Rotation, BlendIn, FieldOfView);
        _camera.SetParentAndReset(stand);
        yield return CameraFlightMs;
        // The activity's camera goes only after the wait for the new camera's flight. Outside an
        // activity there is none, and the step is skipped.
        ActivityManager.Instance?.Current?.MainLoop.ActivityCamera?.Delete(LerpMode.Snap);
        _camera.PlayAnimation(_cameraMoves, GMCameraControllerAnimations.GMCameraStart);
    }

    private Tech.Flow.Transient SwingIn()
    {
        var child = Avatar.Player;
        Avatar.Play(StudentAnimControllerAnimations.GmReaction);
        Monkey.Instantiate(child.Position, child.Rotation);
        // The agent is switched off before the position is set by hand, so that navigation does
        // not govern where he stands.
        Monkey.ActorController.SetAgentActive(false);
        Monkey.Position = child.Position + Vector3.Transform(MonkeyPlace, child.Rotation);
        _rope.Instantiate();
        // Hanging the rope on the tutor makes it follow him through the swing.
        _rope.SetParentAndReset(Monkey.SceneObject);
        _rope.PlayRopeSwingIn();
        return Monkey.NewAnimation(MonkeyControllerAnimations.GmSwingIn);
    }
}
