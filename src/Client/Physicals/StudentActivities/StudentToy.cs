using GameEngine;
using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>Something that a child plays with. It lies in the hand.</summary>
public abstract class StudentToy(Scope scope) : Physical(scope)
{
    public Student Student { get; private set; } = null!;

    /// <summary>Records the holder, with whom the toy moves from now on.</summary>
    public virtual void PlayedBy(Student student)
    {
        Student = student;
        DependsOn(student);
        // Late, when the hand has its pose.
        var frames = EngineMessagesProxy.Instance;
        frames.OnLateUpdate += FollowHolder;
        Deleted += _ => frames.OnLateUpdate -= FollowHolder;
    }

    /// <summary>Moves the toy in time with its holder.</summary>
    /// <param name="state">What the holder plays, or fades to.</param>
    protected virtual void Pose(StateInfo state)
    {
    }

    private void FollowHolder()
    {
        if (SceneObject.ActiveInScene)
            Pose(Student.ActorController.Animator.Target());
    }
}
