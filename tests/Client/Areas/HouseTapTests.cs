using System.Linq;
using System.Numerics;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.Dialogue;
using Client.Screens.Common;
using Client.Stories;
using Tech.Engine;
using Tests.Stories;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

/// <summary>Tests of taps on houses and other big things without a door that opens.</summary>
public sealed class HouseTapTests : EndToEndTestBase
{
    private const float DoorHeightMetres = 1;
    private const float ReachMetres = 1.5f;

    [Theory]
    [InlineData(AreaNames.World, -36, 20.5f, "MushroomCaveLauncher")]
    [InlineData(AreaNames.World, -22.2f, 19.9f, "MushroomBarnLauncher")]
    [InlineData(AreaNames.World, 26.4f, 19.6f, "MushroomGreenhouseLauncher")]
    [InlineData(AreaNames.World, -1.2f, 20.1f, "NRHappyLauncher")]
    [InlineData(AreaNames.RobotStation, -16, -2.2f, "RobotTalkLauncher")]
    public void TapOnAHouseLeadsToItsGame(AreaNames area, float x, float z, string launcher)
    {
        World.GoTo(area);
        var expected = World.FindLauncher(found => found.IsInstatiated && found.PrefabKey?.ToString() == launcher);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(x + 0.9f, 0, z - 2.5f));
        Tap(PlaceOf(new Vector3(x, DoorHeightMetres, z)));
        Until(static () => YesNoPrompt.Current != null || Sees("GenericPopup"), 15, "a question, or the message that a microphone is missing");
        Assert.InRange(Child.Position.Distance2D(expected.Position), 0, ReachMetres);
        ShotAfter("house-" + launcher, 1);
    }

    [Theory]
    [InlineData(-21, 19.9f)]
    [InlineData(27.5f, 19.6f)]
    public void PlayerFindsTheDoorOfAHouseLocked(float x, float z)
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(x, 0, z - 2.5f));
        Tap(PlaceOf(new Vector3(x, DoorHeightMetres, z)));
        Until(static () => Child.IsPlayingAnimation(StudentAnimControllerAnimations.DoorLocked), 15);
        ShotAfter($"locked-door-{x}", 1);
    }

    [Fact]
    public void TapOnTheTreeHouseLeadsToTheSquirrelAndHerGame()
    {
        World.GoTo(AreaNames.World);
        Here.StudentManager.ExitArea();
        World.PlacePlayer(new Vector3(-29.5f, 0, 17));
        Tap(PlaceOf(new Vector3(-28.5f, 3, 19.6f)));
        Until(static () => DialogueManager.Instance!.Current == StoryThreads.Instance.All.OfType<DefaultThreads>().Single().Pipa, 15);
        new DialogueDriver(this).Finish();
        Until(static () => YesNoPrompt.Current != null, 15);
        ShotAfter("squirrel-plays", 1);
    }
}
