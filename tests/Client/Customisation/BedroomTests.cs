/*
 * Plays through the bedroom with simulated input and checks the scene and the stored choices
 * afterwards. The tests travel to the bedroom first, then act and wait for a condition or a fixed
 * time, because looks, effects and the child's movements change over frames. They cover the
 * customisation screen, the bed and the lamp, and the bed and the screen also meet in one test.
 */
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Screens.BedroomCustomisation;
using GameEngine;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Customisation;

public sealed class BedroomTests : EndToEndTestBase
{
    [Fact]
    public void BedroomCustomisationCyclesThroughLooksAndKeepsThem()
    {
        World.GoTo(AreaNames.Bedroom);
        Tap("CustomizeBedroom");
        ShotAfter("bedroom-before", seconds: 2);
        // Nine floor taps must end at 1, so the choice wraps round, while four wall taps and two
        // blanket taps simply count up to 4 and 2.
        foreach (var (brush, taps) in new[] { ("Floor", 9), ("Wall", 4), ("Blanket", 2) })
        {
            for (var i = 0; i < taps; i++)
                Tap(PlaceOf(Find("BedroomCustomisationUI/" + brush)));
        }

        ShotAfter("bedroom-after", seconds: 1);
        string[] parts = ["Bedroom_Floor", "Walls", "Ceiling", "Bed_Blankets"];
        var looks = parts.Select(LookOf).ToArray();
        // Walls and ceiling share one choice, so the wall taps must have given both the same
        // material object.
        Assert.Same(looks[1], looks[2]);
        Tap("DoneButton");
        Assert.Equal("Floor=1, Walls=4, BedBlankets=2", BedroomCustomisationData.Create().ToString());
        Assert.False(Child.Controller.DenialOfMoving);
        Until(Child.Controller.IsPlayingDefaultAnimation, 5);

        World.GoTo(AreaNames.World);
        // The intro shows the bedroom before the child enters it.
        var loading = AreaManager.Instance!.PreLoadNextArea(AreaNames.Bedroom);
        // The loading task is deleted when it has finished, and the parts can be looked up again
        // after that.
        Until(() => loading.IsDeleted);
        Assert.Equal(looks, parts.Select(LookOf));

        Material? LookOf(string part) => Find(part).Get<MeshRenderer>()!.SharedMaterial;
    }

    [Fact]
    public void BedroomCustomisationWakesAChildInBed()
    {
        World.GoTo(AreaNames.Bedroom);
        // Selects the bed directly, so the test does not depend on where a tap would land.
        Child.Controller.SelectedInteractable(InteractiveProps.Single(static thing => thing.SceneObjectName.EndsWith("Bed")));
        Until(static () => All("ZzzEffect").Count > 0, 10);
        ShotAfter("bed-asleep", seconds: 3);
        Tap("CustomizeBedroom");
        Until(static () => Sees("DoneButton"));
        Wait(0.5f);
        Assert.Empty(All("ZzzEffect"));
        ShotAfter("bed-awake", seconds: 1);
    }

    /// <summary>The child then need not turn, and is still braking when she gets into the bed.</summary>
    [Fact]
    public void ChildWhoWalksStraightToTheBedLiesInIt()
    {
        const int FramesPerSecond = 20;
        World.GoTo(AreaNames.Bedroom);
        var bed = InteractiveProps.Single(static thing => thing.SceneObjectName.EndsWith("Bed"));
        World.PlacePlayer(bed.InteractionPoint + new Vector3(0.65f, 0, 0));
        InputFeed.Move(new Vector2(320, 360));
        InputFeed.Press();
        // Two frames of 0.05 seconds make a press of 0.1 seconds. The 100 frames that follow give
        // her 5 seconds to arrive and lie down.
        Frames(2, 1f / FramesPerSecond);
        InputFeed.Release();
        Frames(5 * FramesPerSecond, 1f / FramesPerSecond);
        // A height of at least 0.3 tells lying on the bed from standing beside it.
        Assert.InRange(Child.Position.Y, 0.3f, 1);
    }

    [Fact]
    public void BedroomLampTogglesWhenItIsTapped()
    {
        World.GoTo(AreaNames.Bedroom);
        var light = Find("Lamp/Light");
        Shot("lamp-on");
        // The lamp starts lit, so the first tap must switch it off and the second on again.
        foreach (var isOn in new[] { false, true })
        {
            Tap("Lamp");
            Until(() => light.Active == isOn, 6);
            ShotAfter(isOn ? "lamp-on-again" : "lamp-off", seconds: 0.2f);
            // The child has to finish her animation before the next tap.
            Until(Child.Controller.IsPlayingDefaultAnimation, 5);
            Wait(0.5f);
        }
    }
}
