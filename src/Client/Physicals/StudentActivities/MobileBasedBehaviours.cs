using System.Collections.Generic;
using Client.Areas;
using Tech.General;

namespace Client.Physicals.StudentActivities;

/// <summary>Assigns students who walk from doorway to doorway.</summary>
public sealed class MobileBasedBehaviours(Area area) : StudentBehaviours(area)
{
    public override void Populate(List<Student> students)
    {
        while (Area.Doorways.Count > 1 && Behaviours.Count < Area.CrowdGroup?.TraversalNPC && students.Count > 0)
            Behaviours.Add(new StudentTraversal(Area, Rand.PopRandom(students)));
    }
}
