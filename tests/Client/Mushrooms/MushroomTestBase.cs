using System.Collections.Generic;
using System.Numerics;
using Client.Activities;
using Client.Activities.MushroomCollector;
using Client.Activities.MushroomCollector.Mushrooms;
using Client.Activities.MushroomCollector.Tutorials;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.Learning;
using Client.Physicals;
using Client.Screens.Common;
using GameEngine;
using GameWorld.Learning.Core;
using Tests.Activities;
using Tests.Support;
using Velmont.Curriculum.Data.Objects;
using static Tests.Support.GameState;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Tests.Mushrooms;

/// <summary>Base of tests that play the mushroom game in the world.</summary>
public abstract class MushroomTestBase : EndToEndTestBase
{
    private ActivitySequence _sequence = null!;

    protected MushroomActivity Game => (MushroomActivity)_sequence.MainLoop;

    protected GardenBed RightBed => PresentOptions.Instance!.CorrectBed;

    /// <summary>Whether all mushrooms of the round have appeared. Until then, the barrier also waits for their growth.</summary>
    protected bool HasSprouted => RightBed.MushroomCollected!.Blocks.Count == Mushroom.Mushrooms.Count;

    /// <summary>The numbers of the lines that the tutor has spoken.</summary>
    protected string TutorLines => Tutor.LinesOf("Mushroom");

    protected ActivityLauncherPhysical FindLauncher(AreaNames place) =>
        this.FindLauncher(launcher => launcher.IsInstatiated && launcher.ActivityLauncherRuntimeObject.ActivityVariation == place);

    /// <summary>Enters the hub with all tutorials of the game completed.</summary>
    protected void EnterWithTutorialsCompleted()
    {
        Tutor.EnterHub();
        Flags.Set(MonkeyIntroducesMushroomListenUnderstandWord.PlayerHasCompletedThis, true);
        foreach (var kind in GardenBed.SpecialMushroomTypes)
            Flags.Set(MonkeyIntroducesSpecialMushroom.GetKey(kind), true);
    }

    /// <summary>Goes to a launcher, taps it and confirms.</summary>
    protected void Launch(AreaNames place, TrackedLearningCategory category)
    {
        if (place == AreaNames.Mushroom_Beach)
            World.GoTo(AreaNames.Observatory);
        var launcher = FindLauncher(place);
        // The launcher chooses the learning category from the player's earlier results.
        var words = ((MushroomActivityData)launcher.ActivityData).CurriculumWords!;
        typeof(ActivityLauncherPhysical).GetProperty(nameof(launcher.ActivityData))!
            .SetValue(launcher, new MushroomActivityData(category, AdaptiveLearning.GetInstance().GetLearningElements(words!, category)));

        World.StandAt(launcher.Position + new Vector3(0.9f, 0, -1.2f));
        Wait(2);
        Shot(place + "-launcher");
        Tap(launcher.SceneObject);
        Tap("TickButton");
        Until(static () => ActivityManager.Instance!.Current != null);
        _sequence = ActivityManager.Instance!.Current!;
        Until(() => Game.IsRunning || HasErrors);
        Assert.Equal(place, Here.AreaName);
    }

    protected void UntilState(ActivityState state) => Until(() => Game.MushroomActivityState == state || HasErrors, 40, state.ToString());

    /// <summary>Taps the sign of the right or of a wrong bed, and waits for the reaction.</summary>
    protected void Answer(bool right)
    {
        UntilState(ActivityState.AnswerChoicesAppeared);
        Wait(0.8f);
        Assert.Same(PictureOf(Game.Target!), SignOf(RightBed));
        Tap(PlaceOf(GardenBed.All[(RightBed.Index + (right ? 0 : 1)) % 3].Signpost.TutorialSceneObject));
        UntilState(ActivityState.GardenBedsRevealed);
        Assert.Equal(right, PresentOptions.Correct);
    }

    private static Texture SignOf(GardenBed bed) =>
        bed.Signpost.SceneObject.Require("Picture").Get<MeshRenderer>()!.SharedMaterial!.MainTexture!;

    private Texture PictureOf(CurriculumWord word) => Game.AssetLoader.Get<WordAssets>(word)!.Texture!;

    protected void Pick(Mushroom mushroom) => Tap(PlaceOf(mushroom.Position + new Vector3(0, 0.25f, 0)));

    /// <summary>Taps the nearest mushroom twice a second until there are none left.</summary>
    protected void PickAll()
    {
        for (var taps = 0; Game.MushroomActivityState == ActivityState.GardenBedsRevealed; taps++)
        {
            Assert.True(taps < 80, "The bed never becomes empty.");
            if (Mushroom.NearestTo(Child.Position) is { } mushroom)
                Pick(mushroom);
            Wait(0.5f);
        }
    }

    /// <summary>Opens the pause menu, and taps one of its buttons.</summary>
    protected void TapInPauseMenu(string button)
    {
        Tap("InGameDisplay/Button");
        Tap(button);
    }

    /// <summary>Fails unless the child is back in the world and can walk as before.</summary>
    protected void AssertBackIn(AreaNames area)
    {
        Until(() => ActivityManager.Instance!.Current == null || HasErrors, 120);
        Wait(4);
        Assert.Equal(area, Here.AreaName);
        Assert.Equal(CommonUI.DisplayMode.Main, Mode);
        Assert.Equal(1f, Child.Controller.SpeedMultiplier);
        Assert.False(Child.Controller.DenialOfMoving);
        Assert.False(Child.Controller.IsStatic);
        Assert.Equal("StudentAnimController", Child.Controller.Animator.Controller!.Name.Split('/')[^1]);
        Assert.DoesNotContain(new List<string> { "Position01", "IceCube", "HeadEffect" }, Sees);
        World.AssertPlayerCanWalk(new Vector3(0.8f, 0, -0.9f));
    }
}
