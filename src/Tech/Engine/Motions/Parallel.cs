/*
 * Forwards calls to the motions in list order, so the later of two running ones that set the same
 * property wins.
 */
using System.Collections.Generic;

namespace Tech.Engine.Motions;

/// <summary>Runs motions simultaneously, and ends with the last of them.</summary>
public sealed class Parallel(List<Motion> motions) : Motion
{
    public override void Start(MotionPhysical physical)
    {
        foreach (var motion in motions)
            motion.Start(physical);
    }

    public override void Update(MotionPhysical physical)
    {
        foreach (var motion in motions)
        {
            if (!motion.IsDone(physical))
                motion.Update(physical);
        }
    }

    public override bool IsDone(MotionPhysical physical)
    {
        foreach (var motion in motions)
        {
            if (!motion.IsDone(physical))
                return false;
        }

        // An empty list also gets here, so it counts as done at once.
        return true;
    }
}
