using System.Collections.Generic;

namespace Tech.Engine.Motions;

/// <summary>Runs motions in order. Finished motions are removed from the list, so a sequence can run only once.</summary>
public sealed class Sequence(List<Motion> motions) : Motion
{
    private bool _isStarted;

    public override void Update(MotionPhysical physical)
    {
        if (motions.Count == 0)
            return;
        var motion = motions[0];
        if (!_isStarted)
            motion.Start(physical);
        _isStarted = !motion.IsDone(physical);
        if (_isStarted)
            motion.Update(physical);
        else
            motions.Remove(motion);
    }

    public override bool IsDone(MotionPhysical physical) => motions.Count == 0;
}
