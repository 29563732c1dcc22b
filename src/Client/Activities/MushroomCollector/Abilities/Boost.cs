using System;
using Client.Physicals;

namespace Client.Activities.MushroomCollector.Abilities;

/// <summary>Makes a collector faster. Of several boosts, the strongest counts.</summary>
public abstract class Boost : Ability
{
    public virtual float SpeedMultiplier => 1;

    /// <summary>The speed that the student's boosts give it, or the usual one without any.</summary>
    /// <param name="excludeMe">Whether this boost is over.</param>
    public float GetHighestSpeedMulitiplierOf(Student student, bool excludeMe)
    {
        // Starts from the usual speed. The speed before this boost may have been a boosted one, which would then never wear off.
        var highest = MushroomActivitySettings.RunSpeed;
        foreach (var boost in AllOf<Boost>(student))
        {
            if (boost != this || !excludeMe)
                highest = MathF.Max(highest, boost.SpeedMultiplier);
        }

        return highest;
    }

    protected override void Start(Student student) => SetSpeed(student, excludeMe: false);

    protected override void Finish(Student student) => SetSpeed(student, excludeMe: true);

    private void SetSpeed(Student student, bool excludeMe)
    {
        if (!student.IsDeleted)
            student.ActorController.SpeedMultiplier = GetHighestSpeedMulitiplierOf(student, excludeMe);
    }
}
