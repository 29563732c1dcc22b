/*
 * Gives one student a fishing behaviour at the fishing hole, or fills the list up to two mushroom
 * collectors in the World area, drawing students at random from the list it receives.
 */
using System.Collections.Generic;
using Client.Areas;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Assigns the activity that is specific to an area: picking mushrooms or fishing.</summary>
public sealed class ActivityBasedBehaviours(Area area) : StudentBehaviours(area)
{
    private const int Collectors = 2;

    public override void Populate(List<Student> students)
    {
        if (Area.AreaName == AreaNames.FishingHole && students.Count > 0)
            Behaviours.Add(new StudentFishing(Area, Rand.PopRandom(students)));
        if (Area.AreaName != AreaNames.World)
            return;
        // Behaviours already in the list count towards the limit too.
        while (Behaviours.Count < Collectors && students.Count > 0)
            Behaviours.Add(new StudentCollectingMushrooms(Area, Rand.PopRandom(students)));
    }
}
