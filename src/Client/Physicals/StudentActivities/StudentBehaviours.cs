using System.Collections.Generic;
using Client.Areas;
using Tech.Flow;

namespace Client.Physicals.StudentActivities;

/// <summary>The behaviours of one kind that students have in an area, such as walking about.</summary>
public abstract class StudentBehaviours : Transient
{
    protected StudentBehaviours(Area area)
    {
        Name = GetType().Name;
        Area = area;
        DependsOn(area);
    }

    public List<StudentBehaviour> Behaviours { get; } = [];

    protected Area Area { get; }

    /// <summary>Gives some of the students a behaviour of this kind.</summary>
    /// <param name="students">The students who have no behaviour yet. Those who get one are removed from the list.</param>
    public abstract void Populate(List<Student> students);

    public void Start() => Behaviours.FindAll(static behaviour => !behaviour.Student.IsDeleted).ForEach(static behaviour => behaviour.Start());

    public void Stop() => Behaviours.ForEach(static behaviour => behaviour.Stop());
}
