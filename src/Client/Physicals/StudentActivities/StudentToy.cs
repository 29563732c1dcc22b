using GameEngine;
using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>Something that a child plays with. It lies in the hand, and moves from there in time with the child's own movement.</summary>
public abstract class StudentToy(Scope scope) : Physical(scope)
{
    public Student Student { get; private set; } = null!;

    /// <summary>Records the holder, whose movements the toy follows from now on.</summary>
    public virtual void PlayedBy(Student student)
    {
        Student = student;
        DependsOn(student);
        // Late, when the hand has its pose.
        var frames = EngineMessagesProxy.Instance;
        frames.OnLateUpdate += FollowHolder;
        Deleted += _ => frames.OnLateUpdate -= FollowHolder;
    }

    /// <param name="state">What the holder plays, or fades to.</param>
    protected abstract void Pose(StateInfo state);

    private void FollowHolder()
    {
        if (SceneObject.ActiveInScene)
            Pose(Student.ActorController.Animator.Target());
    }
}
