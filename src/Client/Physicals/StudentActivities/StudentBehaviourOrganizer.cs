/*
 * Shares one list of students among three groups of behaviours and passes Start and Stop on to
 * them, so Populate has to come before Start, which reaches only behaviours that the groups
 * already hold.
 */
using System.Collections.Generic;
using Client.Areas;
using Client.Physicals.ActorActivities;

namespace Client.Physicals.StudentActivities;

/// <summary>Assigns one behaviour to each student of a crowd, and starts and stops them together.</summary>
public sealed class StudentBehaviourOrganizer(Area area) : ActorBehaviourOrganizer<Student>(area, nameof(StudentBehaviourOrganizer))
{
    public ActivityBasedBehaviours ActivityBased { get; } = new(area);

    public MobileBasedBehaviours MobileBased { get; } = new(area);

    public StaticBasedBehaviours StaticBased { get; } = new(area);

    private List<StudentBehaviours> Groups => [ActivityBased, MobileBased, StaticBased];

    public override void Populate(IEnumerable<Student> actors)
    {
        // A copy, because groups remove the students they take; the order of Groups thus decides
        // who is served first.
        List<Student> free = [.. actors];
        Groups.ForEach(group => group.Populate(free));
    }

    public override void Start() => Groups.ForEach(static group => group.Start());

    public override void Stop() => Groups.ForEach(static group => group.Stop());
}
