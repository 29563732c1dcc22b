using System.Collections.Generic;
using Client.Areas;
using Client.Physicals.ActorActivities;

namespace Client.Physicals.StudentActivities;

/// <summary>Gives each child of a crowd one thing to do, and starts and stops them all together.</summary>
public sealed class StudentBehaviourOrganizer(Area area) : ActorBehaviourOrganizer<Student>(area, nameof(StudentBehaviourOrganizer))
{
    public ActivityBasedBehaviours ActivityBased { get; } = new(area);

    public MobileBasedBehaviours MobileBased { get; } = new(area);

    public StaticBasedBehaviours StaticBased { get; } = new(area);

    private List<StudentBehaviours> Families => [ActivityBased, MobileBased, StaticBased];

    public override void Populate(IEnumerable<Student> actors)
    {
        List<Student> free = [.. actors];
        Families.ForEach(family => family.Populate(free));
    }

    public override void Start() => Families.ForEach(static family => family.Start());

    public override void Stop() => Families.ForEach(static family => family.Stop());
}
