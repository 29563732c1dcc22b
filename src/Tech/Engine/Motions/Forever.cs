namespace Tech.Engine.Motions;

/// <summary>Repeats a motion until it is stopped. Not used at present.</summary>
public sealed class Forever(Motion motion) : Motion
{
    public override void Start(MotionPhysical physical) => motion.Start(physical);

    public override void Update(MotionPhysical physical)
    {
        if (motion.IsDone(physical))
            motion.Start(physical);
        else
            motion.Update(physical);
    }

    public override bool IsDone(MotionPhysical physical) => false;
}
