using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Common;
using Client.Activities.MushroomCollector.Particles;
using Client.Activities.MushroomCollector.Physicals;
using Client.Cinecameras;
using Client.Enums;
using Client.Physicals;
using Client.Physicals.Characters;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Velmont.Curriculum.Data.Objects;
using Settings = Client.Activities.MushroomCollector.MushroomActivitySettings;
using Sounds = Client.FMOD.Banks.Mushroom.sfx.Activities.Mushroom;
using SquirrelMoves = Client.Animations.World.Physicals.Actors.Squirrel.SquirrelController.SquirrelControllerAnimations;

namespace Client.Activities.MushroomCollector;

/// <summary>Asks the question of a round, gives everybody time to choose a bed, and shows who was right.</summary>
public sealed partial class PresentOptions : ActivityBeat<MushroomActivity>
{
    public const int BedCount = 3;

    /// <summary>The time in which the child has to choose a bed, in seconds. It begins when she can answer, because taps are ignored before.</summary>
    public const float ChildChoosesSeconds = 4;

    /// <summary>
    /// The time after the appearance of the pictures in which taps do not count yet, in seconds. The child cannot mean a picture that she has not seen, and may
    /// still be tapping where something grew in the last round.
    /// </summary>
    private const float LookSeconds = 0.7f;

    /// <summary>The longest time to choose a bed, from the appearance of the pictures. A child who is then running to a bed may still arrive.</summary>
    private const int LongestChoiceMs = 7000;

    /// <summary>The additional time for a child who is still running to a bed.</summary>
    private const int LongestRunMs = 2500;
    private const int BeforeVerdictMs = 300;
    private const float CloseUpLingersSeconds = 0.5f;

    /// <summary>The distance from a bed's rim up to which a tap beside the bed counts as one on it while the child picks there, in metres.</summary>
    private const float BesideBedMetres = 1;

    /// <summary>The same distance while the child chooses a bed. She must still be able to walk out of a wrong one.</summary>
    private const float NarrowMissMetres = 0.4f;

    /// <summary>The distance inside the rim to which a tap beside a bed leads, in metres.</summary>
    private const float InsideRimMetres = 0.15f;

    // The close-up of a bed at the side aims at a point this many metres farther out. More on the left would put the bed under the score.
    private const float CloseUpAsideLeft = 0.25f;
    private const float CloseUpAsideRight = 0.8f;

    private const int ShockwaveShakeFactor = 10;
    private const int ShockwaveShakeCountFactor = 2;

    private readonly GardenBed _masterGardenBed;
    private readonly PhysicalGeneric _megaPhone;
    private readonly Squirrel _squirrel;
    private readonly TeachersSign _teachersSign;
    private Service? _cameraFocusSpatialCheck;
    private Cinegroup? _cineGroup;
    private bool _isPressOnChild;

    /// <summary>The game time from which a tap can mean a picture. A timer would not do, because it stops while the tutor speaks.</summary>
    private double _choiceStart;

    /// <summary>The number of right answers in a row.</summary>
    private int _playerCorrectCount;

    public PresentOptions(MushroomActivity activity, Squirrel squirrel) : base(activity)
    {
        Instance = this;
        _squirrel = squirrel;
        _masterGardenBed = new GardenBed(activity);
        _teachersSign = new TeachersSign(activity);
        _megaPhone = new PhysicalGeneric(activity, activity.ActivityVariant.Megaphone);
        MushroomShockwave.Prepare(activity);
        Effect.Initialize(activity, activity.ActivityVariant.StunnedEffect);
    }

    /// <summary>Raised with the place of the right bed, when the time to choose is over.</summary>
    public event Action<Vector3>? CorrectBedIdentified;

    /// <summary>The presenter of the current run.</summary>
    public static PresentOptions? Instance { get; set; }

    /// <summary>Whether the child stood in the right bed when that was last revealed.</summary>
    public static bool Correct { get; private set; }

    /// <summary>The index of the right bed among <see cref="GardenBed.All"/>.</summary>
    public int CorrectGardenBedIndex { get; private set; }

    public GardenBed CorrectBed => GardenBed.All[CorrectGardenBedIndex];

    public TeachersSign TeacherSign => _teachersSign;

    /// <summary>Whether the child has heard the word, and has had a moment to look at the pictures if they have appeared.</summary>
    public bool CanChildAnswer => _teachersSign.HasBeenHeard && Clock.Game >= _choiceStart;

    public SceneObject SquirrelPropBone => _squirrel.PropBone.SceneObject;

    public bool IsSpoken => _teachersSign.LearningCategory is LearningCategory.Speech or LearningCategory.SpeechStructure;

    public void SpawnBeds()
    {
        for (var i = 0; i < BedCount; i++)
            _masterGardenBed.Spawn(Activity.AreaDetail.MushroomSpots.Objects![i], Activity.AreaDetail.Signs.Objects![i]);
    }

