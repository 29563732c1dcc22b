using System.Collections.Generic;
using Client.Areas;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes some of the students in an area walk from doorway to doorway.</summary>
public sealed class MobileBasedBehaviours(Area area) : StudentBehaviours(area)
{
    public override void Populate(List<Student> students)
    {
        while (Area.Doorways.Count > 1 && Behaviours.Count < Area.CrowdGroup?.TraversalNPC && students.Count > 0)
            Behaviours.Add(new StudentTraversal(Area, Rand.PopRandom(students)));
    }
}
