using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Common;
using Client.Activities.MushroomCollector.Mushrooms;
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
public sealed class PresentOptions : ActivityBeat<MushroomActivity>
{
    public const int BedCount = 3;

    private const int LongestChoiceMs = 7000;
    private const int ChildChoosesMs = 4000;
    private const int CloseUpLingersMs = 500;
    private const int BeforeVerdictMs = 300;
    private const float Crossfade = 0.2f;

    private readonly Squirrel _squirrel;
    private readonly TeachersSign _teachersSign;
    private readonly PhysicalGeneric _megaPhone;
    private Service? _cameraFocusSpatialCheck;
    private Cinegroup? _cineGroup;
    private int _playerCorrectCount;

    public PresentOptions(MushroomActivity activity, Squirrel squirrel) : base(activity)
    {
        _squirrel = squirrel;
        _teachersSign = new TeachersSign(activity);
        _megaPhone = new PhysicalGeneric(activity, activity.ActivityVariant.Megaphone);
        GardenBed.Prepare(activity);
    }

    /// <summary>Raised with the place of the right bed, when the time to choose is over.</summary>
    public event Action<Vector3>? CorrectBedIdentified;

    public int CorrectGardenBedIndex { get; private set; }

    public GardenBed CorrectBed => GardenBed.All[CorrectGardenBedIndex];

    /// <summary>Whether the child stood in the right bed when that was last revealed.</summary>
    public bool Correct { get; private set; }

    public bool IsSpoken => Activity.ActivityData.IsSpoken;

    public SceneObject SquirrelPropBone => _squirrel.PropBone.SceneObject;

    public void SpawnBeds()
    {
        for (var i = 0; i < BedCount; i++)
            GardenBed.Spawn(Activity, Activity.AreaDetail.MushroomSpots.Objects![i], Activity.AreaDetail.Signs.Objects![i]);
    }

    public void CreateProps()
    {
        foreach (var prop in new Physical[] { _teachersSign, _megaPhone })
        {
            prop.Instantiate();
            prop.SetActive(false);
            // It goes with her hand but doesn't turn with it: a word has to stay upright.
            prop.SetParentAndReset(_squirrel.Transform);
            prop.NewService().Tick += () => prop.Position = _squirrel.PropBone.Position;
        }
    }

    public void DisplayQuestion(CurriculumWord word, int correctGardenBedIndex)
    {
        CorrectGardenBedIndex = correctGardenBedIndex;
        _megaPhone.SetActive(IsSpoken);
        _teachersSign.SetActive(!IsSpoken);
        _teachersSign.PresentContent(word, Activity.AssetsOf(word));
        _squirrel.PlayAnimation(IsSpoken ? SquirrelMoves.MushroomSoundStart : SquirrelMoves.MushroomSignStart, crossfadeDuration: Crossfade);
    }

    public IEnumerator ShowAnswerSignsAndWait(List<CurriculumWord> options)
    {
        for (var i = 0; i < options.Count; i++)
            GardenBed.All[i].Signpost.PresentContent(Activity.AssetsOf(options[i]));

        var choices = NewBarrier(WaitForChild());
        foreach (var bot in Activity.Collectors.Collectors)
        {
            if (!bot.IsMoving && !GardenBed.InGardenBed(bot.Position) && bot.WalkTo(GardenBed.All[bot.UserState.SelectedIndex].Position) is { } walk)
                choices.Add(walk);
        }

        yield return choices.DependsOn(NewTimer(LongestChoiceMs));
    }

    public IEnumerator RevealGardenbeds()
    {
        var bed = CorrectBed;
        Correct = GardenBed.CheckGardenProximity() == bed.Index;
        _playerCorrectCount = Correct ? _playerCorrectCount + 1 : 0;
        SendShockwave(bed);

        _cameraFocusSpatialCheck = NewService();
        _cameraFocusSpatialCheck.Tick += FocusWhileChildPicks;
        yield return bed.Reveal(Correct, canSpawnSpecialMushroom: _playerCorrectCount > 1);
        while (Mushroom.Mushrooms.Count > 0)
            yield return null;

        _cameraFocusSpatialCheck.Delete();
        if (_cineGroup != null)
            yield return CloseUpLingersMs;
        EndCloseUp();
        bed.Signpost.Hide();
        _teachersSign.StopSoundRepeating();
        _squirrel.PlayAnimationOnce(IsSpoken ? SquirrelMoves.MushroomSoundEnd : SquirrelMoves.MushroomSignEnd, crossfadeDuration: Crossfade);
        yield return BeforeVerdictMs;

        _megaPhone.SetActive(false);
        _teachersSign.SetActive(false);
        Activity.Play(Correct ? Sounds.YouGotItRight : Sounds.YouGotItWrong);
    }

    public override IEnumerator Cleanup()
    {
        _cameraFocusSpatialCheck?.Delete();
        EndCloseUp();
        _teachersSign.StopSoundRepeating();
        yield return base.Cleanup();
    }

    /// <returns>What ends when the child has come into a bed or has had its time; null if it is in the right one already.</returns>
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
        Activity.ActivityCamera!.ScreenShake(Cinecamera.ShakeAmount * 10, Cinecamera.ShakeCount * 2, vibrateDevice: true);
        CorrectBedIdentified?.Invoke(bed.Position);
        Activity.Play(Sounds.Mushroom_shockwave);
        Effect.Spawn(Activity, Activity.ActivityVariant.ShockwaveEffect, bed.Position, deleteWhenFinished: true);
        foreach (var student in Activity.Students.Where(student => GardenBed.GetGardenBedThatWeAreNextTo(student.Position) != bed.Index))
        {
            var stunned = HeadEffect.Spawn(Activity, student.Transform, Activity.ActivityVariant.StunnedEffect);
            NewCoroutine(() => KnockDown.IGetKnockedDown(student)).SetDependant(stunned);
        }

        foreach (var other in GardenBed.All.Where(other => other != bed))
            other.Signpost.Hide();
    }

    private void FocusWhileChildPicks()
    {
        var bed = CorrectBed.Position;
        if (Vector3.Distance(GameWorldRuntime.Player.Position, bed) > Settings.CollectionZoomDistanceThreshold)
            EndCloseUp();
        else
            _cineGroup ??= GameCamera.CreateCloseUpOfPositions([bed], Settings.CollectionZoomDistance, LerpMode.Smooth);
    }

    private void EndCloseUp()
    {
        _cineGroup?.Delete(LerpMode.Smooth);
        _cineGroup = null;
    }
}