    public void CreateProps()
    {
        _teachersSign.InstantiateObjects(_squirrel);
        _teachersSign.SetActive(false);
        _megaPhone.Instantiate();
        _megaPhone.SetParentAndReset(_squirrel.PropBone);
        _megaPhone.SetActive(false);
    }

    public void DisplayQuestion(CurriculumWord word, ActivityAssetLoader<MushroomActivityData> assetContainer)
    {
        _megaPhone.SetActive(IsSpoken);
        _teachersSign.SetActive(!IsSpoken);
        _teachersSign.PresentContent(word, assetContainer);
        if (IsSpoken)
            _squirrel.PlayAnimation(SquirrelMoves.MushroomSoundStart);
        else
            _squirrel.PlayAnimation(SquirrelMoves.MushroomSignStart, crossfadeDuration: Actor.UsualCrossfadeSeconds);
    }

    public void SetCorrectAnswerIndex(int index) => CorrectGardenBedIndex = index;

    /// <summary>A routine that ends when everybody has had time to choose a bed.</summary>
    public IEnumerator ShowAnswerSignsAndWait(List<CurriculumWord> options, ActivityAssetLoader<MushroomActivityData> assetContainer)
    {
        for (var i = 0; i < options.Count; i++)
            GardenBed.All[i].PresentSigns(options[i], assetContainer);
        _choiceStart = Clock.Game + LookSeconds;
        var controller = GameWorldRuntime.Player.Controller;
        controller.IgnoreHeldPress(isLooking: () => !IsDeleted && !CanChildAnswer);
        controller.StopMoving();

        var choices = NewBarrier();
        foreach (var state in MushroomActivityGameState.UserStates())
        {
            var choice = state.Actor is MushroomCollectorBot bot ? WaitForClassmate(bot) : WaitForChild();
            if (choice != null)
                choices.Add(choice);
        }

        controller.GroundTarget = MoveIntoNearestBed;
        var forgiving = NewTransient();
        forgiving.Deleted += _ => controller.GroundTarget = null;
        yield return choices.DependsOn(NewTimer(LongestChoiceMs));
        yield return NewCoroutine(UntilChildHasArrived).DependsOn(NewTimer(LongestRunMs));
        forgiving.Delete();
    }

    /// <summary>A routine that reveals the right bed, waits until all that grows there has been picked, and takes the question away.</summary>
    public IEnumerator RevealGardenbeds()
    {
        var bed = CorrectBed;
        Correct = GardenBed.CheckGardenProximity() == CorrectGardenBedIndex;
        _playerCorrectCount = Correct ? _playerCorrectCount + 1 : 0;
        SendShockwave(bed);
        foreach (var other in GardenBed.All.Where(other => other != bed))
            other.Reset();

        var mushrooms = NewBarrier();
        FocusCameraWhilePicking(bed, mushrooms);
        yield return bed.Reveal(Correct, canSpawnSpecialMushroom: _playerCorrectCount > 1, collected => mushrooms.Add(collected));
        yield return mushrooms;

        yield return RestoreCameraZoom(waitFirst: true);
        bed.Reset();
        _teachersSign.StopSoundRepeating();
        _squirrel.PlayAnimationOnce(IsSpoken ? SquirrelMoves.MushroomSoundEnd : SquirrelMoves.MushroomSignEnd, crossfadeDuration: Actor.UsualCrossfadeSeconds);
        yield return BeforeVerdictMs;

        _megaPhone.SetActive(false);
        _teachersSign.SetActive(false);
        Activity.Play(Correct ? Sounds.YouGotItRight : Sounds.YouGotItWrong);
    }

    public override IEnumerator Cleanup()
    {
        yield return RestoreCameraZoom(waitFirst: false);
        _teachersSign.StopSoundRepeating();
        GardenBed.All.ForEach(static bed => bed.Reset());
        yield return base.Cleanup();
    }

    /// <returns>The walk of a classmate who stands about; null for one that is on its way or has arrived.</returns>
    private static Transient? WaitForClassmate(MushroomCollectorBot bot) =>
        bot.IsMoving || GardenBed.InGardenBed(bot.Position) ? null : bot.WalkTo(GardenBed.All[bot.UserState.SelectedIndex].Position);

    /// <returns>A routine that ends when the child enters a bed or has had enough time; null if it is in the right bed already.</returns>
    private Coroutine? WaitForChild()
    {
        var start = GardenBed.CheckGardenProximity();
        return start == CorrectGardenBedIndex ? null : NewCoroutine(() => UntilChildHasChosen(isInWrongBed: start != GardenBed.None));
    }

