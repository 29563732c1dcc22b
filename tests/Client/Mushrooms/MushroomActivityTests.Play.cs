using System.Collections.Generic;
using System.Linq;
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
using EngineClient;
using GameEngine;
using GameWorld.Learning.Core;
using Tech.Engine;
using Velmont.Curriculum.Data.Objects;
using static Tests.Support.GameState;
using ActivityState = Client.Activities.MushroomCollector.MushroomActivity.ActivityState;

namespace Tests.Mushrooms;

// Starting and playing the game.
public sealed partial class MushroomActivityTests
{
    private ActivitySequence _sequence = null!;

    private MushroomActivity Game => (MushroomActivity)_sequence.MainLoop;

    private GardenBed RightBed => PresentOptions.Instance!.CorrectBed;

    /// <summary>Whether all mushrooms of the round have appeared. Until then, MushroomCollected has one more block than there are mushrooms.</summary>
    private bool HasSprouted => RightBed.MushroomCollected!.Blocks.Count == Mushroom.Mushrooms.Count;

    /// <summary>The numbers of the lines that the tutor has spoken.</summary>
    private string TutorLines => Tutor.LinesOf("Mushroom");

    private ActivityLauncherPhysical FindLauncher(AreaNames place) =>
        World.FindLauncher(launcher => launcher.IsInstatiated && launcher.ActivityLauncherRuntimeObject.ActivityVariation == place);

    /// <summary>Enters the hub with all tutorials of the game completed.</summary>
    private void EnterWithTutorialsCompleted()
    {
        Tutor.EnterHub();
        Flags.Set(MonkeyIntroducesMushroomListenUnderstandWord.PlayerHasCompletedThis, true);
        foreach (var kind in GardenBed.SpecialMushroomTypes)
            Flags.Set(MonkeyIntroducesSpecialMushroom.GetKey(kind), true);
    }

    /// <summary>Starts a game in which words are read or heard. A launcher would choose between the two by the player's earlier results.</summary>
    /// <param name="texts">The words of the game; none for those of its launcher.</param>
    private void Launch(AreaNames place, TrackedLearningCategory category, params string[] texts)
    {
        BeginToLaunch(place, category, texts);
        Until(() => _sequence.IsMainLoopRunning || HasErrors);
        Assert.Equal(place, Here.AreaName);
    }

    /// <summary>Begins to load a game as <see cref="Launch"/> does, but does not wait until it runs.</summary>
    private void BeginToLaunch(AreaNames place, TrackedLearningCategory category, params string[] texts)
    {
        if (place == AreaNames.Mushroom_Beach)
            World.GoTo(AreaNames.Observatory);
        var launcher = FindLauncher(place);
        var words = texts.Length > 0 ? [.. texts.Select(ActivityQuickStart.GetWord)] : ((MushroomActivityData)launcher.ActivityData).CurriculumWords!;
        var learning = AdaptiveLearning.GetInstance();
        var data = new MushroomActivityData(category, learning.GetLearningElements(words!, category));
        _sequence = new ActivitySequence(launcher.ActivityConfig, data, launcher.ActivityVariationExecutor, learning, launcher);
        _sequence.StartWhenReady();
    }

    private void UntilState(ActivityState state) => Until(() => Game.MushroomActivityState == state || HasErrors, 40, state.ToString());

    /// <summary>Taps the sign of the right or of a wrong bed, and waits for the reaction.</summary>
    private void Answer(bool right)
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

    private static Vector3 MiddleOf(Mushroom mushroom) => mushroom.Position + new Vector3(0, 0.25f, 0);

    private void Pick(Mushroom mushroom) => Tap(PlaceOf(MiddleOf(mushroom)));

    /// <summary>Starts a game in which the classmates pick nothing, and answers its first question.</summary>
    private void AnswerAlone(bool right)
    {
        EnterWithTutorialsCompleted();
        Launch(AreaNames.Mushroom_World, Reading);
        Game.Collectors.IgnoreMushrooms(true);
        Answer(right);
    }

    /// <summary>Starts a game, and lets the player stand among full-grown mushrooms that the classmates leave alone.</summary>
    private void BeginToPickAlone()
    {
        AnswerAlone(right: true);
        Until(() => HasSprouted);
        Wait(MushroomActivitySettings.MushroomGrowTimeMax);
    }

    /// <summary>Taps the nearest mushroom twice a second until there are none left.</summary>
    private void PickAll()
    {
        for (var taps = 0; Game.MushroomActivityState == ActivityState.GardenBedsRevealed; taps++)
        {
            Assert.True(taps < 80, "The bed never becomes empty.");
            if (Mushroom.NearestTo(Child.Position) is { } mushroom)
                Pick(mushroom);
            Wait(0.5f);
        }
    }

    /// <summary>Fails if a player who walks past a bed at the side would be cut off by the edge of the window.</summary>
    private static void AssertPlayerCannotLeaveTheView()
    {
        const float HalfPlayerMetres = 0.3f;
        foreach (var side in new[] { -Vector3.UnitX, Vector3.UnitX })
        {
            var bed = GardenBed.All.MaxBy(bed => Vector3.Dot(bed.Position, side))!;
            Assert.True(Navigation.NearestPoint(bed.Position + side * 3, 3, Child.Controller.Agent.AreaMask, out var edge));
            Assert.True(GameCanvas.CanvasCamera.PixelArea.Contains(PlaceOf(edge + side * HalfPlayerMetres)), $"{edge} is out of view.");
        }
    }

    /// <summary>Opens the pause menu, and taps one of its buttons.</summary>
    private void TapInPauseMenu(string button)
    {
        Tap("InGameDisplay/Button");
        Tap(button);
    }

    /// <summary>Fails unless the child is back in the world and can walk as before.</summary>
    private void AssertBackIn(AreaNames area)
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
