using GameEngine;
using Tech.Engine;

namespace Client.Physicals.StudentActivities;

/// <summary>The base class of toys that a student plays with.</summary>
public abstract class StudentToy(Scope scope) : Physical(scope)
{
    public Student Student { get; private set; } = null!;

    /// <summary>Sets the holder, with whom the toy moves from now on.</summary>
    public virtual void PlayedBy(Student student)
    {
        Student = student;
        DependsOn(student);
        // In the late update, when the hand has been animated.
        var frames = EngineMessagesProxy.Instance;
        frames.OnLateUpdate += FollowHolder;
        Deleted += _ => frames.OnLateUpdate -= FollowHolder;
    }

    /// <summary>Moves the toy in sync with the holder's animation.</summary>
    /// <param name="state">The state that the holder is playing or fading to.</param>
    protected virtual void Pose(StateInfo state)
    {
    }

    private void FollowHolder()
    {
        if (SceneObject.ActiveInScene)
            Pose(Student.ActorController.Animator.Target());
    }
}
