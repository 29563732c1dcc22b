/*
 * Spreads students over randomly chosen crowd spots and gives each one a behaviour. Populate deals
 * them into groups, and Gather draws an activity for each student from those the spot allows.
 * Students who draw talking are collected and passed to Talk once the whole group has been
 * handled. Populate empties the list it receives, so whatever uses the same list must take its
 * students first.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Client.Areas;
using Client.EditorWorldData;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Assigns activities to the students who stay in small groups at the crowd spots of an area.</summary>
public sealed class StaticBasedBehaviours(Area area) : StudentBehaviours(area)
{
    private const float AverageGroupSize = 2.1f;

    /// <summary>The activities of students who stay at one place.</summary>
    public enum NonTraversalActivity
    {
        Idle = 0,
        Hackysack = 1,
        Yoyo = 2,
        Picnic = 3,
        SittingBench = 4,
        LeaningWall = 5,
        Talking = 6,
    }

    /// <param name="freePlaces">The seats, or places at a wall, that are still free.</param>
    public static List<NonTraversalActivity> GetActivitiesAllowed(RuntimeObjectCrowdSpot spot, List<RuntimeObject>? freePlaces)
    {
        // Benches and walls draw on the same places, so both drop out once these run out.
        var hasPlace = freePlaces is { Count: > 0 };
        (NonTraversalActivity Activity, bool IsAllowed)[] all =
        [
            (NonTraversalActivity.Hackysack, spot.AllowHackysack), (NonTraversalActivity.Yoyo, spot.AllowYoyo),
            (NonTraversalActivity.Picnic, spot.AllowPicnic), (NonTraversalActivity.SittingBench, spot.AllowSittingBench && hasPlace),
            (NonTraversalActivity.LeaningWall, spot.AllowLeaningWall && hasPlace), (NonTraversalActivity.Talking, spot.AllowTalking),
        ];
        // Talking is the fallback, so the result has at least one entry to draw from.
        return [.. all.Where(static choice => choice.IsAllowed).Select(static choice => choice.Activity).DefaultIfEmpty(NonTraversalActivity.Talking)];
    }

    public override void Populate(List<Student> students)
    {
        // Seven students give 7 / 2.1 = 3.33, so 3 groups. The minimum of 1 covers very small
        // numbers.
        var groups = Math.Max(1, (int)MathF.Round(students.Count / AverageGroupSize));
        var spots = Rand.ToRandomizedOrder([.. Area.CrowdGroup?.Spots ?? []]).Take(groups).ToList();
        // Deals students out in turn: with 7 students and 3 spots, the first spot gets numbers 0,
        // 3 and 6. With fewer spots than groups, the groups grow larger.
        for (var i = 0; i < spots.Count; i++)
            Gather(spots[i], [.. students.Where((_, number) => number % spots.Count == i)]);
        students.Clear();
    }

    /// <summary>Returns the students who stand or sit on the ground around a spot, without those on its benches and at its walls.</summary>
    public IEnumerable<Student> StudentsAt(RuntimeObjectCrowdSpot spot) => Behaviours
        .Where(behaviour => behaviour is StudentNonTraversal standing && standing.Spot == spot && !standing.Student.IsDeleted)
        .Select(static behaviour => behaviour.Student);

    /// <summary>Assigns an activity to each student of a group.</summary>
    public void Gather(RuntimeObjectCrowdSpot spot, List<Student> group)
    {
        // A copy, because places are removed from it as students take them, and the spot must keep
        // its own list.
        List<RuntimeObject> places = [.. spot.Objects ?? []];
        List<Student> talkers = [];
        foreach (var student in group)
        {
            // The allowed activities are worked out again for each student, since an earlier one
            // may have taken the last place.
            StudentBehaviour? behaviour = Rand.RandomItem(GetActivitiesAllowed(spot, places)) switch
            {
                NonTraversalActivity.Hackysack => new StudentHackysack(Area, student, spot),
                NonTraversalActivity.Yoyo => new StudentYoyo(Area, student, spot),
                NonTraversalActivity.Picnic => new StudentPicnic(Area, student, spot, sfxEnabled: student == group[0]),
                NonTraversalActivity.SittingBench => new StudentSittingBench(Area, student, Rand.PopRandom(places)),
                NonTraversalActivity.LeaningWall => new StudentLeaningWall(Area, student, Rand.PopRandom(places)),
                _ => null,
            };
            // Talkers wait until the loop ends, because listeners need a speaker and he is chosen
            // from all talkers.
            if (behaviour == null)
                talkers.Add(student);
            else
                Behaviours.Add(behaviour);
        }

        if (talkers.Count > 0)
            Talk(spot, talkers, group);
    }

    private void Talk(RuntimeObjectCrowdSpot spot, List<Student> talkers, List<Student> group)
    {
        // Removes the speaker from the talkers, so those who remain become the listeners.
        var speaker = Rand.PopRandom(talkers);
        // Taken from the whole group, so a single talker can address a student with another
        // activity. Only a student alone at the spot becomes idle.
        var others = group.FindAll(student => student != speaker);
        Behaviours.Add(others.Count > 0 ? new StudentSpeaking(Area, speaker, Rand.RandomItem(others), spot) : new StudentIdle(Area, speaker, spot));
        Behaviours.AddRange(talkers.Select(talker => new StudentListening(Area, talker, speaker, spot)));
    }
}
