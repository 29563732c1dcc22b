/*
 * Lets the automatic player finish the story and then live in the world for as long as time
 * allows. Each lap plays activities from launchers, walks through the debug menu's destinations
 * and ends with a leak check in the bedroom; later laps start in another trail area and also visit
 * the wardrobe. Progress is counted by a handler of ActivityFinished, which PlayFromLaunchers
 * waits on. A separate test checks that the player finds its way out of a room in which it has no
 * goal.
 */
using System;
using System.Linq;
using Client.Activities;
using Client.Areas;
using Client.Areas.Generated;
using Client.Areas.Guidance;
using Client.Stories;
using Client.UIs.DebugMenu;
using Tests.Support;
using Velmont.Wrenfold.Shared.World;
using Xunit;
using static Tests.Support.GameState;

namespace Tests.AutoplayWorld;

public sealed class WorldRun : WorldAutoplayTestBase
{
    private const int ActivitiesPerLap = 2;
    private const int MaxStorySeconds = 2 * 60 * 60;
    private const int MaxSecondsPerActivity = 30 * 60;

    /// <summary>The areas in which the trail is followed, one in each lap, because the trail never leaves its area.</summary>
    private static readonly AreaNames[] AreasWithTrail = [.. Enum.GetValues<AreaNames>().Where(BreadCrumbs.IsTrailArea)];

    /// <summary>
    /// Grows over the whole run and is not reset between laps, so PlayFromLaunchers sets its goal
    /// relative to the current value.
    /// </summary>
    private int _launchedActivities;

    [Theory]
    [MemberData(nameof(Seeds))]
    public void AutoplayFollowsTheStoryPlaysActivitiesAndWalksInEveryArea(int seed)
    {
        EnterWorld(seed);
        PlayUntil(static () => StoryThreadStarter.DefaultStoryThread.State == StoryState.Finished, MaxStorySeconds, "the end of the story");
        // Subscribed after the story has ended, so the story's activities do not count. Neither do
        // activities that were broken off or had no launcher.
        ActivityManager.Instance!.ActivityFinished += sequence => _launchedActivities += sequence is { Completed: true, ActivityLauncher: not null } ? 1 : 0;
        for (var lap = 0; lap < 2 || HasTimeLeft; lap++)
        {
            // The first lap goes on from where the story ended. With three trail areas, laps 1, 2
            // and 3 would use the indices 1, 2 and 0.
            if (lap > 0)
                TravelToDoorway(DebugMenuAreaSelectItems.Destinations.First(doorway => doorway.Area == AreasWithTrail[lap % AreasWithTrail.Length]));
            PlayFromLaunchers(ActivitiesPerLap);
            WalkInEveryArea();
            if (lap > 0)
                VisitWardrobe();
            CheckForLeaksInBedroom();
        }
    }

    [Fact]
    public void AutoplayLeavesARoomWithoutAGoal()
    {
        EnterWorld(seed: 1);
        // Takes away the story's goal, so that the player has to leave the room without it.
        DebugMenuStoryItems.SkipCurrentThread();
        TravelToDoorway(DebugMenuAreaSelectItems.Destinations.First(static doorway => doorway.Area == AreaNames.MusicRoom));
        FollowTrail(true);
        PlayUntil(static () => !AreaManager.CurrentAreaIs(AreaNames.MusicRoom), seconds: 120);
    }

    private void PlayFromLaunchers(int count)
    {
        var goal = _launchedActivities + count;
        FollowTrail(true);
        // The limit grows with the count: two activities may take 2 * 1800 = 3600 seconds.
        PlayUntil(() => _launchedActivities >= goal, seconds: count * MaxSecondsPerActivity, $"{count} activities from launchers");
    }

    /// <summary>Opens the wardrobe, which the automatic player does only by chance, and waits until it has been closed.</summary>
    private void VisitWardrobe()
    {
        TravelToDoorway(BedroomAreaData.Global.DoorwayToWorld);
        StandStill();
        // The callback sets this captured variable, which the wait below polls. The cast requires
        // that the journey has ended in the bedroom.
        var isClosed = false;
        ((Bedroom)Here).StartCustomizer(completed: () => isClosed = true);
        PlayUntil(() => isClosed, seconds: 30, "the wardrobe closes");
        // Closing the wardrobe must also give the child back its ability to walk.
        RequireChildWalks();
    }

    private void WalkInEveryArea()
    {
        foreach (var doorway in DebugMenuAreaSelectItems.Destinations)
        {
            TravelToDoorway(doorway);
            RequireChildWalks();
        }
    }
}
