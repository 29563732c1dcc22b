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

    /// <summary>The longest time for everybody to choose a bed, from the appearance of the pictures.</summary>
    private const int LongestChoiceMs = 7000;

    /// <summary>The time in which the child can enter a bed.</summary>
    private const int ChildChoosesMs = 4000;

    private const int BeforeVerdictMs = 300;
    private const float CloseUpLingersSeconds = 0.5f;

    private const int ShockwaveShakeFactor = 10;
    private const int ShockwaveShakeCountFactor = 2;

    private readonly GardenBed _masterGardenBed;
    private readonly PhysicalGeneric _megaPhone;
    private readonly Squirrel _squirrel;
    private readonly TeachersSign _teachersSign;
    private Service? _cameraFocusSpatialCheck;
    private Cinegroup? _cineGroup;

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

        var choices = NewBarrier();
        foreach (var state in MushroomActivityGameState.UserStates())
        {
            var choice = state.Actor is MushroomCollectorBot bot ? WaitForClassmate(bot) : WaitForChild();
            if (choice != null)
                choices.Add(choice);
        }

        yield return choices.DependsOn(NewTimer(LongestChoiceMs));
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

    /// <returns>A timer that ends early when the child enters a bed; null if it is in the right bed already.</returns>
    private Timer? WaitForChild()
    {
        var start = GardenBed.CheckGardenProximity();
        if (start == CorrectGardenBedIndex)
            return null;

        // A child that stands in a wrong bed has not chosen it: it has to step out and in again.
        var wasOutside = start == GardenBed.None;
        var time = NewTimer(ChildChoosesMs);
        time.Tick += () =>
        {
            if (GardenBed.CheckGardenProximity() == GardenBed.None)
                wasOutside = true;
            else if (wasOutside)
                time.Delete();
        };
        return time;
    }

    private void SendShockwave(GardenBed bed)
    {
        Activity.ActivityCamera!.ScreenShake(
            Cinecamera.ShakeAmount * ShockwaveShakeFactor, Cinecamera.ShakeCount * ShockwaveShakeCountFactor, vibrateDevice: true);
        CorrectBedIdentified?.Invoke(bed.Position);
        Activity.Play(Sounds.Mushroom_shockwave);
        MushroomShockwave.SpawnAt(Activity, bed.Position);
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
                _cineGroup ??= GameCamera.CreateCloseUpOfPositions([bed.Position], Settings.CollectionZoomDistance, LerpMode.Smooth);
        };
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
