/*
 * Runs a student's fishing as an endless cycle of waiting and pulling. StartInternal puts the
 * student at a random spot, switches it to a fishing animator controller and gives it a rod.
 * RunInternal then alternates the rod between Pull and Idle until the run is stopped, and Stopped
 * takes the controller off again.
 */
using System.Collections;
using Client.Animations.World.Physicals.Actors.Player.StudentFishingAnimController;
using Client.Areas;
using Client.Areas.Generated;
using Tech.General;
using Controllers = Client.Assets.World.Physicals.Actors_.Player;

namespace Client.Physicals.StudentActivities;

/// <summary>Makes a student sit by the water and fish.</summary>
public sealed class StudentFishing(Area area, Student student) : StudentBehaviour(area, student)
{
    private const int MinWaitMs = 3000;
    private const int MaxWaitMs = 8000;
    private const int MinPullMs = 1000;
    private const int MaxPullMs = 3000;

    /// <summary>
    /// Null until StartInternal has cloned it; a later run replaces it with a clone of its own.
    /// </summary>
    private FishingRod _rod = null!;

    protected override IEnumerator StartInternal()
    {
        Student.SetActive(true);
        Student.ActorController.SetAsStatic();
        Student.ActorController.Warp(Rand.RandomItem(FishingHoleAreaData.Global.NPCFishingSpots.Objects!));
        yield return Student.ActorController.PushAnimatorController(Controllers.StudentFishingAnimController);
        yield return LoadMaster(static scope => new FishingRod(scope));
        // Cloned at the student's own position, which is the fishing spot only after the warp
        // above.
        _rod = Run.SetDependant(AreaScope.CloneMaster<FishingRod>(Student.Position, Student.Rotation));
        _rod.SetHandler(Student);
        yield return Student.NewAnimation(StudentFishingAnimControllerAnimations.FishingSitAndCast, CrossfadeDuration);
        _rod.AddString();
    }

    protected override IEnumerator RunInternal()
    {
        yield return StartInternal();
        while (true)
        {
            yield return Rand.NextInt(MinWaitMs, MaxWaitMs);
            _rod.Pull();
            yield return Rand.NextInt(MinPullMs, MaxPullMs);
            _rod.Idle();
        }
    }

    protected override void Stopped()
    {
        Student.ActorController.PopAnimationController();
        // The fade to another controller would never end on a hidden student.
        Student.ActorController.FastForwardCurrentAnimatorControllerTransition();
    }
}