    /// <summary>A routine that ends when the child enters a bed, or when the time is over and the child stands still.</summary>
    /// <remarks>
    /// A child who is still running when the time is over has chosen in time, and may arrive. For a child who is shown the right bed, only
    /// <see cref="LongestChoiceMs"/> ends the time, because she needs a few seconds to notice the hand and to follow it.
    /// </remarks>
    private IEnumerator UntilChildHasChosen(bool isInWrongBed)
    {
        // A child that stands in a wrong bed has not chosen it: it has to step out and in again.
        var wasOutside = !isInWrongBed;
        while (!CanChildAnswer)
            yield return null;
        var time = NewTimerf(ChildChoosesSeconds);
        while (!time.IsDeleted || GameWorldRuntime.Player.IsMoving)
        {
            if (GardenBed.CheckGardenProximity() == GardenBed.None)
                wasOutside = true;
            else if (wasOutside)
                yield break;
            yield return null;
        }
    }

    private static IEnumerator UntilChildHasArrived()
    {
        while (IsRunningToAnotherBed())
            yield return null;
    }

    private static bool IsRunningToAnotherBed()
    {
        var child = GameWorldRuntime.Player;
        var goal = GardenBed.GetGardenBedThatWeAreNextTo(child.Controller.Agent.Destination);
        return child.IsMoving && goal != GardenBed.None && goal != GardenBed.CheckGardenProximity();
    }

    private void SendShockwave(GardenBed bed)
    {
        Activity.ActivityCamera!.ScreenShake(
            Cinecamera.ShakeAmount * ShockwaveShakeFactor, Cinecamera.ShakeCount * ShockwaveShakeCountFactor, vibrateDevice: true);
        CorrectBedIdentified?.Invoke(bed.Position);
        Activity.Play(Sounds.Mushroom_shockwave);
        MushroomShockwave.SpawnAt(Activity, bed.Position, praises: Correct);
        foreach (var student in MushroomActivityGameState.Students())
        {
            if (GardenBed.GetGardenBedThatWeAreNextTo(student.Position) == CorrectGardenBedIndex)
                continue;
            var dizziness = HeadEffect.Spawn(Activity, student.Transform, Activity.ActivityVariant.StunnedEffect);
            NewCoroutine(() => IGetKnockedDown(student)).SetDependant(dizziness);
        }
    }

    /// <summary>Moves the camera close to the bed while the child picks there.</summary>
    private void FocusCameraWhilePicking(GardenBed bed, Barrier mushrooms)
    {
        _cameraFocusSpatialCheck = NewService();
        _cameraFocusSpatialCheck.Tick += () =>
        {
            var distance = Vector3.Distance(GameWorldRuntime.Player.Position, bed.Position);
            if (mushrooms.IsDeleted || distance > Settings.CollectionZoomDistanceThreshold)
                EndCloseUp();
            else
                _cineGroup ??= GameCamera.CreateCloseUpOfPositions([CloseUpTarget(bed)], Settings.CollectionZoomDistance, LerpMode.Smooth);
        };
        // A child who taps wildly would otherwise leave the bed again and again, and the camera with her.
        var controller = GameWorldRuntime.Player.Controller;
        controller.GroundTarget = tapped => MoveIntoBed(bed, tapped, BesideBedMetres);
        _cameraFocusSpatialCheck.Deleted += _ => controller.GroundTarget = null;
    }

    /// <summary>Moves a pressed place that narrowly misses a bed into the bed, unless the press began on the child's own figure while it stood.</summary>
    private Vector3 MoveIntoNearestBed(Vector3 pressed)
    {
        if (VelmontInput.GetMouseButtonDown(0))
            _isPressOnChild = !GameWorldRuntime.Player.IsMoving;
        _isPressOnChild &= GameCamera.IsBehindPlayer(pressed);
        return _isPressOnChild ? pressed : MoveIntoBed(GardenBed.All.MinBy(bed => bed.Position.Distance2D(pressed))!, pressed, NarrowMissMetres);
    }

    /// <summary>Moves a tapped place that lies just beside a bed into the bed.</summary>
    private static Vector3 MoveIntoBed(GardenBed bed, Vector3 tapped, float besideMetres)
    {
        const float Inside = Settings.PrimaryMushroomRadius - InsideRimMetres;
        var distance = tapped.Distance2D(bed.Position);
        return distance > Inside && distance < Settings.PrimaryMushroomRadius + besideMetres ? Vector3.Lerp(bed.Position, tapped, Inside / distance) : tapped;
    }

    /// <summary>A point a little outside of a bed at the side, so that the teacher's sign in the middle is not half in view.</summary>
    private Vector3 CloseUpTarget(GardenBed bed)
    {
        var right = Vector3.Normalize(GameCamera.GetMainCamera().Transform.Right.SetY(0));
        var aside = Vector3.Dot(bed.Position - Activity.AreaDetail.Centre.Position, right);
        return bed.Position + right * Math.Clamp(aside, -CloseUpAsideLeft, CloseUpAsideRight);
    }

    private IEnumerator RestoreCameraZoom(bool waitFirst)
    {
        _cameraFocusSpatialCheck?.Delete();
        if (waitFirst && _cineGroup != null)
            yield return CloseUpLingersSeconds;
        EndCloseUp();
    }

    private void EndCloseUp()
    {
        _cineGroup?.Delete(LerpMode.Smooth);
        _cineGroup = null;
    }
}
