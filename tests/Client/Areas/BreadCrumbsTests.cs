/*
 * Tests the trail of crumbs that guides the child through the hub: which goals it may choose,
 * whether following it plays letters and arrives, and when it is hidden. The constructor enters
 * the hub for every test, and Trail reads the current instance at each use. The crumbs appear over
 * several frames, so the tests wait for them before reading positions or clips.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Areas;
using Client.Areas.Guidance;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tests.Support;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.Areas;

public sealed class BreadCrumbsTests : EndToEndTestBase
{
    public BreadCrumbsTests() => World.GoTo(AreaNames.World);

    private static BreadCrumbs Trail => BreadCrumbs.Instance!;

    [Fact]
    public void TrailDoesNotLeadToAGameThatNeedsAMissingMicrophone()
    {
        // The test only means something on a machine without a microphone, so this is checked
        // first.
        Assert.Empty(GameEngine.Microphone.Devices);
        Tutor.EnterHub();
        WorldDriver.FinishAllStories();
        World.GoTo(AreaNames.RobotStation);
        var launchers = Here.ActivityLauncherManager.Launchers;
        var spokenGames = launchers.FindAll(static launcher => launcher.IsInstatiated && launcher.ActivityConfig.RequiresMicrophone);
        Assert.NotEmpty(spokenGames);
        // One path could miss the spoken games by chance, so five are forced. A goal within 1.5
        // metres of such a game counts as leading to it.
        for (var trail = 0; trail < 5; trail++)
        {
            Trail.ForceNewPath();
            Assert.DoesNotContain(spokenGames, static game => game.Position.Distance2D(Trail.CalculateDestination()) < 1.5f);
        }
    }

    [Fact]
    public void BreadCrumbsPlayTheirLettersAndLeadToTheGoal()
    {
        const float ArrivalMetres = 2.5f;
        Here.StudentManager.ExitArea();
        Until(static () => Trail.VisibleCrumbs.Count > 0);
        // The start is moved 24 metres from the goal towards the other side: a goal at X = -10
        // gives a start at 14, one at 10 gives -14.
        var goal = Trail.CalculateDestination();
        // Start far from the goal, so that the way has several letters.
        World.StandAt(new Vector3(goal.X + (goal.X < 0 ? 24 : -24), 0, 17));
        // The trail so far began where the child stood before the move, so a new one is needed.
        Trail.ForceNewPath();
        var letters = new HashSet<AudioClip>();
        var lettersPlayed = 0;
        // Counts only sounds whose clip belongs to a crumb already seen. The loop therefore adds
        // the clips to the set before it lets the child walk.
        FMODEvent.EventAdded += sound =>
        {
            if (sound.HasProgrammerSounds && sound.ProgrammerSoundsData[0].Data is AudioClip clip && letters.Contains(clip))
                lettersPlayed++;
        };
        // The limit of 40 steps keeps a trail that never arrives from looping forever; the
        // distance check after the loop then fails.
        for (var step = 0; step < 40 && Child.Position.Distance2D(Trail.CalculateDestination()) > ArrivalMetres; step++)
        {
            Until(static () => Trail.VisibleCrumbs.Count > 0 && Trail.VisibleCrumbs.All(static crumb => crumb.IsVisible), 20);
            Shot("trail" + step);
            letters.UnionWith(Trail.VisibleCrumbs.Select(static crumb => crumb.AudioClip).OfType<AudioClip>());
            // Goes to the sixth visible crumb, or to the last one if there are fewer.
            Child.Controller.WalkToWorldPoint(Trail.VisibleCrumbs.Take(6).Last().Position);
            Until(static () => !Child.IsMoving);
        }

        Assert.True(Child.Position.Distance2D(Trail.CalculateDestination()) <= ArrivalMetres);
        Assert.True(Trail.HasPhonics);
        Assert.InRange(lettersPlayed, 2, int.MaxValue);
    }

    [Fact]
    public void BreadCrumbsAreHiddenWhileBlockedOrSwitchedOffAndIndoors()
    {
        Until(static () => All("Dot").Exists(static dot => dot.Get<MeshRenderer>() != null));
        var blocker = new Transient();
        Trail.VisibleBlockers.Add(blocker);
        Frames(2);
        Assert.DoesNotContain(All("Dot"), static dot => dot.Get<MeshRenderer>() != null);
        // Deleting the blocker is enough to show the trail again; it is not removed from the list
        // by hand.
        blocker.Delete();
        Until(static () => Trail.VisibleCrumbs.Count > 0, 1);
        Trail.SetActive(false);
        Frames(2);
        Assert.Empty(Trail.VisibleCrumbs);
        Trail.SetActive(true);
        Until(static () => Trail.VisibleCrumbs.Count > 0, 1);
        World.GoTo(AreaNames.Kitchen);
        Wait(1);
        Assert.Empty(Trail.VisibleCrumbs);
    }
}
