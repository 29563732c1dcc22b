using System.Collections.Generic;

namespace Tech.Engine.Motions;

/// <summary>Runs motions simultaneously, and ends with the last of them.</summary>
public sealed class Parallel(List<Motion> motions) : Motion
{
    public override void Start(MotionPhysical physical) => motions.ForEach(motion => motion.Start(physical));

    public override void Update(MotionPhysical physical) => motions.ForEach(motion =>
    {
        if (!motion.IsDone(physical))
            motion.Update(physical);
    });

    public override bool IsDone(MotionPhysical physical) => motions.TrueForAll(motion => motion.IsDone(physical));
}
